using Trailvex.Client;

namespace Trailvex.Game.Tests;

/// <summary>A line to the service that swallows answers: what was asked for has happened, and the phone doesn't hear of it.</summary>
internal sealed class LossyLine(IBackendTransport line) : IBackendTransport
{
    /// <summary>What the phone is told in place of the next answers.</summary>
    public Queue<PlayFabErrorCode> Losses { get; } = [];

    public async Task<PlayFabResult<T>> SendAsync<T>(BackendCall call) where T : class
    {
        var answer = await line.SendAsync<T>(call);
        return Losses.TryDequeue(out var code) ? new() { Error = new() { Error = code, ErrorMessage = "The answer is lost." } } : answer;
    }
}
