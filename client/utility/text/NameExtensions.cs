using System.Text.RegularExpressions;

namespace Trailvex.Client.Utility;

public static partial class NameExtensions
{
    /// <summary>An asset's name as people write it: "Old Cairn" for OldCairn.</summary>
    public static string InWords(this string assetName) => WordStart().Replace(assetName, " ");

    [GeneratedRegex("(?<=[a-z])(?=[A-Z])")]
    private static partial Regex WordStart();
}
