/*
 * Represents a colour as four floats and converts it from text and to Skia's bytes. TryParse looks
 * up names or unpacks hex digits through FromBytes, while Lerp and multiplication go through
 * Vector4 to treat the four channels alike. Channels are not limited on construction; ToByte
 * clamps them on the way to Skia or to text.
 */
using System.Globalization;
using System.Numerics;
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>Four channels from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    private static readonly Dictionary<string, Color> names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["white"] = new(1, 1, 1),
        ["black"] = new(0, 0, 0),
        ["red"] = new(1, 0, 0),
        ["green"] = new(0, 1, 0),
        ["blue"] = new(0, 0, 1),
        ["yellow"] = new(1, 0.92f, 0.016f),
        ["orange"] = new(1, 0.5f, 0),
        ["purple"] = new(0.63f, 0.13f, 0.94f),
        ["cyan"] = new(0, 1, 1),
        ["magenta"] = new(1, 0, 1),
        ["grey"] = new(0.5f, 0.5f, 0.5f),
        ["gray"] = new(0.5f, 0.5f, 0.5f),
        ["clear"] = new(0, 0, 0, 0),
    };

    public static Color White => new(1, 1, 1);
    public static Color Black => new(0, 0, 0);
    /// <summary>
    /// The default value bypasses the constructor, so alpha is 0 here and not the parameter's
    /// default of 1.
    /// </summary>
    public static Color Clear => default;

    /// <summary>Reads a name or <c>#RGB</c>, <c>#RGBA</c>, <c>#RRGGBB</c>, <c>#RRGGBBAA</c>.</summary>
    public static Color Parse(string text) =>
        TryParse(text, out var color) ? color : throw new FormatException($"'{text}' is no colour.");

    public static bool TryParse(string? text, out Color color)
    {
        color = default;
        if (string.IsNullOrEmpty(text))
            return false;
        if (text[0] != '#')
            return names.TryGetValue(text, out color);
        // Only hex digits pass, without spaces or a sign; more digits than a uint can hold also
        // fail.
        if (!uint.TryParse(text.AsSpan(1), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var bits))
            return false;
        // The length includes the '#', so 4 means three digits.
        switch (text.Length)
        {
            case 4:
                // Appends an opaque alpha digit: #F80 becomes F80F. Multiplying a digit by 17
                // doubles it, as F to FF (255) and 8 to 88 (136).
                bits = bits << 4 | 0xF;
                goto case 5;
            case 5:
                color = FromBytes((bits >> 12 & 15) * 17, (bits >> 8 & 15) * 17, (bits >> 4 & 15) * 17, (bits & 15) * 17);
                return true;
            case 7:
                bits = bits << 8 | 0xFF;
                goto case 9;
            case 9:
                color = FromBytes(bits >> 24, bits >> 16 & 255, bits >> 8 & 255, bits & 255);
                return true;
            default:
                return false;
        }
    }

    /// <summary>
    /// Clamping the share keeps a fade that has run past its end exactly on the target colour.
    /// </summary>
    public static Color Lerp(Color from, Color to, float share) =>
        FromVector(Vector4.Lerp(from.ToVector(), to.ToVector(), Math.Clamp(share, 0, 1)));

    /// <summary>
    /// Multiplies alpha too: two colours with alpha 0.5 give 0.25, and white leaves the other
    /// unchanged.
    /// </summary>
    public static Color operator *(Color left, Color right) => FromVector(left.ToVector() * right.ToVector());

    public Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary><c>#RRGGBBAA</c>.</summary>
    public override string ToString()
    {
        var color = ToSkia();
        return $"#{color.Red:X2}{color.Green:X2}{color.Blue:X2}{color.Alpha:X2}";
    }

    internal SKColor ToSkia() => new(ToByte(R), ToByte(G), ToByte(B), ToByte(A));

    /// <summary>
    /// Adding 0.5 makes the cast round to the nearest: 0.5 gives 127.5 + 0.5 = 128. Without the
    /// clamp, a channel above 1 would not fit the byte.
    /// </summary>
    private static byte ToByte(float channel) => (byte)(Math.Clamp(channel, 0, 1) * 255 + 0.5f);
    private static Color FromBytes(uint r, uint g, uint b, uint a) => new(r / 255f, g / 255f, b / 255f, a / 255f);
    private Vector4 ToVector() => new(R, G, B, A);
    private static Color FromVector(Vector4 v) => new(v.X, v.Y, v.Z, v.W);
}
