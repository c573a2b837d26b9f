/*
 * Checks the layer between the game and the backend: session tickets, retries and cancellation.
 * The fake backend records every request and answers by name, and the test host supplies frames
 * and time. Waits between tries pass only while the host steps, so a test starts a call, steps far
 * enough and then collects the result with Run. The session is shared by all calls, and both
 * ending it and logging in change what later calls do.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Tests;

public sealed class BackendCallTests : IDisposable
{
    private const PlayFabErrorCode Timeout = PlayFabErrorCode.CloudScriptAzureFunctionsExecutionTimeLimitExceeded;
    private const PlayFabErrorCode Broken = PlayFabErrorCode.CloudScriptAzureFunctionsHTTPRequestError;

    private readonly TestHost game = new();
    private readonly FakeBackend backend = new();

    public void Dispose()
    {
        backend.Dispose();
        game.Dispose();
    }

    [Fact]
    public void A_cloud_function_call_carries_the_ticket_and_returns_its_response()
    {
        backend.Answer("CurrentServerVersion", new ReleaseVersionResponse { Version = "1.2.3" });

        var answer = game.Run(KelvadiPlayFabAPI.ExecuteFunctionAsync(new() { FunctionName = "CurrentServerVersion" }));

        Assert.True(answer.TryGetFunctionResponse<ReleaseVersionResponse>(out var version, out _));
        Assert.Equal("1.2.3", version!.Version);
        // The ticket comes from the open session; the caller passes none.
        Assert.Equal("ticket", Assert.Single(backend.Calls).SessionTicket);
    }

    /// <summary>
    /// Seven requests are the first try and six more. A broken request is retried without being
    /// listed, a concurrent edit because it is listed. The timeout is listed as well, but the
    /// switch against timeouts wins, so it is sent once.
    /// </summary>
    [Theory]
    [InlineData(Broken, true, 7)]
    [InlineData(Timeout, true, 7)]
    [InlineData(Timeout, false, 1)]
    [InlineData(PlayFabErrorCode.ConcurrentEditError, true, 7)]
    [InlineData(PlayFabErrorCode.ItemNotOwned, true, 1)]
    public void Only_transient_errors_are_retried(PlayFabErrorCode code, bool retriesTimeouts, int requests)
    {
        backend.Refuse("CraftItem", code);

        var call = KelvadiPlayFabAPI.ExecuteFunctionAsync(
            new() { FunctionName = "CraftItem" }, false, !retriesTimeouts, [PlayFabErrorCode.ConcurrentEditError, Timeout]);

        // The six waits of 0, 1, 2, 5, 10 and 20 seconds add up to 38, so 50 seconds cover them.
        game.Step(1, 50);
        var answer = game.Run(call);
        Assert.Equal(code, answer.Error!.Error);
        Assert.Equal(requests, backend.Calls.Count);
        // Each try sends the same request object, not a new one.
        Assert.Single(backend.Calls.Select(sent => sent.Request).Distinct());
    }

    [Fact]
    public void The_waits_between_tries_grow_and_a_late_success_ends_them()
    {
        var times = new List<double>();
        backend.Answer<GetUserDataRequest>("GetUserData", _ =>
        {
            times.Add(Time.SinceStart);
            // The ninth request succeeds, long after a call with limited tries would have given
            // up.
            return times.Count < 9 ? new PlayFabError { Error = Broken } : new GetUserDataResult { DataVersion = 3 };
        });

        var call = KelvadiPlayFabAPI.GetUserDataAsync(new(), retryForever: true);
        game.Step(0.25f, 400);
        var answer = game.Run(call);

        Assert.Equal(3u, answer.Result!.DataVersion);
        // Nine requests have eight waits between them, which stay at 20 seconds once they get
        // there. They total 78 of the 100 seconds stepped. Rounding removes the part that comes
        // from stepping in quarter seconds.
        Assert.Equal([0, 1, 2, 5, 10, 20, 20, 20], times.Zip(times.Skip(1), (earlier, later) => Math.Round(later - earlier)));
    }

    [Fact]
    public void A_call_ends_with_the_session_it_began_in()
    {
        var answers = new TaskCompletionSource();
        backend.Answer("UpgradeGear", new UpgradeGearResponse()).Refuse("UpdateUserData", Broken);
        // Only the first call is held. The hold is lifted before the second, which is refused at
        // once and so sits between two tries when the session ends.
        backend.Hold = answers.Task;
        var inFlight = KelvadiPlayFabAPI.ExecuteFunctionAsync(new() { FunctionName = "UpgradeGear" });
        backend.Hold = null;
        var waiting = KelvadiPlayFabAPI.UpdateUserDataAsync(new());
        game.Step(0.5f);
        var sent = backend.Calls.Count;

        GameSession.End();
        // The answer comes after the session's end and must not complete the call, since its
        // result belongs to a player who is no longer logged in.
        answers.SetResult();
        game.Step(1, 10);

        Assert.True(inFlight.IsCanceled);
        Assert.True(waiting.IsCanceled);
        // Ten more seconds would have been enough for further tries.
        Assert.Equal(sent, backend.Calls.Count);
    }

    [Fact]
    public void A_login_opens_the_session_of_the_calls_after_it()
    {
        BackendClient.Session = null;
        backend.Answer("LoginWithAndroidDeviceID", new LoginResult { SessionTicket = "new" }).Answer("GetUserInventory", new GetUserInventoryResult());
        Assert.Throws<OperationCanceledException>(() => game.Run(KelvadiPlayFabAPI.GetUserInventoryAsync(new())));

        game.Run(KelvadiPlayFabAPI.LoginWithAndroidDeviceIDAsync(new()));
        game.Run(KelvadiPlayFabAPI.GetUserInventoryAsync(new()));

        // The first inventory call is missing here, so it was cancelled before it was sent. The
        // login itself goes out without a ticket.
        Assert.Equal([null, "new"], backend.Calls.Select(call => call.SessionTicket));
    }

    /// <summary>
    /// The call throws at its caller instead of returning an error in its result, as a refused call
    /// does.
    /// </summary>
    [Fact]
    public void The_title_itself_can_only_be_changed_with_its_key() =>
        Assert.Throws<InvalidOperationException>(() => game.Run(KelvadiPlayFabAPI.SetCatalogItemsAsync(new())));
}
