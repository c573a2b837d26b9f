namespace Trailvex.Client.Utility;

public static class ListMergeExtensions
{
    /// <summary>A new list in which each update replaces the element with its key, or is appended when the key is new.</summary>
    public static List<T> MergedWith<T>(this IEnumerable<T> elements, IEnumerable<T> updates, Func<T, string> keyOf)
    {
        var merged = new OrderedDictionary<string, T>();
        foreach (var element in elements.Concat(updates))
            merged[keyOf(element)] = element;
        return [.. merged.Values];
    }
}
