using Trailvex.Client;

namespace Trailvex.Game.Tests;

/// <summary>The phone's line to the service: knows what is still on its way, and can swallow answers.</summary>
public sealed class TestLine(IBackendTransport line) : IBackendTransport
{
    private int pending;

    public bool IsQuiet => Volatile.Read(ref pending) == 0;

    /// <summary>What the phone is told in place of the next answers. The service has acted all the same.</summary>
    public Queue<PlayFabErrorCode> Losses { get; } = [];

    public async Task<PlayFabResult<T>> SendAsync<T>(BackendCall call) where T : class
    {
        Interlocked.Increment(ref pending);
        try
        {
            var answer = await line.SendAsync<T>(call);
            return Losses.TryDequeue(out var code) ? new() { Error = new() { Error = code, ErrorMessage = "The answer is lost." } } : answer;
        }
        finally
        {
            Interlocked.Decrement(ref pending);
        }
    }
}
