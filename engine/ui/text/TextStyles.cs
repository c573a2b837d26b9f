namespace Trailvex.Engine;

/// <summary>The tags that a named style of the mark-up stands for.</summary>
internal static class TextStyles
{
    private static readonly Dictionary<string, (string Opening, string Closing)> styles = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Counts the changes, so that labels notice a new style.</summary>
    public static int Version { get; private set; }

    public static void Define(string name, string opening, string closing)
    {
        styles[name] = (opening, closing);
        Version++;
    }

    public static bool TryFind(string name, out (string Opening, string Closing) style) => styles.TryGetValue(name, out style);
}
