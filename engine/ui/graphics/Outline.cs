namespace Trailvex.Engine;

/// <summary>Draws a line around the graphic of its object.</summary>
public class Outline : Component
{
    public Color Color { get; set; } = Color.Black;
    public float Width { get; set; } = 1;
}
