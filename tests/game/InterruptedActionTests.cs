/*
 * Restarts the game while an upgrade or a match join is unanswered, then lets the answer arrive
 * and checks that it does no harm. LateAnswer replaces the transport to hold back one named call
 * and record its delivery, while the second test holds the game's own line. The last test covers a
 * save that fails because its session has ended.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Run;

namespace Trailvex.Game.Tests;

/// <summary>The game restarts while an action waits for the service, whose answer finds the old screens gone.</summary>
public sealed class InterruptedActionTests : IDisposable
{
    private readonly PlayedGame game = PlayedGame.AtHome();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("Upgrade", "UpgradeGear")]
    [InlineData("START", "JoinMatch")]
    public void An_answer_after_a_restart_raises_no_error(string action, string call)
    {
        if (action == "START")
            game.OpenLobby();
        else
            OpenGear();
        using var log = new EngineLogTail();
        var late = new LateAnswer(PlayFabSettings.Transport, call);
        PlayFabSettings.Transport = late;

        game.Press(action);
        game.Restart();
        late.Arrival.SetResult();
        game.WaitFor("Not now");

        // Without this check, a call that was never made would leave the log just as empty and the
        // test would prove nothing.
        Assert.True(late.IsDelivered);
        Assert.Empty(log.Errors);
    }

    [Fact]
    public void The_back_key_works_after_a_restart_while_the_old_answer_is_on_its_way()
    {
        OpenGear();
        game.Line.Hold("UpgradeGear");
        game.Press("Upgrade");
        game.Restart();
        game.WaitFor("Not now");
        game.Press("Not now", until: "Find run");

        game.Host.Key(KeyCode.Escape);
        game.WaitFor("Quit Game?");
        // Released only after the quit prompt has appeared, so the old answer is still outstanding
        // when the key is pressed.
        game.Line.Release();
    }

    [Fact]
    public void A_pace_that_an_ended_session_could_not_save_is_cancelled()
    {
        game.SkipTo(game.Host.UtcNow.AddDays(2));

        Assert.ThrowsAny<OperationCanceledException>(() => game.Host.Run(PaceConfigurationController.Instance.SetBaselineAsync(new(9))));
    }

    private void OpenGear()
    {
        game.Give("items/GaleSpark", 9);
        game.Give("currencies/Coins", 300);
        game.Press("Kit", until: "Items");
        game.Choose("Gale Cleats");
        game.Press("Details", until: "Upgrade");
    }

    /// <summary>Delivers the answer to one kind of call when the test says so.</summary>
    private sealed class LateAnswer(IBackendTransport line, string name) : IBackendTransport
    {
        /// <summary>
        /// Can be completed once only; a second SetResult throws.
        /// </summary>
        public TaskCompletionSource Arrival { get; } = new();
        public bool IsDelivered { get; private set; }

        public async Task<PlayFabResult<T>> SendAsync<T>(BackendCall call) where T : class
        {
            // The real call finishes first, so the service has already acted and only the news of
            // it is late.
            var answer = await line.SendAsync<T>(call);
            if (call.Name != name)
                return answer;
            // Once Arrival is completed, later calls of the same name pass without a wait.
            await Arrival.Task;
            IsDelivered = true;
            return answer;
        }
    }
}
