namespace Trailvex.Engine;

/// <summary>
/// A text's formatting. <paramref name="Spacing"/> is letter spacing as a fraction of the size; a null <paramref name="Font"/> selects the bundled
/// font in the given weight.
/// </summary>
public sealed record TextStyle(float Size, Color Color, FontWeight Weight = FontWeight.Regular, Align Align = Align.Left,
    bool Slanted = false, float Spacing = 0, float LineHeight = 1.25f, bool TabularFigures = false, Font? Font = null);
