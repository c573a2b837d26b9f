using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>The building blocks of every screen. A button that starts a task ignores presses and shows a spinner until the task ends.</summary>
public static partial class Parts
{
    private const float MainHeight = 104;
    private const float ButtonHeight = 76;
    private const float SmallHeight = 60;

    /// <summary>The primary button. A screen has at most one, at its bottom.</summary>
    /// <param name="icon">The name of an icon in art/icons.</param>
    public static Element<Button> MainButton(string text, Action? onClick, string? icon = null) =>
        Ui.Button(onClick, ButtonContent(text, Look.Main, MainHeight, icon)).ApplyButtonStyle(Look.Main, MainHeight).Heard();

    /// <inheritdoc cref="MainButton(string, Action?, string?)"/>
    public static Element<AsyncButton> MainButton(string text, Func<FrameTask> work, string? icon = null) =>
        BusyButton(work, ButtonContent(text, Look.Main, MainHeight, icon)).ApplyButtonStyle(Look.Main, MainHeight);

    /// <param name="look">A pressable style of <see cref="Look"/>; <see cref="Look.Quiet"/> when null.</param>
    /// <param name="icon">The name of an icon in art/icons.</param>
    public static Element<Button> Button(string text, Action? onClick, ShapeStyle? look = null, string? icon = null) =>
        Ui.Button(onClick, ButtonContent(text, look ??= Look.Quiet, ButtonHeight, icon)).ApplyButtonStyle(look, ButtonHeight).Heard();

    /// <inheritdoc cref="Button(string, Action?, ShapeStyle?, string?)"/>
    public static Element<AsyncButton> Button(string text, Func<FrameTask> work, ShapeStyle? look = null, string? icon = null) =>
        BusyButton(work, ButtonContent(text, look ??= Look.Quiet, ButtonHeight, icon)).ApplyButtonStyle(look, ButtonHeight);

    /// <summary>A low button for list rows, such as "Claim" or "Buy".</summary>
    public static Element<AsyncButton> SmallButton(string text, Func<FrameTask> work, ShapeStyle? look = null, string? icon = null) =>
        BusyButton(work, ButtonContent(text, look ??= Look.Main, SmallHeight, icon)).ApplyButtonStyle(look, SmallHeight);

    /// <summary>A button without a background, for secondary choices such as "Cancel".</summary>
    public static Element<Button> TextButton(string text, Action? onClick) => Ui.Button(onClick, Ui.Text(text, Look.Label)).Padding(20, 0).Size(0, 72).Heard();

    /// <summary>A square button without text. Its object is named after the icon, so that it can be found by name.</summary>
    /// <param name="badge">Placed at the button's upper right corner.</param>
    public static Element<Button> IconButton(string icon, Action? onClick, ShapeStyle? look = null, Element<Badge>? badge = null)
    {
        look ??= Look.Quiet;
        var picture = Icon(icon, look.Ink(), 32).Place(Align.Center);
        var content = badge == null ? Ui.Layer(picture) : Ui.Layer(picture, badge.Place(Align.TopRight, 9, 10));
        return Ui.Button(onClick, content).Name(icon).Back(look).Size(72, 72).Heard();
    }

    /// <summary>A badge, hidden until it is given a count or a text.</summary>
    /// <param name="behind">The background colour, used for the badge's border.</param>
    public static Element<Badge> Badge(Color? behind = null) => Ui.Make<Badge>().Set(badge => badge.SetBehind(behind ?? Palette.Paper));

    /// <summary>Binds a button's badge to a data store path. The binding goes on the button, because an empty badge is inactive.</summary>
    public static E Counts<E>(this E button, Element<Badge> badge, string path) where E : Element =>
        button.With<E, BadgeVB>(binding => (binding.badge, binding.path) = (badge.Component, path));

    /// <summary>An icon from art/icons, tinted with the colour.</summary>
    public static Element<Image> Icon(string name, Color color, float size = 24) =>
        Ui.Image($"art/icons/{name}").Set(image => image.Color = color).Size(size, size);

    /// <summary>Plays the tap sound when the button is clicked. The buttons made by this class already do.</summary>
    public static E Heard<E>(this E button) where E : Element =>
        button.With<E, PlaySFXOnClick>(sound => sound.SFX = Sound("Tap"));

    /// <summary>Lets the back key press a button.</summary>
    public static E OnBackKey<E>(this E button) where E : Element => button.With<E, TriggerButtonOnAndroidBackButtonPressed>(_ => { });

    private static Element<AsyncButton> BusyButton(Func<FrameTask> work, Element[] content) => Ui.Row(content).AlignTo(Align.Center).To<AsyncButton>()
        .Set(button => button.OnClickAsync.Add(() => work()))
        .With<Element<AsyncButton>, BusyMark>(mark => mark.Icon = content.Length > 1 ? content[0].Object : null)
        .Heard();

    private static E ApplyButtonStyle<E>(this E button, ShapeStyle look, float height) where E : Element =>
        button.Back(look).Gap(height > ButtonHeight ? 14 : 10).Padding(20, 0).Size(0, height);

    /// <summary>The label and the optional icon of a button, sized for its height.</summary>
    private static Element[] ButtonContent(string text, ShapeStyle look, float height, string? icon)
    {
        var (textSize, iconSize) = height switch
        {
            MainHeight => (40, 48),
            ButtonHeight => (Look.Strong.Size, 28),
            _ => (21, 26),
        };
        var label = Ui.Text(text, Look.Strong.On(look.Ink()) with { Size = textSize });
        return icon == null ? [label] : [Icon(icon, look.Ink(), iconSize), label];
    }
}
