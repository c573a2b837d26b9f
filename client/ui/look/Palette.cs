/*
 * Holds the colours that the styles in Look and the layouts refer to by name. Static fields are
 * initialised from top to bottom, so Podium and Rarity have to stay below Sun and Sky, which they
 * reuse; placed above, they would take in unset colours. The gallery finds the public Color fields
 * by reflection and shows their names as captions.
 */
namespace Trailvex.Client.UI;

/// <summary>Every colour of the game. A pace is shown by colour, a kind of thing by shape.</summary>
public static class Palette
{
    /// <summary>
    /// Look.Ink picks this as the text colour on fills with a weighted brightness of 0.45 or more,
    /// and Card on darker ones. Sun, at about 0.77, gets Ink; Teal, at about 0.34, gets Card.
    /// </summary>
    public static readonly Color Ink = Color.Parse("#12292D");
    public static readonly Color InkSoft = Color.Parse("#45605F");
    public static readonly Color Paper = Color.Parse("#FFF6E5");
    public static readonly Color Card = Color.Parse("#FFFDF8");
    public static readonly Color Sand = Color.Parse("#F1E3C6");
    public static readonly Color SandEdge = Color.Parse("#DCCBA6");
    /// <summary>The colour of a skill on cooldown.</summary>
    public static readonly Color Cooling = Color.Parse("#23606A");

    public static readonly Color Mist = Color.Parse("#BCD3CF");
    public static readonly Color Night = Color.Parse("#0B2429");
    public static readonly Color Pine = Color.Parse("#143C43");
    public static readonly Color PineUp = Color.Parse("#1F555A");
    public static readonly Color PineEdge = Color.Parse("#123A40");
    public static readonly Color PineLight = Color.Parse("#2E7672");
    /// <summary>
    /// NamedStyles repeats this value as text for Checkpoint and UsingSkill, so a change here has
    /// to be made there too.
    /// </summary>
    public static readonly Color Sun = Color.Parse("#FFC42E");
    public static readonly Color SunEdge = Color.Parse("#B97A08");
    public static readonly Color Coral = Color.Parse("#F2603A");
    /// <summary>
    /// Repeated as text in the Damage style of NamedStyles.
    /// </summary>
    public static readonly Color CoralDeep = Color.Parse("#A93A1C");
    public static readonly Color Sky = Color.Parse("#57B5F2");
    public static readonly Color SkyDeep = Color.Parse("#1F6A9E");
    public static readonly Color Teal = Color.Parse("#0B7A6E");
    public static readonly Color TealDeep = Color.Parse("#075A51");
    public static readonly Color Mint = Color.Parse("#45D6AE");
    public static readonly Color Foe = Color.Parse("#F0457A");
    public static readonly Color Berry = Color.Parse("#C42A55");
    public static readonly Color BerrySoft = Color.Parse("#FF7D9C");
    public static readonly Color BerryEdge = Color.Parse("#8A1A3A");
    public static readonly Color Plum = Color.Parse("#6A4C98");
    /// <summary>
    /// The fill of disabled buttons whose text is Ink. It has to stay bright enough for Look.Ink to
    /// choose Ink on it as well.
    /// </summary>
    public static readonly Color Off = Color.Parse("#D9D3C3");
    /// <summary>
    /// Used as a fill too: Look.DisabledOnDark puts it behind light text, so it has to stay below
    /// the brightness limit of 0.45; it is at about 0.35.
    /// </summary>
    public static readonly Color OffText = Color.Parse("#525D59");

    public static readonly Color StrikerTint = Color.Parse("#F9D3DD");
    public static readonly Color GuardTint = Color.Parse("#CDE9DF");
    public static readonly Color MenderTint = Color.Parse("#E2D6F2");
    public static readonly Color ScoutTint = Color.Parse("#D5DEDB");

    /// <summary>The fill and the kerb of a completed task's card.</summary>
    public static readonly Color DoneTint = Color.Parse("#E4EFE3");
    public static readonly Color DoneEdge = Color.Parse("#C3D6C4");

    /// <summary>A leaderboard's first three ranks.</summary>
    public static readonly IReadOnlyList<(Color Row, Color Disc)> Podium =
        [(Color.Parse("#FFE08A"), Sun), (Color.Parse("#DCE6E8"), Color.Parse("#9FB2B8")), (Color.Parse("#F4C7A1"), Color.Parse("#D98C55"))];

    /// <summary>The track of a switch that is off.</summary>
    public static readonly Color SwitchedOff = Color.Parse("#A9B5B0");

    /// <summary>Indexed by rarity, 0 to 4.</summary>
    public static readonly IReadOnlyList<Color> Rarity =
        [Color.Parse("#C9C4B4"), Color.Parse("#3FAE9F"), Sky, Color.Parse("#A68BD0"), Sun];
}
