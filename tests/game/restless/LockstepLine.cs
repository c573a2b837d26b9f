using Trailvex.Client.Host;

namespace Trailvex.Game.Tests;

/// <summary>
/// Makes calls repeatable: the service handles each before the game goes on, so their order does not depend on threads.
/// Latency is seeded and counts in game time.
/// </summary>
internal sealed class LockstepLine(IBackendTransport line, ProvokedErrors provoked, int seed) : IBackendTransport
{
    private readonly Random random = new(seed);

    /// <summary>Each answer is late by a random time up to this, so answers can overtake each other.</summary>
    public TimeSpan MaxLatency { get; set; }

    /// <summary>When false, calls that enter a match or party fail with a connection error: their sockets run on threads and aren't deterministic.</summary>
    public bool ReachesRooms { get; init; }

    public async Task<PlayFabResult<T>> SendAsync<T>(BackendCall call) where T : class
    {
        var answer = ReachesRooms || call.Name is not ("JoinMatch" or "StartNewParty")
            ? Exchange<T>(call)
            : new() { Error = new() { Error = PlayFabErrorCode.ConnectionError, ErrorMessage = "The phone has no connection." } };
        await FrameTask.Delay(MaxLatency * random.NextDouble());
        provoked.NoteAnswer(call, ErrorOf(answer));
        return answer;
    }

    /// <summary>A cloud function refuses inside its result.</summary>
    private static PlayFabErrorCode? ErrorOf<T>(PlayFabResult<T> answer) where T : class =>
        answer.Error == null && answer is PlayFabResult<ExecuteFunctionResult> function && !function.TryGetFunctionResponse<object>(out _, out var refusal)
            ? refusal.Error
            : answer.Error?.Error;

    private PlayFabResult<T> Exchange<T>(BackendCall call) where T : class
    {
        // The main thread blocks here, so no continuation may be posted to it.
        var context = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(null);
        try
        {
            return line.SendAsync<T>(call).GetAwaiter().GetResult();
        }
        finally
        {
            SynchronizationContext.SetSynchronizationContext(context);
        }
    }
}
