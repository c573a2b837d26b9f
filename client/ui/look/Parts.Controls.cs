/*
 * Builds input controls by composing Ui primitives with styles from Palette and Look, then
 * attaching behaviour components and handing them the parts just made. The two public tab methods
 * differ only in styles and share one private builder, which leaves selection to SegmentedTabs.
 * Tabs, switches, checkboxes and sliders report changes through an optional callback; text fields
 * give the caller their component instead.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Input controls: tabs, switches, sliders and text fields.</summary>
public static partial class Parts
{
    /// <summary>
    /// Half the height, 28, serves as the track's corner radius and as the inset of both knob
    /// anchors, so the knob travels about 100 - 2 * 28 = 44 units.
    /// </summary>
    private const float SwitchWidth = 100;
    private const float SwitchHeight = 56;

    /// <summary>Two or three segmented tabs, with the first one selected.</summary>
    /// <param name="onChosen">Called with the index of the selected tab.</param>
    public static Element<SegmentedTabs> Tabs(Action<int>? onChosen, params (string Icon, string Text)[] pieces) =>
        Tabs(onChosen, pieces, Look.TabWell, Palette.InkSoft, Look.ChosenTab);

    /// <inheritdoc cref="Tabs(Action{int}?, ValueTuple{string, string}[])"/>
    public static Element<SegmentedTabs> TabsOnNight(Action<int>? onChosen, params (string Icon, string Text)[] pieces) =>
        Tabs(onChosen, pieces, Look.TabWellOnNight, Palette.Mist, Look.ChosenTabOnNight);

    public static Element<Toggle> Switch(Action<bool>? onChange)
    {
        // These two tiny layers draw nothing; they only mark the knob's end positions, which
        // ToggleSwitch receives as offAnchor and onAnchor.
        var off = Ui.Layer().Size(1, 1).Place(Align.Left, SwitchHeight / 2);
        var on = Ui.Layer().Size(1, 1).Place(Align.Right, -SwitchHeight / 2);
        var (check, cross) = (Icon("check", Palette.Teal).Place(Align.Center), Icon("close", Palette.OffText).Place(Align.Center));
        // Radius 23 is half of 46, which makes the knob a circle with (56 - 46) / 2 = 5 units of
        // track above and below it.
        var knob = Ui.Layer(check, cross).Back(new(Color.White, 23)).Size(46, 46).Place(Align.Center);
        // Covers the grey track in teal. It is the track's first child, so the knob is drawn over
        // it, and its CanvasGroup goes to ToggleSwitch along with the knob.
        var filled = Ui.Shape(new(Palette.Teal, SwitchHeight / 2)).Fill().With(out CanvasGroup onGroup);
        var track = Ui.Layer(filled, off, on, knob).Back(new(Palette.SwitchedOff, SwitchHeight / 2)).Size(SwitchWidth, SwitchHeight).Place(Align.Center);
        track.Transform.SizeDelta = new(SwitchWidth, SwitchHeight); // the knob's anchor positions are read before the first layout pass
        var toggle = Ui.Layer(track).Back(new(Color.Clear)).Size(SwitchWidth, 72).To<Toggle>();
        (toggle.Component.OnMark, toggle.Component.OffMark) = (check.Object, cross.Object);
        // The toggle's own background is transparent, so the visible track is its target graphic.
        toggle.Component.TargetGraphic = track.Object.GetComponent<Shape>();
        if (onChange != null)
            toggle.Component.OnValueChanged.Bind(onChange);
        return toggle.With<Element<Toggle>, ToggleSwitch>(motion =>
        {
            (motion.toggle, motion.slider, motion.onGroup) = (toggle.Component, knob.Transform, onGroup);
            (motion.offAnchor, motion.onAnchor) = (off.Transform, on.Transform);
        }).With<Element<Toggle>, PlaySFXOnToggle>(SetToggleSound);
    }

    /// <summary>A checkbox with its text. The whole row is clickable.</summary>
    public static Element<Toggle> Checkbox(string text, Action<bool>? onChange)
    {
        var ticked = Ui.Layer(Icon("check", Palette.Card, 26).Place(Align.Center)).Back(new(Palette.Teal, 10));
        var open = Ui.Layer().Back(Look.Field with { Radius = 10, Focused = null });
        // The first row is the ticked face and the second the open one. Each holds its own copy of
        // the text, because a toggle takes two complete contents.
        return Ui.Toggle(onChange, Row(ticked), Row(open)).Size(0, 72);

        Element Row(Element box) => Ui.Row(box.Size(40, 40), Ui.Text(text, Look.Label).Flex()).AlignTo(Align.Left).Gap(16);
    }

    public static Element<Slider> Slider(Action<float>? onChange, float min, float max)
    {
        var slider = Ui.Slider(onChange, min, max);
        Restyle("Way/Track", new(Palette.SandEdge, 6));
        Restyle("Way/Track/Fill", new(Palette.Teal, 6));
        Restyle("Way/Knob", new(Color.White, 24, Palette.Teal, 4));
        return slider;

        // Paths must match the child names in the hierarchy that Ui.Slider builds; the ! operators
        // silence the compiler but check nothing at run time.
        void Restyle(string part, ShapeStyle style) => slider.Transform.Find(part)!.GetComponent<Shape>()!.Style = style;
    }

    /// <summary>A text field with a title. <see cref="InputFieldWithTitleAndErrorText.SetError"/> shows a validation error below it.</summary>
    public static Element<InputFieldWithTitleAndErrorText> Field(string title, string placeholder, InputContent content = InputContent.Standard) =>
        Ui.Make<InputFieldWithTitleAndErrorText>().Set(field =>
            (field.FieldTitle, field.FieldPlaceholderText, field.RichTextInputType) = (title, placeholder, content));

    /// <summary>A password field with a show/hide button and a strength label.</summary>
    public static Element PasswordField(string title, string placeholder, out InputFieldWithTitleAndErrorText field)
    {
        var made = Field(title, placeholder, InputContent.Password).As(out field);
        var input = field.RichTextInputFieldElement!;
        // moves the warning icon left of the eye button
        field.ErrorBorder.SceneObject.GetComponentInChildren<Image>(includeInactive: true)!.Transform.AnchoredPosition = new(-66, 0);
        // Keeps typed text clear of the 72-wide eye button, with 100 - 72 = 28 units to spare.
        field.SetRightPadding(100);
        // Declared before the button because its click handler captures this variable. The handler
        // reads it only on a click, after the With callback below has assigned it.
        InputFieldPasswordToggle? eye = null;
        var icon = Icon("eye-off", Palette.InkSoft, 32).Place(Align.Center);
        var button = Ui.Button(() => eye!.Toggle(), Ui.Layer(icon)).Size(72, 72).Place(Align.TopRight, 0, -InputFieldWithTitleAndErrorText.TitleHeight)
            .With<Element<Button>, InputFieldPasswordToggle>(toggle =>
            {
                // The field starts as a password field with the eye-off icon, so the next content
                // type is Standard and the icon's current sprite doubles as the hide sprite.
                eye = toggle;
                (toggle.passwordInputField, toggle.toggleImage, toggle.nextContentType) = (input, icon.Component, InputContent.Standard);
                (toggle.hidePasswordSprite, toggle.showPasswordSprite) = (icon.Component.Sprite, Assets.Get<Sprite>("art/icons/eye"));
            });
        var strength = Ui.Text("", Look.Small with { Weight = FontWeight.Bold }).With<Element<Label>, PasswordStrengthTextDisplay>(line =>
        {
            line.PasswordInputElement = input;
            (line.VeryHighComplexityColor, line.HighComplexityColor) = (Palette.TealDeep, Palette.TealDeep);
            (line.MediumComplexityColor, line.LowComplexityColor) = (Palette.InkSoft, Palette.Berry);
        });
        // The label can be handed over only now: inside the With callback above, strength is not
        // yet assigned.
        var display = strength.Object.GetComponent<PasswordStrengthTextDisplay>()!;
        display.PasswordStrengthTextElement = strength.Component;
        // The new text is ignored here because the display already holds the input element.
        input.OnValueChanged.Bind(_ => display.UpdateTextDisplay());
        return Ui.Layer(made, button, strength.Place(Align.BottomRight)); // the strength shares its line with the error text, which is at the left
    }

    private static void SetToggleSound(PlaySFXOnToggle sound) => sound.SFX = Sound("Toggle");

    private static Element<SegmentedTabs> Tabs(Action<int>? onChosen, (string Icon, string Text)[] pieces, ShapeStyle well, Color ink, ShapeStyle chosen)
    {
        // Each piece is built twice, in the chosen style and in the plain one. The toggles get no
        // callback here, since Build binds it. ToArray is needed because the toggles are
        // enumerated twice below; a lazy query would create a second set that is not in the row.
        var toggles = pieces.Select(piece => Ui.Toggle(null, Piece(piece, chosen.Ink()).Back(chosen), Piece(piece, ink)).Flex()
            .With<Element<Toggle>, PlaySFXOnToggle>(SetToggleSound)).ToArray();
        // Needs at least one piece, as Build selects the first. It does so without notifying, so
        // onChosen is not called during construction. Array order gives the index passed to
        // onChosen.
        return Ui.Row(toggles).Back(well).Padding(4, 4).Gap(4).Size(0, 72).To<SegmentedTabs>()
            .Set(tabs => tabs.Build([.. toggles.Select(toggle => toggle.Component)], onChosen));

        static Element Piece((string Icon, string Text) piece, Color color) =>
            Ui.Row(Icon(piece.Icon, color), Ui.Text(piece.Text, Look.Label.On(color))).AlignTo(Align.Center).Gap(10);
    }
}
