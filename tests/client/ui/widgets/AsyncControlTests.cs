/*
 * Checks buttons and toggle groups whose handlers take time: what they ignore while busy, the
 * order in which handlers run, and that a failure leaves them usable. Tests add controls to a
 * WidgetStage and give them Work as a handler, which writes to the shared log when it starts and
 * then takes a second. The log therefore tells which handlers have started, and stepping the host
 * decides how many have finished.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class AsyncControlTests : IDisposable
{
    private readonly WidgetStage stage = new();
    private readonly List<string> log = [];

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// One after the other, a starts at once and b after a second; together, both start at once.
    /// The second click adds nothing, not even "click" from the plain listener.
    /// </summary>
    [Theory]
    [InlineData(false, "click a", "click a b")]
    [InlineData(true, "click a b", "click a b")]
    public void A_button_ignores_clicks_until_its_handlers_complete(bool together, string atOnce, string afterASecond)
    {
        var button = Add<AsyncButton>("Save");
        button.OnClick.AddListener(() => log.Add("click"));
        button.ExecuteAsyncMethodsConcurrently = together;
        button.OnClickAsync.AddRange([() => Work("a"), () => Work("b")]);

        stage.Host.Click("Save");
        stage.Host.Click("Save");
        Assert.Equal(atOnce, string.Join(' ', log));
        stage.Host.Step(0.5f, 3);
        Assert.Equal(afterASecond, string.Join(' ', log));
        // By now 3 s have passed, enough for two handlers of 1 s in a row, so the next click
        // counts. In the first case the log ends as "click a b click a".
        stage.Host.Step(0.5f, 3);
        stage.Host.Click("Save");
        Assert.Equal($"click a b {atOnce}", string.Join(' ', log));
    }

    [Fact]
    public void A_failure_ends_the_work_is_logged_and_leaves_the_button_usable()
    {
        var button = Add<MultiImageAsyncButton>("Save");
        // The first handler fails, so the second must not run and the log stays empty. The second
        // round of the loop shows that the button still takes clicks, which gives two logged
        // errors.
        button.OnClickAsync.AddRange([() => FrameTask.FromException(new IOException("No.")), () => Work("never")]);
        for (var i = 0; i < 2; i++)
        {
            stage.Host.Click("Save");
            stage.Host.Step();
        }

        Assert.Equal((0, 2), (log.Count, stage.Errors.Count(text => text.Contains("No."))));
    }

    [Fact]
    public void A_group_keeps_one_toggle_on_and_works_in_order()
    {
        var group = stage.Add<AsyncToggleGroup>(it => it.canvasGroup = it.SceneObject.AddComponent<CanvasGroup>());
        var (a, b) = (AddToggle("A", group), AddToggle("B", group));
        stage.Host.Step();
        // Neither toggle was set, so the group itself has turned on the first.
        Assert.True(a.isOn && !b.isOn);
        stage.Host.Step(1, 3);
        log.Clear();

        // Touches are blocked while the handlers run. The toggle going off is told first, and each
        // handler takes a second, so 3 s cover both.
        stage.Host.Click("B");
        Assert.False(group.CanvasGroup.BlocksRaycasts);
        stage.Host.Step(0.5f, 6);
        Assert.Equal(["A False", "B True"], log);
        Assert.True(group.CanvasGroup.BlocksRaycasts);

        // A click on the toggle that is on does not turn it off, as the group does not allow
        // switching off.
        stage.Host.Click("B");
        Assert.True(b.isOn);

        log.Clear();
        stage.Host.Run(a.SetIsOnWithoutNotify(true));
        Assert.True(a.isOn && !b.isOn && log.Count == 0);
        // Turning all off from code works despite that rule and leaves allowSwitchOff as it was.
        stage.Host.Run(group.SetAllTogglesOff(sendCallback: true));
        Assert.False(group.AnyTogglesOn() || group.allowSwitchOff);
    }

    [Fact]
    public void A_group_can_be_touched_again_after_a_failure()
    {
        var group = stage.Add<AsyncToggleGroup>(it => it.canvasGroup = it.SceneObject.AddComponent<CanvasGroup>());
        var (_, b) = (AddToggle("A", group), AddToggle("B", group));
        stage.Host.Step(1, 4);
        // Placed before the logging handler, so the failure comes first while the group is
        // blocking touches.
        b.OnValueChangedAsync.Insert(0, _ => FrameTask.FromException(new IOException("No.")));
        stage.Host.Click("B");
        stage.Host.Step(1, 4);
        Assert.True(group.CanvasGroup.BlocksRaycasts);

        var stranger = AddToggle("Stranger", null);
        // The refused call must not leave the group blocked either.
        Assert.StartsWith(
            "Toggle Stranger is not part of ToggleGroup AsyncToggleGroup",
            Assert.Throws<ArgumentException>(() => stage.Host.Run(group.NotifyToggleOn(stranger, true))).Message);
        Assert.True(group.CanvasGroup.BlocksRaycasts);
    }

    [Fact]
    public void A_group_with_two_toggles_on_keeps_the_first_even_when_that_was_enabled_again()
    {
        var group = stage.Add<AsyncToggleGroup>(it => it.canvasGroup = it.SceneObject.AddComponent<CanvasGroup>());
        var (a, b) = (AddToggle("A", group), AddToggle("B", group));
        stage.Host.Step(1, 4);
        // Enables A after B, so that the order of enabling would favour B.
        a.Enabled = false;
        a.Enabled = true;
        // While the group is inactive, B can be turned on without A going off. The group finds
        // both on when it wakes and has to choose.
        group.SceneObject.SetActive(false);
        b.isOn = true;
        group.SceneObject.SetActive(true);
        stage.Host.Step(1, 4);
        Assert.Equal((true, false), (a.isOn, b.isOn));
    }

    private AsyncToggle AddToggle(string name, AsyncToggleGroup? group)
    {
        var toggle = Add<AsyncToggle>(name, group?.SceneObject, it => it.toggleGroup = group);
        toggle.OnValueChangedAsync.Add(on => Work($"{name} {on}"));
        return toggle;
    }

    private T Add<T>(string name, SceneObject? parent = null, Action<T>? set = null) where T : Selectable, new()
    {
        var control = stage.Add<T>(it =>
        {
            it.SceneObject.AddComponent<Shape>();
            set?.Invoke(it);
        }, name, parent);
        // Spaces siblings 120 apart, so the first lies at 0 and the second at 120, and a click on
        // one does not meet another.
        control.Transform.AnchoredPosition = new(0, 120 * control.SceneObject.Transform.SiblingIndex);
        return control;
    }

    private async FrameTask Work(string name)
    {
        log.Add(name);
        await FrameTask.Delay(1000);
    }
}
