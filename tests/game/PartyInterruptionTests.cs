using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;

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
}
