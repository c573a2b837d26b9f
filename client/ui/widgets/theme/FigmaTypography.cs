namespace Trailvex.Client.UI;

/// <summary>One named text style of a theme.</summary>
public class FigmaTypography : Asset
{
    [Authored] internal EFigmaTypographies id;
    [Authored] internal FontWeight font = FontWeight.Regular;

    /// <summary>Whether text shrinks to fit, down to <see cref="fontSizeMin"/>.</summary>
    [Authored] internal bool autoSizeFont;
    [Authored] internal float fontSizeMin;
    [Authored] internal float fontSize = 18;
    [Authored] internal FontStyles fontStyle;

    public EFigmaTypographies Id => id;
    public FontWeight Font => font;
    public bool AutoSizeFont => autoSizeFont;
    public float FontSizeMin => fontSizeMin;
    public float FontSize => fontSize;
    public FontStyles FontStyle => fontStyle;

    [Flags]
    public enum FontStyles
    {
        Normal = 0,
        Bold = 1,
        Italic = 2,
    }

    /// <summary>Returns the style with this typography's weight, slant and size.</summary>
    internal TextStyle Restyle(TextStyle style) => style with
    {
        Weight = fontStyle.HasFlag(FontStyles.Bold) ? FontWeight.Bold : font,
        Slanted = fontStyle.HasFlag(FontStyles.Italic),
        Size = fontSize,
    };
}
