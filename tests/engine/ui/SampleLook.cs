/*
 * Holds the colours, text styles, shape styles and small SVG sprites that tests draw with. The
 * styles are built from the colours through Slanted and Pressable, the sprites from path data
 * through Icon and Read. All of it is made once, when the class is initialised, and then shared by
 * the tests that use it.
 */
namespace Trailvex.Engine.Tests;

/// <summary>A few colours and styles, enough to draw every kind of part.</summary>
internal static class SampleLook
{
    /// <summary>
    /// Static initialisers run from top to bottom, so the colours must stay above the styles. A
    /// style placed higher would read a colour that is not set yet.
    /// </summary>
    public static readonly Color Ink = Color.Parse("#12292D"), InkSoft = Color.Parse("#45605F"), Paper = Color.Parse("#FFF6E5"),
        Card = Color.Parse("#FFFDF8"), Sand = Color.Parse("#F1E3C6"), SandEdge = Color.Parse("#DCCBA6"), Night = Color.Parse("#0B2429"),
        PineUp = Color.Parse("#1F555A"), PineEdge = Color.Parse("#123A40"), Sun = Color.Parse("#FFC42E"), SunEdge = Color.Parse("#B97A08"),
        Coral = Color.Parse("#F2603A"), Sky = Color.Parse("#57B5F2"), Teal = Color.Parse("#0B7A6E"), TealDeep = Color.Parse("#075A51"),
        Mint = Color.Parse("#45D6AE"), Foe = Color.Parse("#F0457A"), Berry = Color.Parse("#C42A55"), Off = Color.Parse("#D9D3C3"),
        OffText = Color.Parse("#525D59");

    public static readonly TextStyle Display = Slanted(92, 0.95f), Hero = Slanted(50, 1.05f), Title = Slanted(36, 1.05f),
        Heading = Slanted(26, 1.1f), ButtonText = Slanted(23, 1), RowLabel = new(21, Ink, FontWeight.SemiBold),
        Body = new(18, Ink, FontWeight.Medium, LineHeight: 1.4f), Small = new(16, InkSoft, FontWeight.Medium, LineHeight: 1.35f),
        Cap = new(15, Ink, FontWeight.Bold, Spacing: 0.06f, LineHeight: 1.2f);

    public static readonly ShapeStyle Main = Pressable(Sun, SunEdge), Second = Pressable(Card, SandEdge), Bonus = Pressable(Teal, TealDeep),
        Deleting = Pressable(Berry, Color.Parse("#7E1535")), OnNight = Pressable(PineUp, PineEdge), Disabled = new(Off, 20),
        Panel = new(Card, 22, Kerb: SandEdge, KerbHeight: 4), Toast = new(Card, 22, Shadow: 28), Chip = new(Night, 24), Well = new(Sand, 16);

    /// <summary>
    /// The tick runs from (5, 12.5) down to (9.5, 17) and up to (19, 7.5).
    /// </summary>
    public static Sprite Check { get; } = Icon("M5 12.500l4.500 4.500L19 7.500");
    public static Sprite Chevron { get; } = Icon("M8 5l7 7-7 7");

    /// <summary>Round corners of 8 around a cross, 24 units square.</summary>
    public static Sprite Tile { get; } =
        Read("""<rect width="24" height="24" rx="8" fill="#F2603A"/><path d="M12 8v8M8 12h8" stroke="#FFF6E5" stroke-width="2"/>""");

    /// <summary>One colour, 24 units square.</summary>
    private static Sprite Icon(string path) =>
        Read($"""<path d="{path}" fill="none" stroke="#12292D" stroke-width="3.5" stroke-linecap="round" stroke-linejoin="round"/>""");

    /// <summary>
    /// Shapes are given in a 24 by 24 view box. The border of 8 on each side takes in Tile's round
    /// corners and leaves a middle of 24 - 8 - 8 = 8 units; the icons get the same border.
    /// </summary>
    private static Sprite Read(string shapes)
    {
        var sprite = Sprite.FromBytes(System.Text.Encoding.UTF8.GetBytes($"""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24">{shapes}</svg>"""));
        sprite.Border = new(8, 8, 8, 8);
        return sprite;
    }

    private static TextStyle Slanted(float size, float line) =>
        new(size, Ink, FontWeight.Bold, Slanted: true, Spacing: -0.02f, LineHeight: line, TabularFigures: true);
    /// <summary>
    /// Takes the same 20 as Disabled, which has no kerb.
    /// </summary>
    private static ShapeStyle Pressable(Color face, Color edge) => new(face, 20, Kerb: edge, KerbHeight: 6);
}
