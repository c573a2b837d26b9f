/*
 * Plays the popup through by its buttons: it greets, closes and opens again, when the text must
 * come from the refreshed inventory and not from the answer.
 */
using Trailvex.Client.Greeting;

namespace Trailvex.Game.Tests;

public sealed class GreetingTests
{
    [Fact]
    public void Who_says_hello_gets_a_postcard_once()
    {
        using var game = PlayedGame.AtHome();
        game.Host.Run(GreetingPanels.Open().AsFrameTask());
        game.Press("Greet", until: "Hello, Bo. Have a postcard.");
        game.Press("Close", until: "Find run");

        game.Host.Run(GreetingPanels.Open().AsFrameTask());

        game.WaitFor("You have a postcard.");
    }
}
