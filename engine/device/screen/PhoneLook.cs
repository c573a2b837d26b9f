/*
 * Holds the styles shared by PhoneScreen and ConsolePage, so a change here shows in dialogs,
 * banners, ads and the console alike.
 */
namespace Trailvex.Engine;

/// <summary>The look of the phone's own pages: plain, so that nobody takes them for the game's.</summary>
internal static class PhoneLook
{
    /// <summary>
    /// The colours must stand above the styles: static fields are initialized from top to bottom,
    /// and a style placed earlier would get a default colour.
    /// </summary>
    private static readonly Color ink = Color.Parse("#1F1F1F");
    private static readonly Color paper = Color.Parse("#F7F7F7");
    private static readonly Color blue = Color.Parse("#0B57D0");

    public static readonly ShapeStyle Dim = new(new(0, 0, 0, 0.5f));
    public static readonly ShapeStyle Night = new(Color.Parse("#101114"));
    public static readonly ShapeStyle Card = new(paper, 28, Shadow: 24);
    public static readonly ShapeStyle Choice = new(Color.Parse("#E1E8F5"), 24);
    public static readonly ShapeStyle Pill = new(Color.Parse("#303134"), 28);
    public static readonly TextStyle Title = new(26, ink, FontWeight.SemiBold);
    public static readonly TextStyle Body = new(20, ink);
    public static readonly TextStyle ChoiceText = new(20, blue, FontWeight.Medium, Align.Center);
    /// <summary>
    /// For text on the dark Night and Pill; the other text styles go on light shapes.
    /// </summary>
    public static readonly TextStyle Light = new(20, paper, Align: Align.Center);
}
