namespace Trailvex.Engine;

/// <summary>A piece of text that is set in one way, or a picture (<paramref name="Sprite"/>) in its place.</summary>
internal sealed record TextSpan(string Text, Font Font, float Size, Color Color, bool Slanted, bool Underlined, bool Struck,
    float Spacing, bool Tabular, Align? Align = null, Sprite? Sprite = null);
