/*
 * Plays tutorials made up on the spot over a small screen and checks how the overlay leads through
 * their states. Play sets the controller's current tutorial and the overlay's context, then pushes
 * the overlay; each state is left by a tap, a button, a toggle or elapsed time. The tests follow
 * the controller's state index and finally ask IsOver, which requires that nothing of the run
 * remains. They also cover broken states, chained tutorials, interruption, popups above the
 * overlay and the timing of the highlight.
 */
using System.Numerics;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using static Trailvex.Client.Store.Tutorial.State;

namespace Trailvex.Client.Tests;

/// <summary>Test-defined tutorials over a screen with a button, a toggle and a text.</summary>
public sealed class TutorialOverlayTests : IDisposable
{
    /// <summary>
    /// Clicked to leave a state by a tap anywhere, and looked for to tell whether a state offers
    /// that way out.
    /// </summary>
    private const string Hint = "Tap to go on";

    private readonly WorldStage stage = new();
    private readonly PanelViewController screen = Screen();

    public TutorialOverlayTests()
    {
        Host.Run(PVCHelper.Instance.PushMain(screen).AsFrameTask());
        stage.Settle();
    }

    private TestHost Host => stage.Host;
    private static TutorialController Tutorials => TutorialController.Instance;
    private static TutorialPVC Overlay => Tutorials.TutorialProvider!.Get<TutorialPVC>(Tutorials.TutorialPanel)!;
    /// <summary>
    /// All four must hold: an empty stack, no current tutorial, the state index back at 0 and an
    /// overlay without context. A run that ends halfway fails one of them.
    /// </summary>
    private static bool IsOver => Tutorials is { TutorialStack.Count: 0, CurrentActive: null, CurrentActiveState: 0 } && Overlay.Context == null;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Each_state_is_left_in_its_own_way_and_only_once()
    {
        var tutorial = Play(Step(Progression.ClickButton, "Go"), Step(Progression.ClickToggle, "Switch"), Step(Progression.AdvanceAfterTime, "Go"), Step());
        // While the first state highlights Go, everything else is covered, so the switch cannot be
        // clicked.
        Assert.Contains("covered", Assert.Throws<TestHostException>(() => Host.Click("Switch")).Message);
        Host.Click("Go");
        Assert.Equal(1, Tutorials.CurrentActiveState);
        Host.Click("Switch"); // off
        // The third state also highlights Go but waits for time, so neither this click nor the
        // toggle set below may advance it. Either would do so if a hook of an earlier state were
        // still attached.
        Host.Click("Go");
        screen.View!.Transform.Find("Switch")!.GetComponent<Toggle>()!.IsOn = true;
        // Eleven steps of 0.25 make 2.75 seconds, short of the 3 the state waits; the single step
        // below completes them.
        Host.Step(0.25f, 11);
        Assert.Equal(2, Tutorials.CurrentActiveState);
        Host.Step(0.25f);
        Assert.Equal(3, Tutorials.CurrentActiveState);
        Host.Click(Hint);

        Assert.True(IsOver);
        Assert.True(Tutorials.IsCompleted(tutorial));
        Assert.Empty(stage.Errors);
    }

    [Fact]
    public void A_tutorial_chains_into_the_next_unless_that_is_completed()
    {
        var next = new Tutorial { Name = "Next", States = [Step()], CompletesSelfWhenDone = true };
        // The link to the next tutorial is added after the start, which is early enough because it
        // is followed only when the last state is left.
        var first = Play(Step());
        (first.PushesAnother, first.NextTutorial) = (true, next);
        Host.Click(Hint);
        // The overlay has gone on to the next tutorial, while the controller's CurrentActive was
        // cleared when the first one was completed.
        Assert.Equal((next, null), (Overlay.Context, Tutorials.CurrentActive));
        Host.Click(Hint);
        Assert.True(IsOver);

        // The next tutorial is completed by now, so this run ends without going on to it.
        var again = Play(Step());
        (again.PushesAnother, again.NextTutorial) = (true, next);
        Host.Click(Hint);
        Assert.True(IsOver);
    }

    [Theory]
    [InlineData(Progression.ClickButton, "Nothing", "Failed to find the object to highlight")]
    [InlineData(Progression.ClickButton, "Words", "doesn't have a button component")]
    [InlineData(Progression.ClickToggle, "Go", "doesn't have a toggle component")]
    [InlineData((Progression)9, "Go", "9 is not setup!")]
    public void A_broken_state_is_logged_and_left_by_a_tap(Progression progression, string path, string error)
    {
        Play(Step(progression, path)).PushesAnother = true; // NextTutorial is null
        // One error is logged as the state begins, before any tap. Without a usable target the
        // state falls back to a tap anywhere, so the player can still go on.
        Assert.Contains(error, Assert.Single(stage.Errors));
        Host.Click(Hint);
        Assert.True(IsOver);
    }

    [Fact]
    public void A_disabled_button_does_not_trap_the_player()
    {
        Play(Step(Progression.ClickButton, "Go"));
        Assert.DoesNotContain(Hint, Host.Texts());
        // The button is disabled while its state is running; a frame later the hint must be there
        // in its place.
        screen.View!.Transform.Find("Go")!.GetComponent<Button>()!.Interactable = false;
        Host.Step();
        Host.Click(Hint);
        Assert.True(IsOver);
    }

    [Theory]
    [InlineData("force")]
    [InlineData("all")]
    [InlineData("clear")]
    public void A_tutorial_that_is_cut_off_leaves_no_hook_and_starts_no_video(string how)
    {
        // The three ways to cut a run short are bound to the controller and its stack once, and
        // used for both runs.
        Action cut = how switch { "force" => Tutorials.ForceEnd, "all" => Tutorials.MarkAllAsCompleted, _ => Tutorials.TutorialStack!.Clear };
        Play(Step(Progression.ClickButton, "Go"));
        cut();
        stage.Settle();
        Assert.True(IsOver);

        Play(Step(Progression.AdvanceAfterTime, "Go"), new() { ShowVideo = true, VideoClip = Assets.Get<VideoClip>("videos/ThreePaces") });
        // A hook left on Go by the first run would advance this state, so the index must stay 0.
        Host.Click("Go");
        Assert.Equal(0, Tutorials.CurrentActiveState);
        // Enters the video state and is cut off with no frame between, so the video is caught
        // while it is still being started.
        Overlay.AdvanceTutorial();
        cut();
        stage.Settle();
        Assert.Null(Overlay.View!.VideoPlayer.Clip);
        Assert.Empty(stage.Errors);
    }

    [Fact]
    public void The_back_key_turns_the_page_and_does_not_reach_the_screen()
    {
        stage.Push("Settings");
        Play(Step(), Step());
        // Each press leaves one of the two states. Had either reached the screen below, Settings
        // would have closed.
        Host.Key(KeyCode.Escape);
        Host.Key(KeyCode.Escape);
        stage.Settle();
        Assert.True(IsOver);
        Assert.Equal("Settings", stage.Sight());
    }

    [Fact]
    public void A_tutorial_waits_below_a_popup_and_ends_uncompleted_with_its_screen()
    {
        var tutorial = Play(Step(Progression.AdvanceAfterTime, "Go"), Step());
        stage.Push("SkipTutorial");
        // Ten seconds pass under the popup, more than the 3 this state waits, yet the index is
        // still 0 afterwards: the time does not run while the overlay is covered.
        Host.Step(1, 10);
        Assert.DoesNotContain("Look here", Host.Texts());
        Host.Click("Skip it");
        Host.Run(PVCHelper.Instance.PopMain().AsFrameTask());
        // One frame without time, enough for the overlay to show again but not to use up its wait.
        Host.Step(0);
        Assert.Contains("Look here", Host.Texts());
        Assert.Equal(0, Tutorials.CurrentActiveState);

        // A full screen, unlike the popup, ends the tutorial, and ending this way does not count
        // as completing it.
        stage.Push("Settings");
        Assert.True(IsOver);
        Assert.False(Tutorials.IsCompleted(tutorial));
    }

    [Fact]
    public void The_highlight_starts_every_round_small_and_opaque()
    {
        Play(Step());
        var (large, small) = (Overlay.View!.ClickToProgressSetup.LargeHighlight, Overlay.View.ClickToProgressSetup.SmallHighlight);
        // Half a second in; the look at this moment is the measure for the next round.
        Host.Step(0.25f, 2);
        var first = Look();
        Assert.InRange(first.Small.X, 0, first.Large.X);
        // Three seconds in all: the large highlight has reached full size and faded out.
        Host.Step(0.25f, 10);
        Assert.Equal((Vector2.One, 0), (large.Transform.LocalScale, large.Color.A));
        // At 4.5 seconds the look equals that at 0.5, so a new round began at 4 and restored both
        // scale and opacity.
        Host.Step(0.25f, 6);
        Assert.Equal(first, Look());

        (Vector2 Large, Vector2 Small, float, float) Look() => (large.Transform.LocalScale, small.Transform.LocalScale, large.Color.A, small.Color.A);
    }

    /// <summary>
    /// Giving a path is what turns highlighting on. The 3 seconds are set for every state but
    /// matter only to AdvanceAfterTime.
    /// </summary>
    private static Tutorial.State Step(Progression progression = Progression.ClickAnywhere, string? path = null) => new()
    {
        ShowMessage = true,
        Message = "Look here",
        ProgressionMethod = progression,
        ShouldHighlightObject = path != null,
        HightlightObject = path,
        TimeUntilAdvancement = 3,
    };

    /// <summary>
    /// One object for each case: Go has a button, Switch has a toggle that starts on, and Words has
    /// neither.
    /// </summary>
    private static PanelViewController Screen() => new(new PanelType
    {
        Name = "Screen",
        viewTemplate = Ui.Template<PanelView>(_ => Ui.Layer(
            Parts.Button("Press", () => { }).Name("Go").Place(Align.Center),
            Parts.Switch(null).Set(toggle => toggle.IsOn = true).Name("Switch").Place(Align.Bottom),
            Ui.Text("Some words", UI.Look.Label).Name("Words").Place(Align.Left)).Fill()),
    });

    /// <summary>Starts a tutorial as a screen would.</summary>
    private Tutorial Play(params Tutorial.State[] states)
    {
        // The controller and the overlay must share one tutorial object, set before the push,
        // because the overlay begins with the context it finds.
        var tutorial = Tutorials.CurrentActive = Overlay.Context = new() { Name = "Tour", States = states, CompletesSelfWhenDone = true };
        Host.Run(Tutorials.TutorialStack!.PushAsync(Overlay).AsFrameTask());
        // Two frames without time let the overlay begin its first state while a timed state keeps
        // its full 3 seconds.
        Host.Step(0, 2);
        return tutorial;
    }
}
