namespace Trailvex.Engine;

/// <summary>The bundled typeface in its five weights.</summary>
internal static class ShippedFonts
{
    private static readonly Dictionary<FontWeight, Font> cuts = [];

    public static Font Get(FontWeight weight)
    {
        lock (cuts)
        {
            if (!cuts.TryGetValue(weight, out var font))
                cuts[weight] = font = Font.FromFile(Path.Combine(AppContext.BaseDirectory, "fonts", $"Inter-{weight}.ttf"));
            return font;
        }
    }

    /// <summary>Finds a font by weight ("Bold", "Inter-Bold") or asset id; null when there is none.</summary>
    public static Font? Find(string name)
    {
        var cut = name.StartsWith("Inter-", StringComparison.OrdinalIgnoreCase) ? name[6..] : name;
        if (Enum.TryParse<FontWeight>(cut, ignoreCase: true, out var weight) && Enum.IsDefined(weight))
            return Get(weight);
        try
        {
            return Assets.Get<Font>(name);
        }
        catch (AssetException)
        {
            return null;
        }
    }
}
