using Trailvex.Client.Player;

namespace Trailvex.Game.Tests;

public sealed class LapsedSessionTests
{
    /// <summary>
    /// A restart reuses its session. The first rejected request decides what follows: a cloud function logs the player out; any other shows the failed-login
    /// panel, after which the game logs in automatically.
    /// </summary>
    [Fact]
    public void A_restart_after_the_session_has_lapsed_leads_back_to_the_same_account()
    {
        using var game = PlayedGame.AtHome();
        var (player, ticket) = (PlayerController.Instance.Id, AuthenticationManagementController.Instance.SessionTicket);
        game.SkipTo(game.Host.UtcNow.AddDays(2));

        game.Restart();
        game.Play(20);
        game.Press(game.Sees("The way in is blocked") ? "Got it" : "New User");
        game.PlayUntil(() => ServedGame.IsInWorld, 60);

        Assert.Equal(player, PlayerController.Instance.Id);
        Assert.NotEqual(ticket, AuthenticationManagementController.Instance.SessionTicket);
    }
}
