/*
 * Drives a TextInput as a player would, through typed text, keys and the pointer, and checks its
 * text, events, focus, clipboard and look. The constructor adds the EventSystem that the focus
 * tests read through EventSystem.Current. Show puts up one field named Name and writes each change
 * and each end of editing to story, in the order they happen. TestHost finds controls by name or
 * by the text they show, and the last test compares whole pictures.
 */
using System.Numerics;

namespace Trailvex.Engine.Tests;

public sealed class TextInputTests : IDisposable
{
    private static readonly Color ink = Color.Parse("#12292D");
    private static readonly TextStyle text = new(21, ink, FontWeight.SemiBold);

    private readonly TestHost host = new();
    private readonly List<string> story = [];

    public TextInputTests() => new SceneObject("Input").AddComponent<EventSystem>();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The content type is set after the field is built. Changes go to story as they are, and ends
    /// with "end " in front.
    /// </summary>
    private TextInput Show(InputContent content = InputContent.Standard)
    {
        Ui.Column(Ui.Input(value => story.Add(value), "Your name", text).As(out var field).Name("Name").Size(300, 72)).Name("Form").Fill();
        field.Content = content;
        field.OnEndEdit.Bind(value => story.Add($"end {value}"));
        return field;
    }

    [Fact]
    public void What_is_typed_replaces_the_placeholder_and_enter_ends_it()
    {
        var field = Show();
        Assert.Equal("Your name", host.Texts());
        host.Type("Your name", "Zoë <b>");
        Assert.Equal("Zoë <b>", host.Texts());
        Assert.True(field.IsFocused);
        host.Key(KeyCode.Enter);
        Assert.False(field.IsFocused);
        Assert.Equal(["Zoë <b>", "end Zoë <b>"], story);
    }

    [Fact]
    public void Setting_the_text_raises_the_event_and_a_listener_may_correct_typed_text()
    {
        var field = Show();
        // The correction raises the event again from inside the event. It stops there because the
        // second round sets the text it already has, which raises nothing.
        field.OnValueChanged.Bind(value => field.Text = value.ToUpperInvariant());
        field.Text = "K7";
        field.Text = "K7";
        field.SetTextWithoutNotify("K7M");
        host.Type("Name", "2p");
        Assert.Equal("K7M2P", field.Text);
        // K7 is there once though it was set twice, and K7M is missing because it was set without
        // notice. The typed text comes first as K7M2p and then corrected.
        Assert.Equal(["K7", "K7M2p", "K7M2P"], story);
    }

    [Fact]
    public void Keys_select_copy_cut_and_paste()
    {
        var field = Show();
        host.Type("Name", "run wren");
        // Selects the last word, so the cut leaves "run " and puts "wren" on the clipboard.
        // Pasting at the start then gives "wrenrun ".
        host.Key(KeyCode.Left, KeyModifiers.Command | KeyModifiers.Shift);
        host.Key(KeyCode.X, KeyModifiers.Command);
        host.Key(KeyCode.Home);
        host.Key(KeyCode.V, KeyModifiers.Command);
        Assert.Equal("wrenrun ", field.Text);
        host.Key(KeyCode.A, KeyModifiers.Command);
        host.Key(KeyCode.Delete);
        host.Key(KeyCode.V, KeyModifiers.Command | KeyModifiers.Alt); // AltGr: types a character on some keyboards, so it is no shortcut
        Assert.Equal(("", "wren"), (field.Text, Device.Phone.Clipboard));
    }

    [Fact]
    public void A_password_is_neither_shown_nor_copied()
    {
        var field = Show(InputContent.Password);
        // A known value, so that a copy or cut that went through would show.
        Device.Phone.Clipboard = "before";
        host.Type("Name", "secret");
        Assert.Equal("••••••", host.Texts());
        host.Key(KeyCode.A, KeyModifiers.Command);
        host.Key(KeyCode.C, KeyModifiers.Command);
        host.Key(KeyCode.X, KeyModifiers.Command);
        Assert.Equal(("before", "secret"), (Device.Phone.Clipboard, field.Text));
        // The text itself was kept all along; only its display was masked.
        field.Content = InputContent.Standard;
        Assert.Equal("secret", host.Texts());
    }

    [Fact]
    public void The_pointer_places_the_caret_and_selects()
    {
        var field = Show();
        field.Text = "wwwwwwwwww";
        // The label must be laid out before its place in pixels can be measured.
        host.Step();
        var start = InputEvent.PixelsOf(field.TextLabel.Transform);
        var end = new Vector2(start.XMin + field.TextLabel.PreferredWidth, start.Center.Y);
        host.Send(
            InputEvent.PointerDown(new(start.XMin + 1, start.Center.Y)),
            InputEvent.PointerUp(new(start.XMin + 1, start.Center.Y)),
            InputEvent.TextTyped("a"));
        Assert.Equal("awwwwwwwwww", field.Text);
        // The end was measured before "a" made the text wider. Going 40 further still passes the
        // last letter, so the whole text is selected and "b" replaces it.
        host.Send(InputEvent.PointerDown(new(start.XMin + 1, start.Center.Y)), InputEvent.PointerMove(end + new Vector2(40, 0)), InputEvent.TextTyped("b"));
        Assert.Equal("b", field.Text);
    }

    [Fact]
    public void A_text_that_was_there_before_the_layout_stands_in_the_middle()
    {
        var code = Stage.Show(() =>
        {
            var input = Ui.Input(null, "Code", text with { Align = Align.Center }).Size(300, 72);
            // Set while the element is still being built, before any layout has given the label a
            // width.
            input.Component.Text = "K7M2";
            return Ui.Layer(input.Place(Align.Center)).Fill();
        }).Object.GetComponentInChildren<TextInput>()!;
        host.Step();
        var label = code.TextLabel.Transform;
        // The field stands in the middle of a screen 540 wide, so the centre of its label must be
        // at 270.
        Assert.Equal(270, label.ToWorld(label.Rect.Center).X, 0.01f);
        Assert.InRange(label.Rect.Width, 200, 300);
    }

    [Fact]
    public void Leaving_a_field_ends_it_and_a_hidden_one_lets_go()
    {
        var field = Show();
        host.Type("Name", "a");
        // A press outside the field ends the editing, so "b" has no field to go to and leaves no
        // entry in story.
        host.Send(InputEvent.PointerDown(new(500, 1100)), InputEvent.PointerUp(new(500, 1100)), InputEvent.TextTyped("b"));
        Assert.Equal(["a", "end a"], story);
        field.Focus();
        field.SceneObject.SetActive(false);
        // Hiding the field must clear the selection, or typing would go on into something that
        // cannot be seen.
        Assert.Null(EventSystem.Current!.Selected);
        field.SceneObject.SetActive(true);
        field.Focus();
        host.Send(InputEvent.TextTyped("c"));
        // Focusing again puts the caret after the text that was there.
        Assert.Equal("ac", field.Text);
    }

    [Fact]
    public void Controls_look_as_drawn_in_all_their_states()
    {
        var well = new ShapeStyle(Color.Parse("#FFFDF8"), 20, Color.Parse("#DCCBA6"), 3);
        // The right side is worked out from the old value, so the focused style has no focused
        // style within it.
        well = well with { Focused = well with { Border = Color.Parse("#0B7A6E"), BorderWidth = 4 } };
        var main = new ShapeStyle(Color.Parse("#FFC42E"), 20, Kerb: Color.Parse("#B97A08"), KerbHeight: 6);
        // For the same reason the focused button style has the ring but no Disabled style.
        main = main with { Disabled = new(Color.Parse("#D9D3C3"), 20), Focused = main with { Ring = ink } };
        // These two local functions read main and well when called, so both styles must be
        // complete before the column is built.
        Element<Button> Main(string name) =>
            Ui.Button(null, Ui.Text(name, new(38, ink, FontWeight.Bold, Align.Center, Slanted: true))).Back(main).Size(0, 88).Name(name);
        Element<TextInput> Field(string name) => Ui.Input(null, name, text).Back(well).Size(0, 72).Name(name);

        Ui.Column(
            Field("Empty"), Field("Long"), Field("Password").As(out var password), Field("Story").As(out var several).Size(0, 160),
            Ui.Slider(null, 0, 10).As(out var slider),
            Main("Rest"), Main("Disabled").As(out var disabled), Main("Focus").As(out var focus), Main("Pressed")
        ).Padding(20, 20).Gap(24).Back(new(Color.Parse("#FFF6E5"))).Fill();
        (password.Content, several.Content, slider.Value, disabled.Interactable) = (InputContent.Password, InputContent.MultiLine, 7, false);
        host.Type("Password", "secret");
        host.Type(
            "Story",
            "Through the valley and up the hill, over the bridge,\nalong the river, and back to the mill before the sun is up.\n\nEvery word of it, "
            + "to the last line.\nAnd one more.");
        // Typed last, so this field has the focus and the shortcut below selects its last word for
        // the first picture.
        host.Type("Long", "Zoë Ångström runs farther than this little field can show");
        host.Key(KeyCode.Left, KeyModifiers.Command | KeyModifiers.Shift);
        host.ExpectPicture("controls-typing");
        host.Click("Rest");
        host.Key(KeyCode.Tab);
        // Tab goes on from the clicked button and passes over the disabled one.
        Assert.Equal(focus.SceneObject, EventSystem.Current!.Selected);
        host.ExpectPicture("controls-keyboard");
        // A press without a release, so the last picture is taken while the pointer is still down.
        host.Send(InputEvent.PointerDown(new(270, 945)));
        host.Step();
        host.ExpectPicture("controls-pressed");
    }
}
