/*
 * Checks how panel views show and hide: with tweens, animator states, legacy clips and the motion
 * of a pushed screen. Each test has its own PanelStage and steps its host by fixed times to look
 * at a transition half way, then calls Run to let it finish. The tween and clip tests get a view
 * that its controller has already shown, from Show, and then drive that view or its animation
 * component directly. The animator and stack tests go through the controller or the stack instead.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class PanelViewTests : IDisposable
{
    private readonly PanelStage stage = new();

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// A lasting tween plays in both shows, a dynamic one just in the first show after its
    /// registration. Registration brings both counters to 1, the first show to 2 and 2, the second
    /// to 3 and 2.
    /// </summary>
    [Fact]
    public void Lasting_tweens_play_each_time_and_the_others_once()
    {
        var view = Show<TweenedPanelView>();
        var (lasting, once) = (0, 0);
        view.RegisterShowTween(Wait(0.5f, () => lasting++));
        view.RegisterDynamicShowTween(Wait(1, () => once++));
        Assert.Equal((1, 1), (lasting, once)); // registering a tween completes it

        var show = view.ShowAsync(default);
        // Three frames of 0.25 s make 0.75 s: past the end of the 0.5 s tween but before that of
        // the 1 s tween, which still holds up the show.
        stage.Host.Step(0.25f, 3);
        Assert.Equal((2, 1, false), (lasting, once, show.IsCompleted));
        stage.Run(show);
        stage.Run(view.ShowAsync(default));
        Assert.Equal((3, 2), (lasting, once));
    }

    [Fact]
    public void A_hide_that_is_overtaken_jumps_to_its_end_and_leaves_the_view()
    {
        var view = Show<TweenedPanelView>();
        var ended = 0;
        view.RegisterHideTween(Wait(1, () => ended++));
        using var overtaken = new CancellationTokenSource();
        var hide = view.HideAsync(overtaken.Token);
        stage.Host.Step();
        // Cancelling completes the hide within this call, without another frame. The tween's
        // callback runs, taking the count from 1 to 2, but the view stays active.
        overtaken.Cancel();
        Assert.Equal((true, true, 2), (hide.IsCompleted, view.SceneObject.ActiveSelf, ended));

        stage.Run(view.HideAsync(default));
        Assert.Equal((false, 3), (view.SceneObject.ActiveSelf, ended));
    }

    [Fact]
    public void A_view_can_go_at_once()
    {
        var view = Show<TweenedPanelView>();
        view.RegisterHideTween(Wait(1, () => { }));
        view.SkipTweenOut = true;
        Assert.True(view.HideAsync(default).IsCompleted);
        Assert.False(view.SceneObject.ActiveSelf);

        view.SkipTweenOut = false;
        _ = view.ShowAsync(default);
        var hide = view.HideAsync(default);
        stage.Host.Step();
        // Ends the hide that still waits for its 1 s tween, so that whoever awaits it can go on.
        view.HideImmediate();
        Assert.True(hide.IsCompleted);
    }

    /// <summary>
    /// The animator has a show state but none for hiding. The hide must complete all the same, and
    /// the missing state is logged as an error.
    /// </summary>
    [Fact]
    public void Animators_play_their_states_and_one_without_them_holds_nothing_up()
    {
        var shown = 0f;
        var panel = stage.AddPanel<AnimatedPanelView>("Panel", type => type.viewTemplate = Ui.Template<AnimatedPanelView>(_ =>
            Ui.Layer().With(out Animator animator).With<Element, QuickPanelAnimatorController>(states =>
            {
                states.animator = animator;
                animator.Add(new("show", 1, time => shown = time));
            })));

        var show = panel.ShowAsync();
        stage.Host.Step(0.5f);
        Assert.False(show.IsCompleted);
        stage.Run(show);
        Assert.Equal(1, shown);

        stage.Run(panel.HideAsync());
        Assert.False(panel.IsOnScreen);
        Assert.Contains(stage.Errors, text => text.Contains("no state"));
    }

    [Fact]
    public void A_clip_plays_forwards_or_backwards_and_the_next_one_ends_it()
    {
        var view = Show<AnimatedPanelView>();
        var clips = view.SceneObject.AddComponent<PanelLegacyAnimationController>();
        var place = 0f;
        clips.showAnimation = clips.hideAnimation = new("Slide", 2, time => place = time);
        clips.hidePanelNavigationDirection = PanelNavigationDirection.Reverse;

        var show = clips.TransitionShowAsync();
        stage.Host.Step(0.5f);
        Assert.Equal(0.5f, place, 0.01);

        // Starting the hide makes the running show clip jump to its end, 2, in the same call. The
        // clip, shared by both directions, then runs backwards from 2 to 0.
        var hide = clips.TransitionHideAsync();
        Assert.Equal(2, place);
        stage.Run(show);
        stage.Run(hide);
        Assert.Equal(0, place);
    }

    [Fact]
    public void A_new_screen_rises_into_its_place_and_sinks_when_the_player_goes_back()
    {
        var stack = stage.AddStack();
        var (map, gear) = (AddScreen("Map"), AddScreen("Gear"));
        stage.Run(stack.PushAsync(map));
        stage.Host.Step(0.25f);
        Assert.Equal((0, 1), Sheet(map));

        stage.Run(stack.PushAsync(gear));
        // The push completes before the motion does, so the sheet is still below its place and
        // partly transparent here.
        stage.Host.Step(0.05f);
        var (height, alpha) = Sheet(gear);
        Assert.InRange(height, -47, -1);
        Assert.InRange(alpha, 0.1f, 0.9f);
        stage.Host.Step(0.2f);
        Assert.Equal((0, 1), Sheet(gear));

        // The pop does wait for the motion: after 0.1 s Gear is sinking but still in sight, and
        // Map is back once the task completes.
        var back = stack.PopAsync();
        stage.Host.Step(0.1f);
        Assert.Equal("Gear", stage.Sight());
        Assert.InRange(Sheet(gear).Height, -47, -1);
        stage.Run(back);
        Assert.Equal("Map", stage.Sight());
        Assert.Equal((0, 1), Sheet(map));

        ScriptedPanel AddScreen(string name) => stage.AddPanel<PanelView>(name, type => type.viewTemplate = Ui.Template<PanelView>(_ =>
            Ui.Layer(Ui.Layer().Fill().Name("Sheet").With(out PanelMotion _)).Fill().Name(name)));

        (float Height, float Alpha) Sheet(ScriptedPanel panel)
        {
            var sheet = panel.View!.Transform.Find("Sheet")!;
            return (sheet.AnchoredPosition.Y, sheet.GetComponent<CanvasGroup>()!.Alpha);
        }
    }

    /// <summary>
    /// The interval animates nothing, so a test sees this tween through its length and its
    /// callback, which also runs when the tween is completed early.
    /// </summary>
    private static Sequence Wait(float seconds, Action ended) => new Sequence().AppendInterval(seconds).OnComplete(ended);

    private T Show<T>() where T : PanelViewBase, new()
    {
        var panel = stage.AddPanel<T>("Panel");
        stage.Run(panel.ShowAsync());
        return (T)panel.View!;
    }
}
