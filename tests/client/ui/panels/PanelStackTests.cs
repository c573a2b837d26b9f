/*
 * Checks which panels a PanelStackSystem holds after each operation, which of them are seen, what
 * the data store reports, and how slow, failing or cancelled preparation is handled. The
 * constructor pushes Map and waits, so a test starts with Map on the screen and its Steps at
 * "loaded, appears, appeared". Tests slow a panel down through Requirement, BeforeShow or
 * ScriptedView.Loading, start a push without waiting, then step frames or run it to its end. Being
 * on the stack and being seen are separate: a panel can be held but not shown.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class PanelStackTests : IDisposable
{
    private readonly PanelStage stage = new();
    private readonly PanelStackSystem stack;
    private readonly ScriptedPanel map;
    private readonly ScriptedPanel gear;
    private readonly ScriptedPanel popup;

    public PanelStackTests()
    {
        // The data store is static, so values left by another test would otherwise be read as the
        // current panel.
        DataStore.Clear();
        stack = stage.AddStack();
        map = stage.AddPanel("Map");
        gear = stage.AddPanel("Gear");
        popup = stage.AddPanel("Popup", type => type.VisibilityType = PanelType.Visibility.Transparent);
        stage.Run(stack.PushAsync(map));
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void An_opaque_panel_hides_what_is_below_and_a_transparent_one_does_not()
    {
        stage.Run(stack.PushAsync(popup));
        Assert.Equal("Map Popup", stage.Sight());
        // No new steps: Map was not hidden and shown again when the transparent panel came.
        Assert.Equal(["loaded", "appears", "appeared"], map.Steps);

        stage.Run(stack.PushAsync(gear));
        Assert.Equal("Gear", stage.Sight());

        // With Gear gone, Popup returns, and so does Map beneath it, as Popup lets it show
        // through.
        stage.Run(stack.PopAsync());
        Assert.Equal("Map Popup", stage.Sight());
        Assert.Equal(["loaded", "appears", "appeared", "disappears", "disappeared", "appears", "appeared"], map.Steps);
    }

    /// <summary>
    /// The rows form one sequence: each starts with what the row before has left, the first with
    /// Map. PopToIndexAsync(1) keeps the panels at indexes 0 and 1. PopAndPushAsync(5, ...) finds
    /// only one panel and takes that one, and popping an empty stack does nothing.
    /// </summary>
    [Fact]
    public void Every_operation_leaves_the_panels_that_it_says()
    {
        (string Expected, Func<Task> Change)[] changes =
        [
            ("Map Gear Popup", () => stack.PushAsync([gear, popup])),
            ("Map Gear", () => stack.PopToIndexAsync(1)),
            ("Map Popup", () => stack.PopAndPushAsync(1, popup)),
            ("Popup", () => stack.PopSpecificAsync(map)),
            ("Gear Map", () => stack.PopAndPushAsync(5, [gear, map])),
            ("", () => stack.PopAsync(2)),
            ("", () => stack.PopAsync()),
            ("Map Gear", () => stack.ClearAndPushAsync([map, gear])),
            ("Popup", () => stack.ClearAndPushAsync(popup)),
            ("", () => stack.ClearAsync()),
        ];
        foreach (var (expected, change) in changes)
        {
            stage.Run(change());
            Assert.Equal(expected, string.Join(" ", stack.Select(panel => panel.PanelName)));
        }
        Assert.Equal("", stage.Sight());
    }

    [Fact]
    public async Task Invalid_arguments_leave_the_stack_unchanged()
    {
        await stack.PushAsync((IPanelViewController?)null);
        // One null among the panels refuses the whole call, and it does so before the clear, so
        // Map stays.
        await stack.ClearAndPushAsync([gear, null!]);
        Assert.Equal(2, stage.Errors.Count(text => text.Contains("Trying to push a null controller")));
        // Unlike the count in PopAndPushAsync, this one may not exceed the number of panels, and
        // only Map is there.
        await Assert.ThrowsAsync<ArgumentOutOfRangeException>(() => stack.PopAsync(2));
        await Assert.ThrowsAsync<ArgumentOutOfRangeException>(() => stack.PopAsync(-1));
        await Assert.ThrowsAsync<ArgumentOutOfRangeException>(() => stack.PopToIndexAsync(-2));
        await Assert.ThrowsAsync<ArgumentOutOfRangeException>(() => stack.PopAndPushAsync(-1, gear));
        Assert.Equal([map], stack);
        Assert.Equal("Map", stage.Sight());
    }

    [Fact]
    public void The_data_store_knows_the_current_panel_and_the_one_before()
    {
        // Lies above the main stack, so while it holds a panel, that panel is the current one and
        // changes below it go unreported.
        var above = stage.AddStack("Critical", critical => critical.stackBelow = stack);
        var toasts = stage.AddStack("Toast", toast => toast.IsBootstrapping = true);
        var toast = stage.AddPanel("Toast");
        var pushed = new List<string?>();
        toasts.PanelPushed += panel => pushed.Add(panel.PanelName);

        (string Expected, Func<Task> Change)[] changes =
        [
            ("Gear after Map", () => stack.PushAsync(gear)),
            ("Gear after Map", () => toasts.PushAsync(toast)),
            ("Popup after Gear", () => above.PushAsync(popup)),
            ("Popup after Gear", () => stack.PushAsync(toast)), // no change: the stack above covers this one
            ("Popup after Gear", () => stack.PopAsync()),
            ("Gear after Popup", () => above.PopAsync()),
            ("Popup after Gear", () => stack.PopAndPushAsync(1, popup)),
            ("Gear after Popup", () => stack.PushAsync([gear])),
            ("Map after Gear", () => stack.PopToIndexAsync(0)),
            ("Map after Gear", () => stack.PopAsync()), // no change: the stack is now empty
        ];
        // Each row builds on the one before. When Popup is popped from the upper stack, Gear
        // becomes current again and Popup the last, so the pair swaps places. Pushing onto the
        // toast stack leaves both values as they were.
        foreach (var (expected, change) in changes)
        {
            stage.Run(change());
            Assert.Equal(expected, $"{DataStore.Get<string>(DataPaths.CurrentPanel)} after {DataStore.Get<string>(DataPaths.LastPanel)}");
        }
        // The stack stays the current one even though its last panel has just been popped.
        Assert.Same(stack, DataStore.Get<PanelStackSystem>(DataPaths.CurrentStack));
        // Toast was pushed onto two stacks, but the event tells only of the push onto its own.
        Assert.Equal(["Toast"], pushed);
    }

    [Fact]
    public void A_panel_that_is_covered_before_it_has_come_is_not_the_current_one()
    {
        // Keeps Gear in preparation for a second, long enough for Popup to be pushed and shown
        // first.
        gear.Requirement = () => FrameTask.Delay(1000).AsTask();
        var slow = stack.PushAsync(gear);
        stage.Run(stack.PushAsync(popup));
        stage.Run(slow);
        // Gear finished last but lies below Popup, so arriving late must not make it current. It
        // still appears and, being opaque, hides Map.
        Assert.Equal("Popup", DataStore.Get<string>(DataPaths.CurrentPanel));
        Assert.Equal("Gear Popup", stage.Sight());
    }

    [Fact]
    public void A_panel_that_is_popped_while_it_prepares_never_appears()
    {
        gear.Requirement = () => FrameTask.Delay(1000).AsTask();
        var slow = stack.PushAsync(gear);
        stage.Host.Step();
        // Takes Gear off while its requirement is pending. When that completes, the push must
        // notice that the panel has left: its view is not even loaded, and Map is not hidden.
        stage.Run(stack.PopAsync());
        stage.Run(slow);
        Assert.Empty(gear.Steps);
        Assert.Equal(["loaded", "appears", "appeared"], map.Steps);
        Assert.Equal("Map", stage.Sight());
    }

    [Fact]
    public void A_scene_may_go_while_a_panel_still_comes()
    {
        // Holds the push just before the show until the test releases it, so that the scene's
        // stack controller can be destroyed in between.
        var mayShow = new FrameTaskSource();
        gear.BeforeShow = () => mayShow.Task;
        var push = stack.PushAsync(gear);
        stage.Host.Step();
        SceneObject.Destroy(SceneObject.FindAny<PanelStackControllerBehaviour>()!.SceneObject);
        stage.Host.Step();
        mayShow.TrySetResult();
        stage.Run(push);
        Assert.Empty(stage.Errors);
    }

    [Fact]
    public void A_slow_panel_brings_up_the_loading_screen_and_input_is_locked_only_while_views_change()
    {
        var loading = new List<string>();
        (stack.triggersLoadingScreen, stack.loadingTriggerTime) = (true, 0.5f);
        stack.LoadingScreenRequested = () => Say("requested");
        stack.LoadingScreenDismissed = () => Say("dismissed");
        // Map has loaded already, so this delays only Gear. Together with the requirement below,
        // the push takes 1 s of preparation and then 0.5 s of loading.
        ScriptedView.Loading = _ => FrameTask.Delay(500);
        gear.Requirement = () => FrameTask.Delay(1000).AsTask();

        var push = stack.PushAsync(gear);
        // After 0.25 s the trigger time of 0.5 s has not passed, so nothing is requested yet. The
        // next step reaches it.
        stage.Host.Step(0.25f);
        Assert.Equal([], loading);
        stage.Host.Step(0.25f);
        Assert.Equal(["requested"], loading);
        // Waiting for a requirement does not lock input; only the change of views does.
        Assert.True(stage.EventSystem.Enabled);
        // Reaches 1 s: the requirement is done, the loading screen goes and input is locked. Map
        // stays in sight because Gear's view still needs its half second.
        stage.Host.Step(0.5f);
        Assert.Equal(["requested", "dismissed"], loading);
        Assert.False(stage.EventSystem.Enabled);
        Assert.Equal("Map", stage.Sight());
        stage.Run(push);
        Assert.True(stage.EventSystem.Enabled);
        Assert.Equal("Gear", stage.Sight());

        Task Say(string text)
        {
            loading.Add(text);
            return Task.CompletedTask;
        }
    }

    [Fact]
    public void Each_request_for_the_loading_screen_is_taken_back()
    {
        var open = 0;
        var most = 0;
        stack.triggersLoadingScreen = true;
        stack.LoadingScreenRequested = () => Count(1);
        stack.LoadingScreenDismissed = () => Count(-1);
        gear.Requirement = popup.Requirement = () => FrameTask.Delay(1000).AsTask();
        // Both pushes wait at the same time and each makes its own request, so the count rises to
        // 2. It must be back at 0 in the end, or a loading screen would be left open.
        stage.Run(Task.WhenAll(stack.PushAsync(gear), stack.PushAsync(popup)));
        Assert.Equal((0, 2), (open, most));

        Task Count(int change)
        {
            open += change;
            most = Math.Max(most, open);
            return Task.CompletedTask;
        }
    }

    [Theory]
    [InlineData(0, "Gear")] // an early failure: the panel is shown and handles it
    [InlineData(1000, "Map")] // a failure after the loading trigger time: the panel is skipped
    public void A_panel_hears_that_its_requirement_has_failed(int afterMilliseconds, string seen)
    {
        // Lies between the two delays: a failure after 0 ms comes before the trigger time, one
        // after 1000 ms comes later.
        stack.loadingTriggerTime = 0.5f;
        gear.Requirement = () => Fail(afterMilliseconds);
        stage.Run(stack.PushAsync(gear));
        // The panel gets a wrapper; the exception of the requirement is its inner exception.
        Assert.Equal("No.", gear.RequirementFailure!.InnerException!.Message);
        Assert.Equal(seen, stage.Sight());
        // Even the skipped panel stays on the stack; it is just not shown.
        Assert.Equal([map, gear], stack);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // as in a logout, which clears the stack and cancels the calls
    public void A_cancelled_requirement_is_reported_only_to_a_panel_that_is_still_on_the_stack(bool hasLeft)
    {
        var requirement = new TaskCompletionSource();
        gear.Requirement = () => requirement.Task;
        var push = stack.PushAsync(gear);
        stage.Host.Step(seconds: 1);
        // Popped before the cancellation, Gear must hear nothing and its failure stays null.
        // Otherwise the cancellation is recorded as a failure.
        if (hasLeft)
            stage.Run(stack.PopAsync());

        requirement.SetCanceled(TestContext.Current.CancellationToken);
        stage.Run(push);
        Assert.Equal(hasLeft, gear.RequirementFailure == null);
    }

    [Fact]
    public void A_late_failure_leaves_the_panel_below_alone()
    {
        // Lets Map be shown again while it is already up, so a needless second show would add
        // further steps to its list.
        map.PanelType!.allowMultiPush = true;
        gear.Requirement = () => Fail(1000);
        stage.Run(stack.PushAsync(gear));
        Assert.Equal(["loaded", "appears", "appeared"], map.Steps);
    }

    [Fact]
    public void A_panel_that_throws_when_asked_for_its_requirements_fails_the_push()
    {
        // Throws from the call itself and returns no task. The push then fails for its caller,
        // whereas a failed task is handed to the panel as RequirementFailure.
        gear.Requirement = () => throw new IOException("No.");
        Assert.Throws<IOException>(() => stage.Run(stack.PushAsync(gear)));
        Assert.Equal("Map", stage.Sight());
    }

    [Fact]
    public void A_pop_shows_the_panel_below_even_if_its_requirement_fails()
    {
        stage.Run(stack.PushAsync(gear));
        // Fails as late as in the test above, but on a pop the panel below is shown regardless,
        // since Gear has already gone.
        map.Requirement = () => Fail(1000);
        stage.Run(stack.PopAsync());
        Assert.NotNull(map.RequirementFailure);
        Assert.Equal("Map", stage.Sight());
    }

    [Fact]
    public void A_view_that_does_not_load_leaves_the_others_and_gets_another_chance()
    {
        ScriptedView.Loading = async _ => await Fail(100);
        // The push ends normally although the view did not load: the failure is logged, and Map is
        // not hidden in favour of a panel that cannot be seen.
        stage.Run(stack.PushAsync(gear));
        Assert.Equal("Map", stage.Sight());
        Assert.Contains(stage.Errors, text => text.Contains("No."));

        ScriptedView.Forget();
        // Gear is still on the stack and visible beneath the transparent Popup, so this push makes
        // its view load again.
        stage.Run(stack.PushAsync(popup));
        Assert.Equal("Gear Popup", stage.Sight());
    }

    [Fact]
    public void Queued_panels_wait_for_the_one_before()
    {
        var queue = stage.AddStack<PanelStackQueueSystem>("Queue");
        // Both are queued at once, but only Gear comes. Map stays in sight because it belongs to
        // another stack, which an opaque panel here does not cover.
        queue.PushToQueue(gear);
        queue.PushToQueue(popup);
        stage.Host.Step(frames: 2);
        Assert.Equal("Map Gear", stage.Sight());

        // Popping Gear lets the next queued panel out within two frames.
        stage.Run(queue.PopAsync());
        stage.Host.Step(frames: 2);
        Assert.Equal("Map Popup", stage.Sight());
    }

    /// <summary>
    /// Being async, it puts the exception into the returned task even with a delay of 0, so a
    /// requirement made from it fails without throwing from the call.
    /// </summary>
    private static async Task Fail(int afterMilliseconds)
    {
        await FrameTask.Delay(afterMilliseconds);
        throw new IOException("No.");
    }
}
