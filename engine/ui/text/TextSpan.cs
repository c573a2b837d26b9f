namespace Trailvex.Engine;

/// <summary>A piece of text that is set in one way, or a picture (<paramref name="Sprite"/>) in its place.</summary>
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
