using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>
/// The pieces that every screen is made of. A button whose press starts a task is busy until that has ended: it takes no second press and
/// shows a turning ring.
/// </summary>
public static partial class Parts
{
    private const float MainHeight = 104;
    private const float ButtonHeight = 76;
    private const float SmallHeight = 60;

    /// <summary>The one thing to do next. One on a screen, at its bottom.</summary>
    /// <param name="icon">One of art/icons.</param>
    public static Element<Button> MainButton(string text, Action? onClick, string? icon = null) =>
        Ui.Button(onClick, ButtonContent(text, Look.Main, MainHeight, icon)).Dress(Look.Main, MainHeight).Heard();

    /// <inheritdoc cref="MainButton(string, Action?, string?)"/>
    public static Element<AsyncButton> MainButton(string text, Func<FrameTask> work, string? icon = null) =>
        BusyButton(work, ButtonContent(text, Look.Main, MainHeight, icon)).Dress(Look.Main, MainHeight);

    /// <param name="look">A pressable style of <see cref="Look"/>; <see cref="Look.Quiet"/> when null.</param>
    /// <param name="icon">One of art/icons.</param>
    public static Element<Button> Button(string text, Action? onClick, ShapeStyle? look = null, string? icon = null) =>
        Ui.Button(onClick, ButtonContent(text, look ??= Look.Quiet, ButtonHeight, icon)).Dress(look, ButtonHeight).Heard();

    /// <inheritdoc cref="Button(string, Action?, ShapeStyle?, string?)"/>
    public static Element<AsyncButton> Button(string text, Func<FrameTask> work, ShapeStyle? look = null, string? icon = null) =>
        BusyButton(work, ButtonContent(text, look ??= Look.Quiet, ButtonHeight, icon)).Dress(look, ButtonHeight);

    /// <summary>For rows with something to claim or to buy.</summary>
    public static Element<AsyncButton> SmallButton(string text, Func<FrameTask> work, ShapeStyle? look = null, string? icon = null) =>
        BusyButton(work, ButtonContent(text, look ??= Look.Main, SmallHeight, icon)).Dress(look, SmallHeight);

    /// <summary>Cancel, later, not now: text alone.</summary>
    public static Element<Button> TextButton(string text, Action? onClick) => Ui.Button(onClick, Ui.Text(text, Look.Label)).Padding(20, 0).Size(0, 72).Heard();

    /// <summary>It has no text to be found by, so it is named after its icon.</summary>
    /// <param name="badge">Stands at its upper right corner.</param>
    public static Element<Button> IconButton(string icon, Action? onClick, ShapeStyle? look = null, Element<Badge>? badge = null)
    {
        look ??= Look.Quiet;
        var picture = Icon(icon, look.Ink(), 32).Place(Align.Center);
        var content = badge == null ? Ui.Layer(picture) : Ui.Layer(picture, badge.Place(Align.TopRight, 9, 10));
        return Ui.Button(onClick, content).Name(icon).Back(look).Size(72, 72).Heard();
    }

    /// <summary>Empty until it is told what to show.</summary>
    /// <param name="behind">The colour that it stands on.</param>
    public static Element<Badge> Badge(Color? behind = null) => Ui.Make<Badge>().Set(badge => badge.SetBehind(behind ?? Palette.Paper));

    /// <summary>Lets a badge show what a path of the data store says. The button stays when the badge is empty.</summary>
    public static E Counts<E>(this E button, Element<Badge> badge, string path) where E : Element =>
        button.With<E, BadgeVB>(binding => (binding.badge, binding.path) = (badge.Component, path));

    /// <summary>A drawing of art/icons in one colour.</summary>
    public static Element<Image> Icon(string name, Color color, float size = 24) =>
        Ui.Image($"art/icons/{name}").Set(image => image.Color = color).Size(size, size);

    /// <summary>Lets a button tick. Those of this class do.</summary>
    public static E Heard<E>(this E button) where E : Element =>
        button.With<E, PlaySFXOnClick>(sound => sound.SFX = Assets.Get<SoundEvent>("sound/events/Tap"));

    /// <summary>Lets the back key press a button.</summary>
    public static E OnBackKey<E>(this E button) where E : Element => button.With<E, TriggerButtonOnAndroidBackButtonPressed>(_ => { });

    private static Element<AsyncButton> BusyButton(Func<FrameTask> work, Element[] content) => Ui.Row(content).AlignTo(Align.Center).To<AsyncButton>()
        .Set(button => button.OnClickAsync.Add(() => work()))
        .With<Element<AsyncButton>, BusyMark>(mark => mark.Icon = content.Length > 1 ? content[0].Object : null)
        .Heard();

    private static E Dress<E>(this E button, ShapeStyle look, float height) where E : Element =>
        button.Back(look).Gap(height > ButtonHeight ? 14 : 10).Padding(20, 0).Size(0, height);

    /// <summary>Text and icon grow with the button.</summary>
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
