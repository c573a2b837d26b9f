/*
 * Ends matched runs in various ways and checks the RunEndReason that the game reports. The
 * constructor opens the world, joins a match and collects a reason at each RunEnded event. A test
 * stays in the lobby or first starts the run with a LobbyEndDetail message. Then Expect triggers
 * the event through Cause, steps the game until a reason arrives and checks that it is the only
 * one.
 */
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

/// <summary>Matches that end early, and the end reason that the game reports.</summary>
public sealed class RunEndTests : IDisposable
{
    private readonly RunGame game = new();
    /// <summary>
    /// Each command gets an empty result, as these tests don't depend on what the server says.
    /// </summary>
    private readonly FakeMatchServer server = new(_ => new(null));
    private readonly List<RunEndReason> reasons = [];

    public RunEndTests()
    {
        // The panels and buttons that Cause looks for exist only once the world is open.
        game.OpenWorld();
        game.Host.Run(game.Run.CreateMatchedRun(server.Match));
        game.Run.CurrentRun!.Definition = Assets.Get<ContentDefinition>("missions/TheWeirRoad");
        // The reason is read inside the event, so LastRunDetails must be filled before RunEnded is
        // raised.
        game.Run.RunEnded += _ => reasons.Add(game.Run.LastRunDetails!.RunEndReason);
    }

    public void Dispose()
    {
        // The connection is closed while its server and the host that runs the closing still
        // exist.
        game.Host.Run(DownstreamController.Instance.Dispose());
        server.Dispose();
        game.Dispose();
    }

    [Theory]
    [InlineData("The player leaves", RunEndReason.Quit_Lobby)]
    [InlineData("A friend's link is followed", RunEndReason.Quit_Lobby)]
    [InlineData("The match server tells of a login elsewhere", RunEndReason.Forced_Logout)]
    public void Leaving_a_lobby_reports_the_reason(string how, RunEndReason reason) => Expect(how, reason);

    /// <summary>
    /// The same link that gives Quit_Lobby before the start gives Quit_Running here. After a lost
    /// signal the reason carries the error, even if the player then leaves by the button.
    /// </summary>
    [Theory]
    [InlineData("A friend's link is followed", RunEndReason.Quit_Running)]
    [InlineData("The signal goes, and the player too", RunEndReason.Quit_Running_With_Error)]
    [InlineData("The signal stays away", RunEndReason.Quit_Running_With_Error)]
    [InlineData("The game has tripped", RunEndReason.Quit_Running_With_Error)]
    [InlineData("The match server tells of a login elsewhere", RunEndReason.Forced_Logout)]
    [InlineData("A call is refused after a login elsewhere", RunEndReason.Forced_Logout)]
    public void An_interrupted_run_reports_the_reason(string how, RunEndReason reason)
    {
        RunGame.Receive(new LobbyEndDetail());
        // The battle view shows that the run has really started; a cause that came earlier would
        // still hit the lobby.
        game.PlayUntil(() => SceneObject.FindAny<ActiveRunBattlePV>() != null);
        Expect(how, reason);
    }

    [Fact]
    public void A_run_whose_connection_has_failed_does_not_go_on_behind_the_error()
    {
        RunGame.Receive(new LobbyEndDetail());
        game.PlayUntil(() => SceneObject.FindAny<ActiveRunBattlePV>() != null);
        game.Host.Phone.Network = Reachability.None;
        // The error comes after a long wait in game time, hence a limit above the usual 60 s.
        game.PlayUntil(() => game.Host.Sees("The trail is out of reach"), 120);

        // The log is opened after the error has appeared, so it holds what a run still going on
        // behind the error would cause, not the failure itself.
        using var log = new EngineLogTail();
        game.Host.Step(frames: 40);

        Assert.Equal([RunEndReason.Quit_Running_With_Error], reasons);
        Assert.Empty(log.Errors);
    }

    private void Expect(string how, RunEndReason reason)
    {
        Cause(how);
        game.PlayUntil(() => reasons.Count > 0);
        // Further frames give a second RunEnded the chance to show up, which would make the list
        // too long.
        game.Host.Step(frames: 20);
        Assert.Equal([reason], reasons);
        Assert.False(game.Run.IsInRun);
    }

    /// <summary>
    /// A text without a case does nothing, and Expect then fails after its 60 s. The texts must
    /// match those in the InlineData rows.
    /// </summary>
    private void Cause(string what)
    {
        switch (what)
        {
            case "The player leaves":
                // The task isn't awaited, because it needs frames to go on, and Press supplies
                // them.
                PVCHelper.Instance.PushMain(new PanelTypeAssetReference("panels/ConfirmExitLobby")).Forget();
                Press("Leave");
                break;
            case "A friend's link is followed":
                var link = new Dictionary<string, string> { ["partyCode"] = "KRMTQF" };
                // The panel need not be open when a link arrives, so inactive objects are searched
                // too.
                SceneObject.FindAny<JoinTeamPVC>(includeInactive: true)!
                    .OnDeepLinkClicked(new(new(), new(null, null, link, NotificationOpened: true))).Forget();
                break;
            case "The signal goes, and the player too":
                game.Host.Phone.Network = Reachability.None;
                Press("Leave run");
                break;
            case "The signal stays away":
                game.Host.Phone.Network = Reachability.None;
                // The player does nothing until the game itself offers this button, unlike in the
                // case above.
                Press("Start again");
                break;
            case "The game has tripped":
                EventsController.Instance.LogError(new UnhandledRequestErrorException(new("Call", PlayFabErrorCode.UnknownError, null)));
                Press("Start again");
                break;
            case "The match server tells of a login elsewhere":
                RunGame.Receive(PlayerSessionTicketNoLongerValid.Instance);
                break;
            case "A call is refused after a login elsewhere":
                // The refusal must be in place before the call that is to meet it.
                game.Backend.Refuse("GetPlayerRoleAndLoadout", PlayFabErrorCode.InvalidSessionTicket);
                PlayerController.Instance.GetEquippedGear().Forget();
                break;
        }
    }

    /// <summary>
    /// Steps until the button can be seen, then four frames more before the click. Fails if it
    /// hasn't appeared within 120 s of game time.
    /// </summary>
    private void Press(string button)
    {
        game.PlayUntil(() => game.Host.Sees(button), 120);
        game.Host.Step(frames: 4);
        game.Host.Click(button);
    }
}
