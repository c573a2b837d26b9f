namespace Trailvex.Engine;

/// <summary>
/// How a box is drawn. <paramref name="Shadow"/> is the blur of a soft shadow. The kerb is a solid edge below the
/// face: a pressed button's face and content sink onto it.
/// </summary>
public sealed record ShapeStyle(Color Fill, Corners Radius = default, Color Border = default, float BorderWidth = 0,
    float Shadow = 0, Gradient? Gradient = null, Color Kerb = default, float KerbHeight = 0);
