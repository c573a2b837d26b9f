/*
 * Restarts the game at home with the phone's location switched off, and checks that declining both
 * prompts still leads to a usable home screen.
 */
namespace Trailvex.Game.Tests;

public sealed class NoLocationTests
{
    [Fact]
    public void A_player_who_has_switched_location_off_still_gets_home()
    {
        using var game = PlayedGame.AtHome();
        game.Host.Phone.LocationEnabled = false;
        game.StartAgain(until: "Where are you?");

        game.Press("Not now", until: "There's another road");
        game.Press("Not now");
        game.Press("Find run", until: "Tutorials");
    }
}
