namespace Trailvex.Client.UI;

/// <summary>A small disc on a button that shows a count, or "!" when there is something to collect.</summary>
public class Badge : Component, ILayout<Badge>
{
    private const float Height = 34;
    private const float SidePadding = 11;

    private Shape disc = null!;
    private LayoutElement size = null!;
    private Label text = null!;

    public static Element Layout(Badge v) => Ui.Row(
        Ui.Text("", Look.Small.On(Palette.Card) with { Weight = FontWeight.Bold }).As(out v.text)
    ).AlignTo(Align.Center).Padding(SidePadding, 0).Back(new(Palette.Berry, Height / 2, Palette.Paper, 3)).Size(0, Height).Inactive()
        .To<LayoutElement>().As(out v.size).To<Shape>().As(out v.disc);

    public void Show(int count) => Show(count switch { <= 0 => "", > 99 => "99+", _ => $"{count}" });

    /// <summary>Shows the text; an empty string hides the badge.</summary>
    public void Show(string sign)
    {
        text.Text = sign;
        size.PreferredWidth = Math.Max(Height, text.PreferredWidth + 2 * SidePadding);
        SceneObject.SetActive(sign.Length > 0);
    }

    internal void SetBehind(Color color) => disc.Style = disc.Style with { Border = color };
}
