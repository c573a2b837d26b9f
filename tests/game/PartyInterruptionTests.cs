using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Run;
using static Trailvex.Client.Missions.MissionAreasListHandler;

namespace Trailvex.Game.Tests;

/// <summary>A restart, or leaving the party, overtakes a party's pending request.</summary>
public sealed class PartyInterruptionTests : IDisposable
{
    private readonly PlayedGame game = PlayedGame.AtHome();

    private static PartyController Party => PartyController.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_party_created_during_a_restart_is_not_connected_to()
    {
        game.Line.Hold();
        var start = Party.StartNewParty(null, default);

        BootstrapperController.Instance.Restart();
        game.Line.Release();

        Assert.ThrowsAny<OperationCanceledException>(() => game.Host.Run(start));
        game.WaitFor("Not now");
        Assert.Equal((false, false), (Party.IsInParty, DownstreamService.Instance.IsConnectedOrConnecting));

        game.Host.Run(Party.StartNewParty(null, default));
        Assert.True(Party.IsInParty);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_command_cut_off_by_a_restart_or_by_leaving_fails_without_an_error(bool restarts)
    {
        game.Host.Run(Party.StartNewParty(null, default));
        using var log = new EngineLogTail();
        var ready = Party.SetReadyStatus(true);

        if (restarts)
            game.Restart();
        else
            game.Host.Run(Party.LeaveParty());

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
        Assert.Equal((false, true), (ActiveRunController.Instance.IsInRun, Party.IsInParty));
    }
}
