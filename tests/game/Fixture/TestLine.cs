using Trailvex.Client;

namespace Trailvex.Game.Tests;

/// <summary>The phone's line to the service: knows what is still on its way, and can swallow answers.</summary>
public sealed class TestLine(IBackendTransport line) : IBackendTransport
{
    private int pending;

    /// <summary>Nothing is on its way to the service or back.</summary>
    public bool IsQuiet => Volatile.Read(ref pending) == 0 && !IsConnecting;

    /// <summary>What the phone is told in place of the next answers. The service has acted all the same.</summary>
    public Queue<PlayFabErrorCode> Losses { get; } = [];

    private static bool IsConnecting =>
        DownstreamController.InstanceExists && DownstreamController.Instance.Health == ServerConnectionHealth.EstablishingConnection;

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

    /// <summary>The service gets the real time that it needs for its answers, also on a busy machine.</summary>
    /// <param name="second">When the phone's present second has begun.</param>
    public void HearTheService(TestHost phone, DateTimeOffset second)
    {
        phone.WaitForService(() => IsQuiet, limitSeconds: 10);
        if (!ActiveRunController.InstanceExists || ActiveRunController.Instance is { IsInRun: true, IsRunLocallySimulated: true })
            return;

        phone.WaitForService(() => false, limitSeconds: 0.02);
        // A match server tells of every second.
        var channel = DownstreamController.Instance;
        if (channel.Health == ServerConnectionHealth.Healthy)
            phone.WaitForService(() => channel.LastMessageTimestamp >= second || !DownstreamService.Instance.IsConnected, limitSeconds: 1);
    }
}
