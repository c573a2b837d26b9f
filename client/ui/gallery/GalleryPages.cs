/*
 * Builds the gallery pages for colours and for text styles, paces, roles and rarities, and holds
 * the helpers they share. Colours reads the palette by reflection, while Type lists its samples by
 * hand. Page gives these pages, and those of signs and widgets, the same padding and spacing.
 */
using System.Reflection;

namespace Trailvex.Client.UI;

/// <summary>The pages of design tokens: colours, text styles, paces, roles and rarities.</summary>
internal static partial class GalleryPages
{
    private static readonly TextStyle caption = Look.Small with { Size = 15, LineHeight = 1.1f };

    /// <summary>
    /// A new public colour in Palette appears here by itself, captioned with its field name.
    /// </summary>
    public static Element Colours()
    {
        // The type filter leaves out Podium and Rarity, which are lists; without it the cast to
        // Color below would fail on them. GetValue takes null because the fields are static. A
        // swatch of 56, a gap of 4 and one caption line of 15 × 1.1 make 76.5, within the 78 given
        // to the grid, so captions are held to one line.
        var colours = typeof(Palette).GetFields(BindingFlags.Public | BindingFlags.Static).Where(field => field.FieldType == typeof(Color))
            .Select(field => Ui.Column(
                Ui.Shape(new((Color)field.GetValue(null)!, 12, Palette.Ink.WithAlpha(0.15f), 1)).Size(0, 56),
                Ui.Text(field.Name, caption).Set(name => name.MaxLines = 1)).Gap(4));
        return Page(Ui.Grid(4, new(0, 78), [.. colours]).Gap(12));
    }

    /// <summary>
    /// A style added to Look has to be added here too. The rarities 0 to 4 index Palette.Rarity
    /// directly, so the range must not outgrow that list.
    /// </summary>
    public static Element Type() => Page(
        Ui.Text("5'12\"", Look.Display),
        Ui.Text("Find run", Look.Hero),
        Ui.Text("Screen title", Look.Title),
        Ui.Text("Section", Look.Heading),
        Ui.Text("Ordinary button", Look.Strong),
        Ui.Text("Row label", Look.Label),
        Ui.Text("Body text for stories and hints, which may well be so long that it needs a second line.", Look.Body),
        Ui.Text("Small print and server lines", Look.Small),
        Ui.Text("CAPTION", Look.Cap),
        Parts.Heading("Pace and roles"),
        Ui.Row(Pace("pace-slow", "Slow", Palette.Sky), Pace("pace-base", "Baseline", Palette.Sun), Pace("pace-fast", "Fast", Palette.Coral)).Gap(10),
        Ui.Row(Role(RoleLook.Striker, "Striker"), Role(RoleLook.Guard, "Guard"), Role(RoleLook.Mender, "Mender"), Role(RoleLook.Scout, "Scout")),
        Parts.Heading("Rarity"),
        Ui.Row([.. Enumerable.Range(0, 5).Select(rarity => Ui.Column(Ui.Text($"{rarity}", Look.Heading), Parts.Pips(rarity)).AlignTo(Align.Center).Gap(8)
            .Back(new(Palette.Rarity[rarity], 16)).Size(0, 92).Flex())]).Gap(10));

    /// <summary>A padded column, the root of a page.</summary>
    private static Element Page(params Element[] content) => Ui.Column(content).Gap(14).Padding(20, 20);

    private static Element Pace(string icon, string name, Color color) =>
        Ui.Column(Parts.Icon(icon, Palette.Ink, 36), Ui.Text(name, Look.Label)).AlignTo(Align.Left).Gap(6).Padding(14, 12).Back(new(color, 16)).Flex();

    /// <summary>
    /// The text is set to Ink because Look.Small is by default in the softer InkSoft.
    /// </summary>
    private static Element Role(RoleLook role, string name) =>
        Ui.Row(Parts.RoleBadge(role), Ui.Text(name, Look.Small.On(Palette.Ink))).AlignTo(Align.Left).Gap(6).Flex();

    /// <summary>Puts a caption below an element.</summary>
    private static Element Named(string name, Element thing) => Ui.Column(thing, Ui.Text(name, caption.At(Align.Center))).Gap(14).Flex();
}
