using System.Numerics;

namespace Trailvex.Engine;

/// <summary>A line through points of its own space, drawn from the first one up to a share of its length.</summary>
public class PolyLine : Graphic
{
    public IReadOnlyList<Vector2> Points { get; set; } = [];
    public float Width { get; set; } = 1;
    public float Fill { get; set; } = 1;
    public Vector2 PointAt(float share) => throw new NotImplementedException();
}
