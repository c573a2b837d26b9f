using Trailvex.Engine;

namespace Trailvex.Client;

/// <summary>The styles that layouts name: no raw colour or font size stands anywhere else.</summary>
public static class Look
{
    private const float SlantedSpacing = -0.02f;

    // Text: for ink on light surfaces; On() gives the same cut in another colour.
    public static readonly TextStyle Display = Slanted(92, 0.95f);
    public static readonly TextStyle Hero = Slanted(50, 1.05f);
    public static readonly TextStyle Title = Slanted(36, 1.05f);
    public static readonly TextStyle Heading = Slanted(26, 1.1f);
    public static readonly TextStyle Strong = Slanted(23, 1);
    public static readonly TextStyle Label = new(21, Palette.Ink, FontWeight.SemiBold);
    public static readonly TextStyle Body = new(18, Palette.Ink, FontWeight.Medium, LineHeight: 1.4f);
    public static readonly TextStyle Note = new(18, Palette.InkSoft, FontWeight.Medium, LineHeight: 1.4f);
    public static readonly TextStyle Small = new(16, Palette.InkSoft, FontWeight.Medium, LineHeight: 1.35f);
    public static readonly TextStyle Cap = new(15, Palette.InkSoft, FontWeight.Bold, Spacing: 0.06f, LineHeight: 1.2f);

    // Surfaces.
    public static readonly ShapeStyle Dim = new(Palette.Night.WithAlpha(0.78f));
    public static readonly ShapeStyle Sheet = new(Palette.Paper, new Corners(32, 32, 0, 0));
    public static readonly ShapeStyle Popup = new(Palette.Paper, 34);
    public static readonly ShapeStyle Card = new(Palette.Card, 22, Kerb: Palette.SandEdge, KerbHeight: 4);
    public static readonly ShapeStyle DarkCard = new(Palette.Pine, 22);
    public static readonly ShapeStyle Well = new(Palette.Sand, 16);
    public static readonly ShapeStyle Chip = new(Palette.PineUp, 24);
    public static readonly ShapeStyle NightBar = new(Palette.Night);

    public static readonly ShapeStyle Field = FieldWithEdge(Palette.SandEdge, 3) with { Focused = FieldWithEdge(Palette.Teal, 4) };
    public static readonly ShapeStyle FieldWithError = FieldWithEdge(Palette.Berry, 4);

    // Buttons: what can be pressed stands on a kerb.
    public static readonly ShapeStyle Disabled = new(Palette.Off, 20);
    public static readonly ShapeStyle Main = Pressable(Palette.Sun, Palette.SunEdge);
    public static readonly ShapeStyle Quiet = Pressable(Palette.Card, Palette.SandEdge);
    public static readonly ShapeStyle QuietOnNight = Pressable(Palette.PineUp, Palette.PineEdge, Palette.Paper);
    public static readonly ShapeStyle Bonus = Pressable(Palette.Teal, Palette.TealDeep);
    public static readonly ShapeStyle Danger = Pressable(Palette.Berry, Palette.BerryEdge);

    public static TextStyle On(this TextStyle style, Color color) => style with { Color = color };
    public static TextStyle At(this TextStyle style, Align align) => style with { Align = align };

    private static TextStyle Slanted(float size, float lineHeight) =>
        new(size, Palette.Ink, FontWeight.Bold, Slanted: true, Spacing: SlantedSpacing, LineHeight: lineHeight, TabularFigures: true);

    private static ShapeStyle FieldWithEdge(Color edge, float width) => new(Palette.Card, 20, edge, width);

    private static ShapeStyle Pressable(Color face, Color edge, Color? ring = null)
    {
        var rest = new ShapeStyle(face, 20, Kerb: edge, KerbHeight: 6, Disabled: Disabled);
        return rest with { Focused = rest with { Ring = ring ?? Palette.Ink } };
    }
}
