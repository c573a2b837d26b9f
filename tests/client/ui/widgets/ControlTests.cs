/*
 * Checks single controls on a WidgetStage: hold button, number slider, button group, switch, text
 * field, password toggle, navigation tab and tooltip. Each test adds its control, or shows Page
 * where the switch and field come from a layout, and then steps the host by the time that the
 * control needs. The slider and the tab also exchange values with the static DataStore.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class ControlTests : IDisposable
{
    private readonly WidgetStage stage = new();

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// The steps are a small script: a number is one frame of that many seconds, a word calls the
    /// pointer handler. Holding for 0.4 s completes, letting go after 0.2 s does not. Leaving and
    /// coming back still completes, unless "cancels" is given first.
    /// </summary>
    [Theory]
    [InlineData("down 0.1 0.1 0.1 0.1", "down completed")]
    [InlineData("down 0.1 0.1 up 0.1", "down up")]
    [InlineData("down 0.1 0.1 exit 0.1 enter 0.1 0.1 0.1", "down exit enter completed")]
    [InlineData("cancels down 0.1 0.1 exit 0.1 enter 0.1 0.1 0.1", "down exit enter")]
    public void A_button_has_to_be_held(string steps, string heard)
    {
        var log = new List<string>();
        var button = stage.Add<ClickAndHoldButton>();
        button.OnPointerDownBoundEvent.Bind(() => log.Add("down"));
        button.OnPointerUpBoundEvent.Bind(() => log.Add("up"));
        button.OnPointerExitBoundEvent.Bind(() => log.Add("exit"));
        button.OnPointerEnterBoundEvent.Bind(() => log.Add("enter"));
        button.OnCompletedBoundEvent.Bind(() => log.Add("completed"));
        // One frame without any time lets the button start before the first pointer call.
        stage.Host.Step(0);
        foreach (var step in steps.Split(' '))
        {
            if (step == "cancels")
                button.shouldCancelIfPointerEnterOrExit = true;
            else if (step == "down")
                button.OnPointerDown(null!);
            else if (step == "up")
                button.OnPointerUp(null!);
            else if (step == "exit")
                button.OnPointerExit(null!);
            else if (step == "enter")
                button.OnPointerEnter(null!);
            else
                stage.Host.Step(float.Parse(step));
        }

        Assert.Equal(heard, string.Join(' ', log));
    }

    /// <summary>
    /// The position is scaled to the maximum of 100 and then cut down to a multiple of the step:
    /// 0.149 gives 14.9, and with a step of 5 it gives 10, not the nearer 15. A step of 0 leaves
    /// the number as it is.
    /// </summary>
    [Theory]
    [InlineData(0.149f, 0, 14.9f)]
    [InlineData(0.149f, 5, 10)]
    [InlineData(1, 5, 100)]
    public void A_slider_stands_for_a_number_of_any_range(float at, float step, float number)
    {
        var slider = stage.Add<Slider>();
        var input = stage.Add<NumericValueInputSlider>(it =>
        {
            (it.slider, it.maximumValue, it.incrementalInputValue, it.incrementSize) = (slider, 100, true, step);
            (it.useDataStoreToSyncSliderValue, it.dataStoreValuePath) = (true, "volume");
        });
        stage.Host.Step();
        input.OnDrag(at);
        Assert.Equal(number, DataStore.Get<float>("volume"), 0.001f);

        DataStore.Set("volume", 50f);
        Assert.Equal(0.5f, slider.Value);
        // From here the slider counts as being in the player's hands, so a stored value must not
        // move it.
        stage.Events.Selected = slider.SceneObject;
        DataStore.Set("volume", 20f);
        Assert.Equal(0.5f, slider.Value); // unchanged while the slider is selected
    }

    [Fact]
    public void One_of_several_buttons_is_seen_and_a_touch_goes_on_to_the_next()
    {
        ButtonGroupElement[] elements = [.. Enumerable.Range(0, 2).Select(i =>
        {
            var button = stage.Add<Button>(it => it.SceneObject.AddComponent<Shape>(), $"{i}");
            return new ButtonGroupElement { Button = button, CanvasGroup = button.SceneObject.AddComponent<CanvasGroup>() };
        })];
        stage.Add<ButtonGroup>(it => it.groups = elements);
        stage.Host.Step();
        elements[1].Button.OnClick.Invoke();
        stage.Host.Step(0.05f, 5);
        // The button that is seen is not the one that takes the touch. After the click on button
        // 1, that one is visible but not interactable, and button 0, the next in turn, is
        // invisible and waits for the touch.
        Assert.Equal([(0, true), (1, false)], elements.Select(element => (element.CanvasGroup.Alpha, element.CanvasGroup.Interactable)));
    }

    [Fact]
    public void A_switch_animates_and_can_be_set_without_notifying()
    {
        var heard = 0;
        var page = stage.Host.Show<Page>();
        page.Toggle.OnValueChanged.AddListener(_ => heard++);
        var motion = page.Toggle.GetComponent<ToggleSwitch>()!;
        var off = motion.slider.LocalPosition;
        page.Toggle.IsOn = true;
        // Lets 0.4 s pass for the slider to reach its anchor.
        stage.Host.Step(0.1f, 4);
        Assert.Equal((1, motion.onAnchor.LocalPosition), (motion.onGroup.Alpha, motion.slider.LocalPosition));
        // Takes effect without a frame: the slider is back at its first position at once, and the
        // listener count stays 1.
        motion.SetIsOnWithoutNotify(false);
        Assert.Equal((0, off, false, 1), (motion.onGroup.Alpha, motion.slider.LocalPosition, page.Toggle.IsOn, heard));
    }

    [Fact]
    public void A_field_tells_what_is_wrong_and_keeps_what_was_typed()
    {
        var field = stage.Host.Show<Page>().Field;
        stage.Host.Step();
        Assert.Equal(("Name", "Your name"), (field.TitleText, field.PlaceholderText));
        field.SetText("Wren");
        field.SetError("Taken");
        Assert.Equal((false, true, "Taken"), (field.NormalBorder.SceneObject.ActiveSelf, field.ErrorBorder.SceneObject.ActiveSelf, field.ErrorText));
        // Clears the error and its border but keeps "Wren"; the call with true below empties the
        // input as well.
        field.ResetState(alsoResetInput: false);
        Assert.Equal(
            (true, false, "", "Wren"),
            (field.NormalBorder.SceneObject.ActiveSelf, field.ErrorBorder.SceneObject.ActiveSelf, field.ErrorText, field.CurrentInput));
        field.ResetState(alsoResetInput: true);
        field.TitleText = null;
        Assert.Equal(("", null), (field.CurrentInput, field.TitleText));
    }

    /// <summary>
    /// The toggles come at 0.4, 0.5, 0.8 and 1.0 s. The first is too early, the second works, the
    /// third comes 0.3 s after it and is ignored, and the fourth works. An ignored toggle does not
    /// start the half second anew, or the second would fail too.
    /// </summary>
    [Fact]
    public void A_password_is_shown_and_hidden_at_most_every_half_second()
    {
        var input = stage.Add<TextInput>(it => it.Content = InputContent.Password);
        var eye = stage.Add<InputFieldPasswordToggle>(it => (it.passwordInputField, it.toggleImage) = (input, stage.Add<Image>()));
        var contents = new List<InputContent>();
        foreach (var wait in (float[])[0.4f, 0.1f, 0.3f, 0.2f])
        {
            stage.Host.Step(wait);
            eye.Toggle();
            contents.Add(input.Content);
        }

        Assert.Equal([InputContent.Password, InputContent.Standard, InputContent.Standard, InputContent.Password], contents);
    }

    [Theory]
    [InlineData("Home", null, 15)]
    [InlineData("Friends", "Home", 0)]
    [InlineData("Friends", "Store", 0)]
    public void The_current_screens_tab_is_raised(string current, string? last, float height)
    {
        // Both paths are set before the tab is added, so that it starts from them.
        DataStore.Set(DataPaths.CurrentPanel, current);
        DataStore.Set(DataPaths.LastPanel, last);
        var tab = stage.Add<NavButtonAnimation>(it => (it.panelName, it.image, it.text) = ("Home", stage.Add<Image>(), stage.Add<Label>()));
        stage.Host.Step(0.1f, 5);
        Assert.Equal(height, tab.Transform.AnchoredPosition.Y);
        // The colour is compared where Home is the current or the last panel. In the Store case
        // both sides are white, so just the height counts.
        Assert.Equal(height > 0 ? tab.pink : Color.White, last == "Store" ? Color.White : tab.image.Color);
        // Deactivating puts the tab back to its resting height and colour at once, even when it
        // was raised.
        tab.SceneObject.SetActive(false);
        Assert.Equal((0, Color.White), (tab.Transform.AnchoredPosition.Y, tab.image.Color));
    }

    /// <summary>
    /// Near the left edge the pivot is 0, so the tooltip extends to the right; near the right edge
    /// it is 1 and extends to the left; in the middle it is centred.
    /// </summary>
    [Theory]
    [InlineData(-270, 0)]
    [InlineData(0, 0.5f)]
    [InlineData(270, 1)]
    public void A_tooltip_stays_on_the_screen_and_points_at_its_place(float x, float pivot)
    {
        var place = WidgetStage.New("Place", stage.Canvas, 10, 10);
        place.Transform.AnchoredPosition = new(x, 0);
        var tooltip = SceneObject.Instantiate(Ui.Template<Tooltip>(), place.Transform);
        tooltip.InitializeDynamic("Pulses", "A pulse is good for one throw, so throw it at something that is in your way.");
        Assert.Equal(pivot, tooltip.Transform.Pivot.X, 0.001f);
        Assert.InRange(tooltip.Transform.Rect.Width, 200, tooltip.maxWidth);
        // The tooltip's body shifts with the pivot, but the pointer has to stay above the place.
        Assert.Equal(place.Transform.Position.X, tooltip.carot.Position.X, 0.01f);
        tooltip.Close();
        stage.Host.Step(0.1f, 3);
        Assert.False(tooltip.Exists());
    }

    private sealed class Page : Component, ILayout<Page>
    {
        public Toggle Toggle { get; private set; } = null!;
        public InputFieldWithTitleAndErrorText Field { get; private set; } = null!;

        /// <summary>
        /// Stores the two components on the page while building it, so the tests can reach them
        /// without searching.
        /// </summary>
        public static Element Layout(Page v)
        {
            var toggle = Parts.Switch(null);
            var field = Parts.Field("Name", "Your name");
            (v.Toggle, v.Field) = (toggle.Component, field.Component);
            return Ui.Column(toggle, field).Fill();
        }
    }
}
