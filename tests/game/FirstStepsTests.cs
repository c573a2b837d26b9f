/*
 * Leads a new player from the boot screen through the first prompts, with location or network
 * switched off on the way. Each test has its own ServedGame, with setUp false so that Enter begins
 * at the boot scene. Press and See wait for texts on the screen, so the list of buttons is also
 * the expected order of the prompts.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Player;

namespace Trailvex.Game.Tests;

/// <summary>The introduction and prompts that a new player sees.</summary>
public sealed class FirstStepsTests : IDisposable
{
    private readonly ServedGame game = new(setUp: false);

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_new_player_is_led_to_the_first_lobby_and_may_think_twice_about_the_pace()
    {
        game.Enter();
        Press("Go on", "Go on", "Go on", "Let's run", "Not now");
        See("Please select a slow pace.");

        game.Host.Phone.LocationEnabled = false;
        Press("Find run", "Set pace", "Follow my run", "I'm ready");
        See("Where are you?");
        // Location comes on while the game is in the background, and nothing is pressed
        // afterwards: the game has to go on by itself.
        game.Host.SetFocus(false);
        game.Host.Phone.LocationEnabled = true;
        game.Host.SetFocus(true);
        See("First Light");
        Assert.Equal(
            DataStore.Get<PaceValue>(DataPaths.PlayerBaselinePace).KilometersPerHour,
            PlayerController.Instance.CachedLocalPlayerProfileResponse!.PlayerSettings!.BaselinePaceKmh);
    }

    [Fact]
    public void A_new_player_who_keeps_location_off_stays_at_home()
    {
        game.Enter();
        game.Host.Phone.LocationEnabled = false;
        Press("Go on", "Go on", "Go on", "Let's run", "Set pace", "Follow my run", "I'm ready", "Not now");
        See("Your first run needs your location.");
        Assert.Equal(["Home"], PlayedGame.MainStack);

        game.Host.Phone.LocationEnabled = true;
        // "Follow my run" was answered before and is left out here.
        Press("Find run", "Set pace", "I'm ready");
        See("First Light");
    }

    [Fact]
    public void A_first_pace_that_was_not_saved_is_asked_for_again()
    {
        game.Enter();
        Press("Go on", "Go on", "Go on", "Let's run");
        // Waits for the prompt first, so that only the saving meets the dead network.
        See("Set pace");
        game.Host.Phone.Network = Reachability.None;
        Press("Set pace");
        See("The phone has no connection.");
        Assert.Equal(["Home"], PlayedGame.MainStack);

        game.Host.Phone.Network = Reachability.Carrier;
        Press("Find run", "Set pace");
        See("Follow my run");
    }

    private void Press(params string[] buttons)
    {
        foreach (var button in buttons)
        {
            See(button);
            // Frames pass on both sides of the click; otherwise a repeated "Go on" could hit the
            // page just answered.
            game.Host.Step(frames: 4);
            game.Host.Click(button);
            game.Host.Step(frames: 4);
        }
    }

    /// <summary>
    /// Finds parts of lines too, unlike PlayedGame.Sees.
    /// </summary>
    private void See(string text) => game.Host.StepUntil(() => game.Host.Texts().Contains(text));
}
