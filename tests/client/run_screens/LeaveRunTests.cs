/*
 * Checks how a run on a match server ends when the player leaves it, when the server ends it, and
 * when both happen together. The constructor joins a FakeMatchServer, plays into the battle and
 * pauses it, so a test starts at the pause screen with the leave button in reach. Answer plays the
 * server and holds back its battle results until the test sets mayAnswer, which lets a test choose
 * what arrives first. The points tell the answers apart: 77 for leaving, 30 for the request for
 * details.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;

namespace Trailvex.Client.Tests;

/// <summary>The ways out of a run that a match server plays.</summary>
public sealed class LeaveRunTests : IDisposable
{
    private readonly RunGame game = new();
    /// <summary>
    /// Starts unset, so requests for battle results wait until a test sets it.
    /// </summary>
    private readonly ManualResetEventSlim mayAnswer = new();
    private readonly FakeMatchServer server;
    /// <summary>
    /// Set in Answer while the test goes on stepping the game, hence volatile: the test has to see
    /// the change from another thread.
    /// </summary>
    private volatile bool isAnswerHeld;

    public LeaveRunTests()
    {
        server = new(Answer);
        game.Backend.Answer("GetGameEvents", new GetGameEventsResponse())
            .Answer("LookupPlayerProfile", new LookupPlayerProfileResponse { TitlePlayerId = RunGame.PlayerId });
        game.OpenWorld();
        game.Host.Run(game.Run.CreateMatchedRun(server.Match));
        game.Run.CurrentRun!.Definition = Assets.Get<ContentDefinition>("missions/TheWeirRoad");
        RunGame.Receive(new LobbyEndDetail());
        game.PlayUntil(() => SceneObject.FindAny<ActiveRunBattlePV>() != null);
        game.Host.Step(frames: 12);
        SceneObject.FindAny<ActiveRunBattlePV>()!.OnPauseRun();
        game.PlayUntil(() => game.Host.Texts().Contains("Paused"));
        SceneObject.FindAny<RunPausedPV>()!.LeaveMission.SceneObject.SetActive(true); // the button is hidden in a first run
        game.Host.Step();
    }

    public void Dispose()
    {
        // Comes first, because an Answer that still waits could hold up the teardown for as long
        // as ten seconds.
        mayAnswer.Set();
        game.Host.Run(DownstreamController.Instance.Dispose());
        server.Dispose();
        game.Dispose();
    }

    [Fact]
    public void Leaving_keeps_the_points_at_the_time_of_leaving_not_of_pausing()
    {
        mayAnswer.Set();

        game.Host.Click("Leave mission");
        game.Host.StepUntil(() => game.Host.Texts().Contains("Home it is"));

        Assert.Equal((RunEndReason.Quit_Running, 77), (game.Run.LastRunDetails!.RunEndReason, game.Run.LastRunDetails.GameEndDetail?.Points));
    }

    [Fact]
    public void Leaving_on_a_dead_line_keeps_the_results_that_had_arrived()
    {
        mayAnswer.Set();
        game.Host.WaitForService(() => server.Received<FetchBattlePlayerProfileDetailsRequest>().Length > 0);
        Assert.Throws<RequestErrorException>(() => game.Host.Run(Ask())); // refused, but after the answer to the earlier request
        // From here on the answer to the leave request is held back, so the 30 points that came
        // before are all the client has.
        mayAnswer.Reset();

        game.Host.Click("Leave mission");
        game.PlayUntil(() => game.Host.Texts().Contains("Home it is"));

        Assert.Equal((RunEndReason.Quit_Running, 30), (game.Run.LastRunDetails!.RunEndReason, game.Run.LastRunDetails.GameEndDetail?.Points));

        static FrameTask<SuccessVoid?> Ask() => DownstreamController.Instance.SendAndWaitForResponse<SuccessVoid>(new PlayerRunUpdate());
    }

    [Fact]
    public void A_run_that_ends_while_the_player_leaves_has_ended_once()
    {
        game.Host.Click("Leave mission");
        game.Host.WaitForService(() => isAnswerHeld); // the end of the run would drop a command that is still unsent
        RunGame.Receive(new GameEndDetail { Points = 5 });
        game.PlayUntil(() => game.Host.Texts().Contains("You did it"));

        // The held answers come only now, after the run has ended by the server's message. The
        // frames that follow give them time to arrive, and neither the title nor the reason may
        // change.
        mayAnswer.Set();
        game.Host.WaitForService(() => server.Received<FetchBattlePlayerProfileDetailsRequest>().Length > 0);
        game.Host.Step(frames: 8);

        Assert.Contains("You did it", game.Host.Texts());
        Assert.Equal(RunEndReason.GameEnd, game.Run.LastRunDetails!.RunEndReason);
    }

    [Theory]
    [InlineData(true, "You did it")]
    [InlineData(false, "That's the time")]
    public void Only_a_run_with_a_success_is_praised(bool success, string title)
    {
        // The first objective keeps its default, so the true case shows that one success among
        // several is enough.
        RunGame.Receive(new GameEndDetail { MissionObjectives = [new(), new() { Success = success }] });

        game.PlayUntil(() => game.Host.Texts().Contains(title));
    }

    private ServerCommandResult Answer(BaseServerCommand command)
    {
        // Other commands are answered at once and without a detail. Ask in the dead line test
        // meets this as a RequestErrorException.
        if (command is not (FetchBattlePlayerProfileDetailsRequest or LeaveBattleRequest))
            return new(null);
        isAnswerHeld = true;
        // The limit keeps a test that never sets the event from blocking the server for good;
        // after ten seconds the answer goes out anyway.
        mayAnswer.Wait(TimeSpan.FromSeconds(10));
        return new ServerCommandResult<BattlePlayerProfileDetails>(new() { Points = command is LeaveBattleRequest ? 77 : 30 }, null);
    }
}
