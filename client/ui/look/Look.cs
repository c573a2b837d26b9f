namespace Trailvex.Client.UI;

/// <summary>
/// The text and shape styles that layouts use in place of raw colours and font sizes.
///
/// How to make a screen: take the pieces of <see cref="Parts"/>, which are built of these styles and know their states, and put them
/// together with <see cref="Ui"/>'s rows and columns. A text or picture that changes is made with <see cref="Ui"/>, kept in a field, and
/// handed in:
/// <code>
/// Parts.Screen(
///     Parts.TopBar("Friends", v.OnBack, Parts.IconButton("mail", v.OnRequests, Look.QuietOnNight)),
///     Parts.Row(Parts.Tile("runners/wren"), Ui.Text("", Look.Label).As(out v.name), Parts.Button("Invite", v.OnInvite, Look.Main)))
/// </code>
/// One yellow button on a screen, at the bottom. <see cref="Motion"/> has the movements. Start the program with --gallery to see it all.
/// </summary>
public static class Look
{
    private const float SlantedSpacing = -0.02f;

    // Text styles, coloured for light surfaces. On() returns a style in another colour.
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

    /// <summary>A gradient that darkens scenery towards the bottom, so that text on it is readable.</summary>
    public static readonly ShapeStyle Dusk = new(
        Color.White,
        Gradient: new([new(0, Palette.Night.WithAlpha(0)), new(0.48f, Palette.Night.WithAlpha(0.96f)), new(1, Palette.Night)]));

    public static readonly ShapeStyle Sheet = new(Palette.Paper, new Corners(32, 32, 0, 0));
    public static readonly ShapeStyle Popup = new(Palette.Paper, 34);
    public static readonly ShapeStyle Card = new(Palette.Card, 22, Kerb: Palette.SandEdge, KerbHeight: 4);
    public static readonly ShapeStyle DarkCard = new(Palette.Pine, 22);
    public static readonly ShapeStyle Well = new(Palette.Sand, 16);
    public static readonly ShapeStyle Chip = new(Palette.PineUp, 24);
    public static readonly ShapeStyle NightChip = new(Palette.Night, 24);
    public static readonly ShapeStyle NightBar = new(Palette.Night);
    public static readonly ShapeStyle NightCard = new(Palette.Night, 22);

    // Cards that show a state: a reward to claim, or a completed task.
    public static readonly ShapeStyle ClaimableCard = Card with { Border = Palette.Sun, BorderWidth = 5 };
    public static readonly ShapeStyle DoneCard = Card with { Fill = Palette.DoneTint, Kerb = Palette.DoneEdge };

    // Toasts.
    public static readonly ShapeStyle CardToast = new(Palette.Card, 22, Shadow: 28);
    public static readonly ShapeStyle NightToast = new(Palette.Night, 22, Shadow: 28);
    public static readonly ShapeStyle ErrorToast = new(Palette.Card, 22, Palette.Berry, 4, Shadow: 28);

    public static readonly ShapeStyle Field = FieldWithEdge(Palette.SandEdge, 3) with { Focused = FieldWithEdge(Palette.Teal, 4) };
    public static readonly ShapeStyle FieldWithError = FieldWithEdge(Palette.Berry, 4);

    // Buttons. A pressable style has a kerb: the darker edge below its face.
    public static readonly ShapeStyle Disabled = new(Palette.Off, 20);
    public static readonly ShapeStyle DisabledOnDark = new(Palette.OffText, 20);
    public static readonly ShapeStyle Main = Pressable(Palette.Sun, Palette.SunEdge);
    public static readonly ShapeStyle Quiet = Pressable(Palette.Card, Palette.SandEdge);
    public static readonly ShapeStyle QuietOnNight = Pressable(Palette.PineUp, Palette.PineEdge, Palette.Paper);
    public static readonly ShapeStyle Bonus = Pressable(Palette.Teal, Palette.TealDeep);
    public static readonly ShapeStyle Danger = Pressable(Palette.Berry, Palette.BerryEdge);
    public static readonly ShapeStyle QuietOnCard = Pressable(Palette.Sand, Palette.SandEdge);

    /// <summary>For a background of any colour: the kerb is translucent.</summary>
    public static readonly ShapeStyle QuietOnColor = Pressable(Palette.Card, Palette.Ink.WithAlpha(0.25f));

    // The track of segmented tabs and the selected tab, for light and for dark backgrounds.
    public static readonly ShapeStyle TabWell = new(Palette.Sand, 20);
    public static readonly ShapeStyle ChosenTab = new(Palette.Night, 16);
    public static readonly ShapeStyle TabWellOnNight = new(Palette.Pine, 20);
    public static readonly ShapeStyle ChosenTabOnNight = new(Palette.Paper, 16);

    /// <summary>The text colour, light or dark, that is readable on the style's fill.</summary>
    public static Color Ink(this ShapeStyle style) =>
        0.3f * style.Fill.R + 0.59f * style.Fill.G + 0.11f * style.Fill.B < 0.45f ? Palette.Card : Palette.Ink;

    public static TextStyle On(this TextStyle style, Color color) => style with { Color = color };
    public static TextStyle At(this TextStyle style, Align align) => style with { Align = align };

    private static TextStyle Slanted(float size, float lineHeight) =>
        new(size, Palette.Ink, FontWeight.Bold, Slanted: true, Spacing: SlantedSpacing, LineHeight: lineHeight, TabularFigures: true);

    private static ShapeStyle FieldWithEdge(Color edge, float width) => new(Palette.Card, 20, edge, width);

    private static ShapeStyle Pressable(Color face, Color edge, Color? ring = null)
    {
        var rest = new ShapeStyle(face, 20, Kerb: edge, KerbHeight: 6);
        rest = rest with { Disabled = rest.Ink() == Palette.Ink ? Disabled : DisabledOnDark }; // a disabled button keeps its text colour
        return rest with { Focused = rest with { Ring = ring ?? Palette.Ink } };
    }
}
