namespace Trailvex.Engine;

/// <summary>A box with round corners, border, soft shadow and kerb.</summary>
public class Shape : Graphic
{
    public ShapeStyle Style { get; set; } = new(Color.White);
}
