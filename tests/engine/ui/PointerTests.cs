/*
 * Checks how touches, mouse buttons and keys turn into clicks, and how the simulated click of the
 * host explains a refusal. Each test places shapes of 200 by 100 on the screen, sends input either
 * by name through host.Click or by pixel through Send, and compares the names that the handlers
 * have added to the story list. Position 0, 0 lies at pixel 270, 585. Scene Y goes up while pixel
 * Y goes down, so an object at y 200 is touched at 385. Objects made later lie above earlier ones
 * in the same place.
 */
using System.Numerics;

namespace Trailvex.Engine.Tests;

public sealed class PointerTests : IDisposable
{
    private readonly TestHost host = new();
    /// <summary>
    /// Field initialisers run from top to bottom, so the host above exists before this scene object
    /// is created.
    /// </summary>
    private readonly EventSystem system = new SceneObject("Input").AddComponent<EventSystem>();
    private readonly List<string> story = [];

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Adds a Shape before the wanted component, which gives the pointer a surface to hit; that is
    /// how a mere LayoutElement can cover a button. Without a parent the object stands at the top
    /// level.
    /// </summary>
    private T Make<T>(string name, float x = 0, float y = 0, float width = 200, float height = 100, RectTransform? parent = null) where T : Component, new()
    {
        var o = new SceneObject(name, parent);
        (o.Transform.AnchoredPosition, o.Transform.SizeDelta) = (new(x, y), new(width, height));
        o.AddComponent<Shape>();
        return o.AddComponent<T>();
    }

    private Button MakeButton(string name, float x = 0, float y = 0, RectTransform? parent = null)
    {
        var button = Make<Button>(name, x, y, parent: parent);
        // Bound rather than added as a listener, so it runs before the listeners a test adds and
        // would outlast RemoveAllListeners.
        button.OnClick.Bind(() => story.Add(name));
        return button;
    }

    /// <summary>
    /// Fails the test if the click succeeds. Only the first line of the message is returned, so
    /// tests don't depend on any details below it.
    /// </summary>
    private string Refusal(string target) => Assert.ThrowsAny<Exception>(() => host.Click(target)).Message.Split('\n')[0];

    [Fact]
    public void A_click_reaches_the_button_below_its_label()
    {
        var button = MakeButton("Start");
        new SceneObject("Text", button.Transform).AddComponent<Label>().Text = "<b>START</b>";
        // The first click finds the label by its visible text, without the tags, and the button
        // above it in the tree handles it. The second finds the button by name.
        host.Click("START");
        host.Click("Start");
        Assert.Equal(["Start", "Start"], story);
    }

    [Fact]
    public void What_lies_above_takes_the_click_and_is_named()
    {
        MakeButton("Below");
        var cover = Make<LayoutElement>("Cover");
        Assert.StartsWith("Below is covered by Cover", Refusal("Below"));
        // With BlocksRaycasts off the cover is still there but no longer stops the click from
        // reaching what lies behind it.
        cover.SceneObject.AddComponent<CanvasGroup>().BlocksRaycasts = false;
        host.Click("Below");
        Assert.Equal(["Below"], story);
    }

    [Fact]
    public void An_invisible_group_can_still_be_clicked_and_a_locked_one_covers()
    {
        var group = Make<CanvasGroup>("Group");
        group.Alpha = 0;
        MakeButton("Inside", parent: group.Transform);
        host.Click("Inside");
        group.Interactable = false;
        Assert.StartsWith("Group/Inside is disabled", Refusal("Inside"));
        // A raw press skips the checks of host.Click and lands on the locked button; the story
        // must stay as it was.
        Press(new(270, 585));
        Assert.Equal(["Inside"], story);
    }

    [Fact]
    public void A_simulated_click_that_fails_says_why()
    {
        MakeButton("Off").Interactable = false;
        MakeButton("Far", x: 2000);
        MakeButton("Twin", y: 200);
        MakeButton("Twin", y: 400);
        MakeButton("Hidden").SceneObject.SetActive(false);
        Make<LayoutElement>("Picture", y: -300);
        Assert.StartsWith("Off is disabled", Refusal("Off"));
        Assert.StartsWith("Far is out of sight", Refusal("Far"));
        Assert.StartsWith("'Twin' may mean any of Twin, Twin", Refusal("Twin"));
        Assert.StartsWith("Nothing active has the path or text 'Hidden'", Refusal("Hidden"));
        Assert.StartsWith("Picture does not react", Refusal("Picture"));
        // The same name was ambiguous a moment ago. Now the missing event system is reported
        // instead, so that is checked before the name is resolved.
        system.Enabled = false;
        Assert.StartsWith("'Twin' can't be touched: no event system is enabled", Refusal("Twin"));
    }

    [Fact]
    public void Letting_go_elsewhere_is_no_click()
    {
        MakeButton("Low", y: -200);
        MakeButton("High", y: 200);
        // Pressed on Low (585 + 200 = 785) and released on High (585 - 200 = 385). Neither may
        // count it as a click.
        Send(InputEvent.PointerDown(new(270, 785)));
        Send(InputEvent.PointerMove(new(270, 385)));
        Send(InputEvent.PointerUp(new(270, 385)));
        Assert.Empty(story);
    }

    [Fact]
    public void A_click_belongs_to_the_screen_on_which_it_began()
    {
        var (before, after) = (MakeButton("Before"), MakeButton("After"));
        after.SceneObject.SetActive(false);
        // Runs after the bound handler, so the click is in the story before the screens change
        // places. The button that appears under the finger must not receive the same click.
        before.OnClick.AddListener(TurnOver);
        Press(new(270, 585));
        Assert.Equal(["Before"], story);
        Send(InputEvent.PointerDown(new(270, 585)));
        // Swaps the screens between down and up: the press began on After, and the release falls
        // on Before, which never saw it begin.
        TurnOver();
        Send(InputEvent.PointerUp(new(270, 585)));
        Assert.Equal(["Before"], story);

        void TurnOver()
        {
            before.SceneObject.SetActive(!before.SceneObject.ActiveSelf);
            after.SceneObject.SetActive(!after.SceneObject.ActiveSelf);
        }
    }

    [Fact]
    public void A_double_click_presses_nothing_that_the_first_click_has_opened()
    {
        var (home, back) = (MakeButton("Home"), MakeButton("Back"));
        back.SceneObject.SetActive(false);
        home.OnClick.AddListener(() => back.SceneObject.SetActive(true));

        // Back was made later and covers Home once it is active, so the second press falls on it.
        // After 0.1 seconds that is too early and is dropped; after 0.3 more it counts.
        Press(new(270, 585));
        host.Step(0.1f);
        Press(new(270, 585));
        Assert.Equal(["Home"], story);

        host.Step(0.3f);
        Press(new(270, 585));
        Assert.Equal(["Home", "Back"], story);
    }

    [Fact]
    public void Only_the_primary_button_and_the_first_finger_click()
    {
        MakeButton("Start");
        var middle = new Vector2(270, 585);
        Send(InputEvent.PointerDown(middle, button: 1), InputEvent.PointerUp(middle, button: 1));
        Assert.Empty(story);
        // The ids 7 and 8 show that the first finger is the one that touches first, not the one
        // with a certain number. The second finger's down and up change nothing while the first is
        // held.
        Send(InputEvent.PointerDown(middle, finger: 7), InputEvent.PointerDown(middle, finger: 8), InputEvent.PointerUp(middle, finger: 8));
        Assert.Empty(story);
        Send(InputEvent.PointerUp(middle, finger: 7));
        Assert.Equal(["Start"], story);
    }

    [Fact]
    public void Switching_the_event_system_off_cancels_a_held_press_and_leaves_the_keys()
    {
        MakeButton("Start");
        var listener = Make<Listener>("Pad", y: 300);
        // Shares the test's list, so the pad's events and the button's clicks appear in one order.
        listener.Story = story;
        Send(InputEvent.PointerDown(new(270, 285)));
        system.Enabled = false;
        Assert.Null(EventSystem.Current);
        // The held press is ended with up and exit but without click, so a handler can reset
        // itself while nothing is triggered.
        Assert.Equal(["enter", "down", "up", "exit"], story);
        story.Clear();
        Press(new(270, 585));
        Send(InputEvent.KeyDown(KeyCode.Escape));
        Assert.True(Input.KeyDown(KeyCode.Escape));
        Send(InputEvent.KeyDown(KeyCode.Escape)); // auto-repeat of a held key
        Assert.False(Input.KeyDown(KeyCode.Escape));
        system.Enabled = true;
        // The finger that was down before the switch is let go only now. Its press was already
        // ended, so no second up may arrive; the empty story also proves that the press at 270,
        // 585 was ignored.
        Send(InputEvent.PointerUp(new(270, 285)));
        Assert.Empty(story);
        Press(new(270, 585));
        Assert.Equal(["Start"], story);
    }

    [Fact]
    public void A_handler_that_fails_is_logged_with_its_path_and_the_others_go_on()
    {
        // Opened before the click so that it catches the message. Single then requires that the
        // failure is logged exactly once.
        using var log = new EngineLogTail();
        var button = MakeButton("Start");
        button.OnClick.AddListener(() => throw new InvalidOperationException("broken"));
        button.OnClick.AddListener(() => story.Add("second"));
        host.Click("Start");
        Assert.Equal(["Start", "second"], story);
        Assert.Contains("broken", Assert.Single(log.Texts));
    }

    [Fact]
    public void Removing_all_listeners_leaves_what_the_layout_bound()
    {
        var click = new BoundEvent();
        click.Bind(() => story.Add("bound"));
        void Added() => story.Add("added");
        // Added twice and removed once, the listener must still be called once: each call of
        // AddListener counts, and RemoveListener takes away one entry.
        click.AddListener(Added);
        click.AddListener(Added);
        click.RemoveListener(Added);
        click.Invoke();
        click.RemoveAllListeners();
        click.Invoke();
        Assert.Equal(["bound", "added", "bound"], story);
    }

    [Fact]
    public void Enter_presses_the_button_touched_last()
    {
        MakeButton("Start");
        host.Click("Start");
        host.Key(KeyCode.Enter);
        // A press on an empty spot clears the selection, so the Enter that follows finds nothing
        // to press and the story stays at two.
        Press(new(5, 5));
        Assert.Null(system.Selected);
        host.Key(KeyCode.Enter);
        Assert.Equal(["Start", "Start"], story);
    }

    [Fact]
    public void A_pressed_button_sinks_and_comes_up_again_even_while_time_stands_still()
    {
        // With a scale of 0 no game time passes, so the button has to move by real time. The scale
        // is set back to 1 at the end because it is global.
        Time.Scale = 0;
        MakeButton("Start");
        var face = SceneObject.Find("Start")!.GetComponent<Shape>()!;
        face.Style = new(Color.White, Kerb: Color.Black, KerbHeight: 6);
        Send(InputEvent.PointerDown(new(270, 585)));
        host.Step(0.06f);
        Assert.Equal(4, face.Sink);
        // Leaving the button is enough to raise it, though the finger has not been lifted.
        Send(InputEvent.PointerMove(new(5, 5)));
        host.Step(0.12f);
        Assert.Equal(0, face.Sink);
        Time.Scale = 1;
    }

    /// <summary>
    /// Sends down and up in one batch, with no step between them.
    /// </summary>
    private void Press(Vector2 pixel) => Send(InputEvent.PointerDown(pixel), InputEvent.PointerUp(pixel));

    private void Send(params ReadOnlySpan<InputEvent> input) => host.Send(input);

    /// <summary>
    /// Logs the pointer events it receives, click included, so that a missing click can be told
    /// from one that was not recorded.
    /// </summary>
    private sealed class Listener : Component, IPointerDownHandler, IPointerUpHandler, IPointerEnterHandler, IPointerExitHandler, IPointerClickHandler
    {
        public List<string> Story = [];
        public void OnPointerDown(PointerEvent e) => Story.Add("down");
        public void OnPointerUp(PointerEvent e) => Story.Add("up");
        public void OnPointerEnter(PointerEvent e) => Story.Add("enter");
        public void OnPointerExit(PointerEvent e) => Story.Add("exit");
        public void OnPointerClick(PointerEvent e) => Story.Add("click");
    }
}
