/*
 * A colour stop; Gradient blends between neighbouring ones.
 */
namespace Trailvex.Engine;

public readonly record struct GradientKey(float Position, Color Color);
