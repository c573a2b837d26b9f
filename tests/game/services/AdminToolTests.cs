/*
 * Runs admin actions and debug keys in a game that starts at the home screen, and checks what they
 * change. Do looks an action up by name, runs it and lets the game play on so that the effect can
 * show. The tests that press keys switch the console on first.
 */
using Trailvex.Client.Events;
using Trailvex.Client.Run;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Store;

namespace Trailvex.Game.Tests;

/// <summary>The authored admin actions, on the real screens and against the service.</summary>
public sealed class AdminToolTests
{
    private static TutorialController Tutorials => TutorialController.Instance;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_networked_run_is_fast_forwarded_only_by_a_service_that_allows_it(bool allowed)
    {
        using var game = PlayedGame.AtHome(debugCommands: allowed);
        Device.Console.Enabled = true;
        game.Host.Phone.Speed = 10;
        var runs = ActiveRunController.Instance;
        game.OpenLobby();
        game.Press("START");
        game.PlayUntil(() => runs.IsRunning, 60);
        game.Play(5);
        var before = runs.CurrentRun!.TimeElapsed;

        game.Host.Key(KeyCode.F2);
        game.Play(5);

        // Five seconds of play should pass in the run, and an allowed fast-forward adds 30. An
        // elapsed time of 35 then leaves 5, which is in range, while a key without effect would
        // leave -25.
        Assert.InRange((runs.CurrentRun.TimeElapsed - before).TotalSeconds - (allowed ? 30 : 0), 3, 8);
        game.PlayUntil(() => !runs.IsRunning, 600);
        Assert.Equal(RunEndReason.GameEnd, runs.LastRunDetails!.RunEndReason);
    }

    [Fact]
    public void The_level_bypass_opens_a_locked_event()
    {
        using var game = PlayedGame.AtHome();
        // Raising the level locks the event. The way to Kit and back lets the home screen take in
        // the change.
        EventsController.Instance.GetSuggestedGameEvent()!.Content!.HackUnlockLevel = 5;
        game.Press("Kit", until: "Details");
        game.Press("Run", until: "Find run");
        var home = SceneObject.FindAny<FindRunScreenPV>()!;
        Assert.False(home.selectEvent.Interactable);

        Do(game, "Toggle the event's level bypass");

        Assert.True(home.selectEvent.Interactable);
    }

    [Fact]
    public void Tutorials_are_reset_ended_and_completed()
    {
        using var game = PlayedGame.AtHome();
        Device.Console.Enabled = true;
        var (gearTour, runEnd) = (Assets.Get<Tutorial>("tutorials/GearTour"), Assets.Get<Tutorial>("tutorials/RunEnd"));

        // Starts from nothing completed, so that the completion below can only come from its own
        // action.
        Do(game, "Reset all tutorials");
        Assert.False(Tutorials.IsCompleted(runEnd));

        // The action takes the tutorial's name from this value, so it must be set first. The other
        // tutorial has to stay open.
        DevMenuHelper.String.Value = runEnd.Name;
        Do(game, "Complete tutorial");
        Assert.Equal((true, false), (Tutorials.IsCompleted(runEnd), Tutorials.IsCompleted(gearTour)));

        game.Press("Kit", until: "Details");
        game.Press("Details");
        game.PlayUntil(() => Tutorials.CurrentActive == gearTour, 5);
        game.Play(1);
        game.Host.Key(KeyCode.F3);
        game.Play(2);
        Assert.True(Tutorials.IsCompleted(gearTour));

        Do(game, "Complete all tutorials");
        // Checked after a new start, so the completion must outlast the session.
        game.StartAgain(until: "Not now");
        Assert.True(Tutorials.IsCompleted(Assets.Get<Tutorial>("tutorials/StartHere")));
    }

    [Fact]
    public void The_story_is_shown_on_request()
    {
        using var game = PlayedGame.AtHome();

        Do(game, "Show the story");

        Assert.NotNull(SceneObject.FindAny<TapStoryPanelPV>());
    }

    private static void Do(PlayedGame game, string name)
    {
        // Single throws unless exactly one action has the name, so a renamed action fails here.
        AdminController.Instance.actions.Single(action => action.Name == name).Do();
        game.Play(2);
    }
}
