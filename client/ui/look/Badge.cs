namespace Trailvex.Client.UI;

/// <summary>How many things wait behind a button; "!" when there is something to collect.</summary>
public class Badge : Component, ILayout<Badge>
{
    private const float Height = 34;
    private const float Room = 11;

    private Shape disc = null!;
    private LayoutElement size = null!;
    private Label text = null!;

    public static Element Layout(Badge v) => Ui.Row(
        Ui.Text("", Look.Small.On(Palette.Card) with { Weight = FontWeight.Bold }).As(out v.text)
    ).AlignTo(Align.Center).Padding(Room, 0).Back(new(Palette.Berry, Height / 2, Palette.Paper, 3)).Size(0, Height).Inactive()
        .To<LayoutElement>().As(out v.size).To<Shape>().As(out v.disc);

    public void Show(int count) => Show(count switch { <= 0 => "", > 99 => "99+", _ => $"{count}" });

    /// <summary>Nothing to say hides it.</summary>
    public void Show(string sign)
    {
        text.Text = sign;
        size.PreferredWidth = Math.Max(Height, text.PreferredWidth + 2 * Room);
        SceneObject.SetActive(sign.Length > 0);
    }

    internal void SetBehind(Color color) => disc.Style = disc.Style with { Border = color };
}
