namespace Trailvex.Engine;

/// <summary>
/// How a text is set. <paramref name="Spacing"/> between letters is a share of their size; no <paramref name="Font"/> means the
/// shipped one in the given weight.
/// </summary>
public sealed record TextStyle(float Size, Color Color, FontWeight Weight = FontWeight.Regular, Align Align = Align.Left,
    bool Slanted = false, float Spacing = 0, float LineHeight = 1.25f, bool TabularFigures = false, Font? Font = null);
