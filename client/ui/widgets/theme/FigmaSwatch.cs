namespace Trailvex.Client.UI;

/// <summary>One named colour of a theme. Converts implicitly to <see cref="Engine.Color"/>.</summary>
public class FigmaSwatch : Asset
{
    [Authored] internal EFigmaSwatches id;
    [Authored] internal EFigmaSwatchType type = EFigmaSwatchType.Normal;
    [Authored] internal Color color;
    [Authored] internal Color color2;

    public EFigmaSwatches Id => id;
    public EFigmaSwatchType Type => type;
    public Color Color => color;

    /// <summary>The second colour of a gradient swatch.</summary>
    public Color Color2 => color2;

    public static implicit operator Color(FigmaSwatch swatch) => swatch.color;
}
