/*
 * Carries four bytes in mutable fields; the default value has 0 in each.
 */
namespace Trailvex.Client.Utility;

/// <summary>A colour in bytes.</summary>
public struct Color32(byte r, byte g, byte b, byte a)
{
    public byte R = r;
    public byte G = g;
    public byte B = b;
    public byte A = a;
}
