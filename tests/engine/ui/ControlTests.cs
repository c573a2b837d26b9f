/*
 * Drives toggles, sliders and groups with simulated clicks and drags and checks their values and
 * events. Make builds each control as a scene object of fixed size, and the host finds it by name
 * to point at it. Handlers write into one story list, so its order and length show which changes
 * raised an event. The constructor adds the EventSystem before any control is used.
 */
namespace Trailvex.Engine.Tests;

public sealed class ControlTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly List<string> story = [];

    public ControlTests() => new SceneObject("Input").AddComponent<EventSystem>();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Controls are 200 wide and 100 high. Two in one test are placed 200 apart so that they do not
    /// overlap, and the slider's figures depend on the width.
    /// </summary>
    private static T Make<T>(string name, float y = 0, RectTransform? parent = null) where T : Component, new()
    {
        var o = new SceneObject(name, parent);
        (o.Transform.AnchoredPosition, o.Transform.SizeDelta) = (new(0, y), new(200, 100));
        o.AddComponent<Shape>();
        return o.AddComponent<T>();
    }

    private Toggle MakeToggle(string name, float y, ToggleGroup? group = null)
    {
        var toggle = Make<Toggle>(name, y);
        toggle.Group = group;
        toggle.OnValueChanged.Bind(on => story.Add($"{name} {(on ? "on" : "off")}"));
        return toggle;
    }

    [Fact]
    public void A_toggle_raises_its_event_for_every_change_unless_set_without_notify()
    {
        var toggle = MakeToggle("Sound", 0);
        toggle.OnMark = new("On", toggle.Transform);
        toggle.OffMark = new("Off", toggle.Transform);
        host.Click("Sound");
        toggle.IsOn = true;
        toggle.IsOn = false;
        // Raises no event, but the marks must still follow.
        toggle.SetIsOnWithoutNotify(true);
        Assert.Equal(["Sound on", "Sound off"], story);
        Assert.Equal((true, false), (toggle.OnMark.ActiveSelf, toggle.OffMark.ActiveSelf));
    }

    [Fact]
    public void One_of_a_group_is_always_on()
    {
        var group = new SceneObject("Tabs").AddComponent<ToggleGroup>();
        var (first, second) = (MakeToggle("Gear", 0, group), MakeToggle("Kit", 200, group));
        // No toggle was switched on, so the group itself turns on the first one and raises its
        // event.
        host.Step();
        Assert.Equal((true, true), (first.IsOn, group.AnyTogglesOn));
        host.Click("Kit");
        host.Click("Kit");
        second.IsOn = false;
        Assert.Equal((false, true), (first.IsOn, second.IsOn));
        // The second click on Kit and the attempt to switch it off leave no trace, and the old
        // choice goes off before the new one comes on.
        Assert.Equal(["Gear on", "Gear off", "Kit on"], story);
        // The silent change also switches Kit off silently, so the story stays at three entries.
        first.SetIsOnWithoutNotify(true);
        Assert.Equal((3, false), (story.Count, second.IsOn));
        group.AllowSwitchOff = true;
        host.Click("Gear");
        Assert.False(group.AnyTogglesOn);
    }

    [Fact]
    public void A_slider_follows_the_hand_between_its_ends()
    {
        var slider = Make<Slider>("Volume");
        slider.Handle = new SceneObject("Handle", slider.Transform).Transform;
        slider.OnValueChanged.Bind(value => story.Add($"{value}"));
        (slider.Min, slider.Max, slider.Value) = (10, 20, 12);
        slider.SetValueWithoutNotify(15);
        slider.Value = 15;
        // Raising Min lifts the value to 10, which counts as a change. The 15 was set silently
        // first, so assigning it again is none.
        Assert.Equal(["10", "12"], story);
        Assert.Equal(0.5f, slider.Handle.AnchorMin.X);
        // The drag ends 50 right of the middle, at 150 of 200, which is 0.75 of the way from 10 to
        // 20.
        host.Drag("Volume", new(50, 0));
        Assert.Equal(17.5f, slider.Value, 0.01f);
        host.Drag("Volume", new(900, 0));
        Assert.Equal(20, slider.Value);
        host.Click("Volume");
        // A click lands in the middle of the control, so the value goes back to halfway.
        Assert.Equal(15, slider.Value, 0.01f);
        // NaN falls back to the lower end instead of spreading into the handle's position.
        slider.Value = float.NaN;
        Assert.Equal(10, slider.Value);
        slider.Interactable = false;
        Assert.ThrowsAny<Exception>(() => host.Drag("Volume", new(50, 0)));
    }

    [Fact]
    public void A_group_that_is_locked_shows_its_controls_as_disabled()
    {
        var group = Make<CanvasGroup>("Form");
        var button = Make<StateWatcher>("Send", parent: group.Transform);
        group.Interactable = false;
        // No step is needed: the group tells its controls as soon as it changes.
        Assert.Equal(SelectionState.Disabled, button.States[^1]);
        group.Interactable = true;
        Assert.Equal(SelectionState.Normal, button.States[^1]);
    }

    /// <summary>
    /// Records the states in place of the button's own transition, so the last entry is the state
    /// now shown.
    /// </summary>
    private sealed class StateWatcher : Button
    {
        public readonly List<SelectionState> States = [];
        protected override void DoStateTransition(SelectionState state, bool instant) => States.Add(state);
    }
}
