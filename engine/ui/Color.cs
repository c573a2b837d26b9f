/*
 * An immutable colour, compared channel by channel; it is opaque unless alpha is given.
 */
namespace Trailvex.Engine;

/// <summary>Four channels from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static Color White => new(1, 1, 1);
    public static Color Parse(string text) => throw new NotImplementedException();
}
