using System.Globalization;

namespace Trailvex.Client.Utility;

public static class ColorExt
{
    /// <summary>
    /// Reads <c>#RGB</c>, <c>#RRGGBB</c> or <c>#RRGGBBAA</c>, with or without the <c>#</c>. Any other length gives transparent black and an error in the log.
    /// </summary>
    public static Color FromHex(string hexCode)
    {
        var digits = hexCode.Replace("#", "");
        switch (digits.Length)
        {
            case 3:
                return new(Channel(0, 1), Channel(1, 1), Channel(2, 1));
            case 6:
                return new(Channel(0, 2), Channel(2, 2), Channel(4, 2));
            case 8:
                return new(Channel(0, 2), Channel(2, 2), Channel(4, 2), Channel(6, 2));
            default:
                EngineLog.Write(LogKind.Error, $"Invalid hex format: {digits}");
                return Color.Clear;
        }

        float Channel(int start, int length) =>
            byte.Parse(digits.AsSpan(start, length), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture) / (length == 1 ? 15f : 255f);
    }

    /// <summary>Parses a hex colour; the receiver is ignored.</summary>
    public static Color FromHex(this Color colour, string hexCode) => FromHex(hexCode);
}
