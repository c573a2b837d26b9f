/*
 * Cuts off party requests with a restart, a departure or a lost connection, and checks that the
 * game ends in a clear state from which the player can try again. Requests are started without
 * waiting for them, the interruption follows, and only then does Host.Run collect the result. The
 * tests use the party singletons directly where timing matters, and the screens where the player's
 * message matters.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Run;
using static Trailvex.Client.Missions.MissionAreasListHandler;

namespace Trailvex.Game.Tests;

/// <summary>A party's request is overtaken by a restart or by leaving the party, or gets no answer.</summary>
public sealed class PartyInterruptionTests : IDisposable
{
    private readonly PlayedGame game = PlayedGame.AtHome();

    private static PartyController Party => PartyController.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_party_created_during_a_restart_is_not_connected_to()
    {
        // The line is held first, so the request is still open when the restart begins and its
        // answer comes only after Release.
        game.Line.Hold();
        var start = Party.StartNewParty(null, default);

        BootstrapperController.Instance.Restart();
        game.Line.Release();

        // ThrowsAny also accepts derived types such as TaskCanceledException, which Throws would
        // reject.
        Assert.ThrowsAny<OperationCanceledException>(() => game.Host.Run(start));
        game.WaitFor("Not now");
        Assert.Equal((false, false), (Party.IsInParty, DownstreamService.Instance.IsConnectedOrConnecting));

        // A new attempt after the restart must work, which shows that the cancelled one left
        // nothing behind that blocks it.
        game.Host.Run(Party.StartNewParty(null, default));
        Assert.True(Party.IsInParty);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_command_cut_off_by_a_restart_or_by_leaving_fails_without_an_error(bool restarts)
    {
        game.Host.Run(Party.StartNewParty(null, default));
        // Opened after the party exists, so that only errors logged from the command onwards
        // count.
        using var log = new EngineLogTail();
        var ready = Party.SetReadyStatus(true);

        if (restarts)
            game.Restart();
        else
            game.Host.Run(Party.LeaveParty());

        // The cut off command must answer false. If it threw instead, Host.Run would fail the test
        // here.
        Assert.False(game.Host.Run(ready));
        Assert.Empty(log.Errors);
    }

    [Fact]
    public void A_practice_run_that_was_begun_in_a_party_ends_when_it_is_left()
    {
        game.Host.Run(Party.StartNewParty(null, default));
        LobbyPVC.OpenFor(ESpecializedLobbyState.FTUEPaceTesting).Forget();
        game.PlayUntil(() => ActiveRunController.Instance.IsRunning, 60);
        game.Play(10);

        game.Press("pause");
        game.Press("Leave mission");

        game.Play(2);
        // Leaving ends the practice run alone; the membership of the party must survive it.
        Assert.Equal((false, true), (ActiveRunController.Instance.IsInRun, Party.IsInParty));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_party_that_could_not_be_created_can_be_created_from_the_same_lobby(bool hasSignal)
    {
        game.OpenLobby();
        // With a signal the request goes out and its answer fails; without one the phone has no
        // network at all. Both must lead to the same message and leave the lobby open.
        if (hasSignal)
            game.Line.Losses.Enqueue(PlayFabErrorCode.ConnectionError);
        else
            game.Host.Phone.Network = Reachability.None;
        Invite();
        game.WaitFor("The team can't be reached. Check your connection and try again.");
        Assert.False(game.Sees("Start again"), game.Host.Texts());
        Assert.Equal("Lobby", PlayedGame.MainStack.Last());

        game.Host.Phone.Network = Reachability.Carrier;
        Invite();
        game.WaitFor("Share code");

        // Index 1 is the second runner's row. The rows are looked up anew on each call, so the
        // retry does not rely on a row found before the failure.
        static void Invite() => SceneObject.FindAll<RunningPlayerListItem>()[1].OnClickInvite();
    }

    [Fact]
    public void A_code_that_could_not_be_looked_up_can_be_typed_again()
    {
        game.Press("Join team", until: "Six letters");
        game.Host.Phone.Network = Reachability.None;
        game.Host.Type("Six letters", "KRMTQF");
        game.WaitFor("That didn't work. Check your connection and try again.");
        Assert.False(game.Sees("Start again"), game.Host.Texts());

        game.Host.Phone.Network = Reachability.Carrier;
        // Selecting all and deleting empties the field, so the code is not appended to the one
        // typed before.
        game.Host.Key(KeyCode.A, KeyModifiers.Command);
        game.Host.Key(KeyCode.Backspace);
        game.Host.Type("Six letters", "KRMTQF");
        game.WaitFor("Nobody waits under this code. Ask for a new one.");
    }

    [Fact]
    public void Who_could_not_get_ready_on_a_dead_line_gets_ready_on_the_next()
    {
        using var line = new BadLine(game.Served.Service.Address);
        var party = game.Host.Run(PartyService.Instance.StartNewParty(null));
        // The port is replaced before connecting, so the party connection goes to the BadLine,
        // which can be silenced later.
        party.PartyServer!.Ports[0].Number = line.Address.Port;
        game.Host.Run(DownstreamController.Instance.ConnectToMatch(party.PartyServer, party.PartyCode!, default));
        game.OpenLobby();
        line.Silence();
        game.Line.DeadConnection = DownstreamService.Instance.ConnectionId;

        game.Press("START", until: "Command timed out.");
        Assert.False(game.Sees("Start again"), game.Host.Texts());

        game.WaitFor("START");
        // A changed id means that the client has dropped the dead connection. Pressing START
        // earlier could send the command down the silenced line again.
        game.PlayUntil(() => DownstreamService.Instance.ConnectionId != game.Line.DeadConnection, 60);
        game.Press("START");
        game.PlayUntil(() => ActiveRunController.Instance.IsRunning, 60);
    }
}
