namespace Trailvex.Engine;

/// <summary>A run of text with uniform formatting, or an inline <paramref name="Sprite"/>.</summary>
/// <param name="Color">Null for the label's colour.</param>
/// <param name="Alpha">Null for the colour's own alpha.</param>
internal sealed record TextSpan(string Text, Font Font, float Size, Color? Color, float? Alpha, bool Slanted, bool Underlined, bool Struck,
    float Spacing, bool Tabular, Align? Align = null, Sprite? Sprite = null)
{
    public Color ColorIn(Color label)
    {
        var color = Color ?? label;
        return Alpha is { } alpha ? color.WithAlpha(alpha) : color;
    }
}
