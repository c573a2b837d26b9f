namespace Trailvex.Client;

/// <summary>
/// The pieces that every screen is made of. A button whose press starts a task is busy until that has ended: it takes no second press and
/// shows a turning ring.
/// </summary>
public static partial class Parts
{
    private static readonly TextStyle mainText = Look.Hero with { Size = 40 };

    /// <summary>The one thing to do next. One on a screen, at its bottom.</summary>
    public static Element<Button> MainButton(string text, Action? onClick, string? icon = null) =>
        Ui.Button(onClick, ButtonContent(text, Look.Main, icon, mainText, 48)).Back(Look.Main).Gap(14).Size(0, 104).Heard();

    /// <inheritdoc cref="MainButton(string, Action?, string?)"/>
    public static Element<AsyncButton> MainButton(string text, Func<FrameTask> work, string? icon = null) =>
        BusyButton(work, ButtonContent(text, Look.Main, icon, mainText, 48)).Back(Look.Main).Gap(14).Size(0, 104);

    /// <param name="look">A pressable style of <see cref="Look"/>; <see cref="Look.Quiet"/> when there is none.</param>
    /// <param name="icon">One of art/icons.</param>
    public static Element<Button> Button(string text, Action? onClick, ShapeStyle? look = null, string? icon = null) =>
        Ui.Button(onClick, ButtonContent(text, look ?? Look.Quiet, icon, Look.Strong, 28)).Back(look ?? Look.Quiet).Gap(10).Padding(20, 0).Size(0, 76).Heard();

    /// <inheritdoc cref="Button(string, Action?, ShapeStyle?, string?)"/>
    public static Element<AsyncButton> Button(string text, Func<FrameTask> work, ShapeStyle? look = null, string? icon = null) =>
        BusyButton(work, ButtonContent(text, look ?? Look.Quiet, icon, Look.Strong, 28)).Back(look ?? Look.Quiet).Gap(10).Padding(20, 0).Size(0, 76);

    /// <summary>For rows with something to claim or to buy.</summary>
    public static Element<AsyncButton> SmallButton(string text, Func<FrameTask> work, ShapeStyle? look = null, string? icon = null) =>
        BusyButton(work, ButtonContent(text, look ?? Look.Main, icon, Look.Strong with { Size = 21 }, 26)).Back(look ?? Look.Main).Gap(8).Padding(18, 0).Size(0, 60);

    /// <summary>Cancel, later, not now: text alone.</summary>
    public static Element<Button> TextButton(string text, Action? onClick) => Ui.Button(onClick, Ui.Text(text, Look.Label)).Padding(20, 0).Size(0, 72).Heard();

    /// <param name="badge">Stands at its upper right corner.</param>
    public static Element<Button> IconButton(string icon, Action? onClick, ShapeStyle? look = null, Element<Badge>? badge = null)
    {
        var picture = Icon(icon, (look ?? Look.Quiet).Ink(), 32).Place(Align.Center);
        return Ui.Button(onClick, badge == null ? Ui.Layer(picture) : Ui.Layer(picture, badge.Place(Align.TopRight, 9, 10))).Back(look ?? Look.Quiet).Size(72, 72).Heard();
    }

    /// <summary>Empty until it is told what to show.</summary>
    /// <param name="behind">The colour that it stands on.</param>
    public static Element<Badge> Badge(Color? behind = null) => Ui.Make<Badge>().Set(badge => badge.SetBehind(behind ?? Palette.Paper));

    /// <summary>A drawing of art/icons in one colour.</summary>
    public static Element<Image> Icon(string name, Color color, float size = 24) => Ui.Image($"art/icons/{name}").Set(image => image.Color = color).Size(size, size);

    /// <summary>Lets a button tick. Those of this class do.</summary>
    public static E Heard<E>(this E button) where E : Element =>
        button.With<E, PlaySFXOnClick>(sound => sound.SFX = Assets.Get<SoundEvent>("sound/events/Tap"));

    private static Element<AsyncButton> BusyButton(Func<FrameTask> work, Element[] content) => Ui.Row(content).AlignTo(Align.Center).To<AsyncButton>()
        .Set(button => button.OnClickAsync.Add(() => work()))
        .With<Element<AsyncButton>, BusyMark>(mark => mark.Icon = content.Length > 1 ? content[0].Object : null).Heard();

    private static Element[] ButtonContent(string text, ShapeStyle look, string? icon, TextStyle style, float iconSize)
    {
        var label = Ui.Text(text, style.On(look.Ink()));
        return icon == null ? [label] : [Icon(icon, look.Ink(), iconSize), label];
    }
}
