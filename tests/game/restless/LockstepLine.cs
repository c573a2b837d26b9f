using Trailvex.Client.Host;

namespace Trailvex.Game.Tests;

/// <summary>
/// A phone's line, repeatable: the service handles each call before the game goes on, so their order does not depend on threads. Then the answer takes its
/// time, waits for a signal, or gets lost. All of that is seeded and counts in game time.
/// </summary>
internal sealed class LockstepLine(IBackendTransport line, RestlessJournal journal, int seed) : IBackendTransport
{
    private const string StartParty = "StartNewParty";
    private const string JoinMatch = "JoinMatch";

    /// <summary>How long the program waits for an answer.</summary>
    private static readonly TimeSpan patience = TimeSpan.FromSeconds(15);

    /// <summary>An unanswered payment is repeated within this time, or given up.</summary>
    private static readonly TimeSpan longestRetry = TimeSpan.FromSeconds(20);

    private static readonly TimeSpan frame = TimeSpan.FromSeconds(1.0 / RestlessPlayer.FramesPerSecond);
    private static readonly string[] payments = ["PurchaseItem", "CraftItem", "UpgradeGear", "ApplyActionsToCurrentMap", "ExecuteCustomActionOnGameEvent"];

    private readonly Random random = new(seed);

    /// <summary>The payments that the service has made, and whose answers the game awaits.</summary>
    private readonly Dictionary<string, (BaseJsonObject Request, DateTimeOffset Time)> openPayments = [];

    /// <summary>Each answer is late by a random time up to this, so answers can overtake each other.</summary>
    public TimeSpan MaxLatency { get; set; }

    /// <summary>The share of answers that get lost after the service has carried out the call.</summary>
    public double LossRate { get; set; }

    /// <summary>
    /// Carries the sockets of matches and parties. When null, calls that enter one fail with a connection error: sockets run on threads and aren't
    /// deterministic.
    /// </summary>
    public RoomLine? Rooms { get; init; }

    public async Task<PlayFabResult<T>> SendAsync<T>(BackendCall call) where T : class
    {
        var sent = Time.UtcNow;
        var answer = Rooms != null || call.Name is not (JoinMatch or StartParty)
            ? Exchange<T>(call)
            : Failure<T>(PlayFabErrorCode.ConnectionError, "The phone has no connection.");
        var payment = NotePayment(call, answer);
        if (answer.Error?.Error != PlayFabErrorCode.ConnectionError && !await Arrives())
            answer = Failure<T>(PlayFabErrorCode.CloudScriptAzureFunctionsExecutionTimeLimitExceeded, "The service does not answer.");
        else if (payment != null)
            openPayments.Remove(payment);
        journal.Provoked.NoteAnswer(call, ErrorOf(answer), Time.UtcNow - sent);
        return answer;
    }

    /// <summary>A cloud function refuses inside its result.</summary>
    private static PlayFabErrorCode? ErrorOf<T>(PlayFabResult<T> answer) where T : class =>
        answer.Error == null && answer is PlayFabResult<ExecuteFunctionResult> function && !function.TryGetFunctionResponse<object>(out _, out var refusal)
            ? refusal.Error
            : answer.Error?.Error;

    private static PlayFabResult<T> Failure<T>(PlayFabErrorCode code, string message) where T : class =>
        new() { Error = new() { Error = code, ErrorMessage = message } };

    /// <summary>Waits until the answer reaches the phone. False when it doesn't in time.</summary>
    private async FrameTask<bool> Arrives()
    {
        var isLost = random.NextDouble() < LossRate;
        var time = MaxLatency * random.NextDouble();
        await FrameTask.Delay(time);
        for (; isLost || Device.Network.Reachability == Reachability.None; time += frame)
        {
            if (time >= patience)
                return false;
            await FrameTask.Delay(frame);
        }
        return true;
    }

    /// <summary>Reports a payment that is made again while the game still awaits the answer to the first. A repeated attempt sends the same record.</summary>
    private string? NotePayment<T>(BackendCall call, PlayFabResult<T> answer) where T : class
    {
        if (!payments.Contains(call.Name) || ErrorOf(answer) != null)
            return null;
        var payment = $"{call.Name} {BaseJsonObject.ToJson(call.Request is ExecuteFunctionRequest { FunctionParameter: { } what } ? what : call.Request)}";
        if (openPayments.TryGetValue(payment, out var first) && first.Request != call.Request && Time.UtcNow - first.Time < patience + longestRetry)
            journal.Report("Something is paid twice.", payment);
        openPayments[payment] = (call.Request, Time.UtcNow);
        return payment;
    }

    private PlayFabResult<T> Exchange<T>(BackendCall call) where T : class
    {
        // The main thread blocks here, so no continuation may be posted to it.
        var context = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(null);
        try
        {
            var answer = line.SendAsync<T>(call).GetAwaiter().GetResult();
            Rooms?.Redirect(answer.Result as ExecuteFunctionResult);
            return answer;
        }
        finally
        {
            SynchronizationContext.SetSynchronizationContext(context);
        }
    }
}
