namespace Trailvex.Engine;

/// <summary>
/// How a box is drawn. <paramref name="Shadow"/> is the blur of a soft shadow. The kerb is a solid edge below the
/// face: a pressed button's face and content sink onto it. <paramref name="Disabled"/> and <paramref name="Focused"/> take its place while
/// the control that it belongs to is disabled, or chosen by keyboard or for typing. The ring lies around the box.
/// A border with dashes has gaps of the same length.
/// </summary>
public sealed record ShapeStyle(Color Fill, Corners Radius = default, Color Border = default, float BorderWidth = 0,
    float Shadow = 0, Gradient? Gradient = null, Color Kerb = default, float KerbHeight = 0, Color Ring = default,
    ShapeStyle? Disabled = null, ShapeStyle? Focused = null, float BorderDash = 0);
