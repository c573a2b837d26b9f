/*
 * Sequence helpers: an emptiness test that also accepts null, and sorts whose direction is picked
 * by a flag at run time.
 */
using System.Diagnostics.CodeAnalysis;

namespace Trailvex.Client.Utility;

public static class IEnumerableExt
{
    /// <summary>
    /// A lazy sequence runs up to its first element here, and a later loop starts it again.
    /// </summary>
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IEnumerable<T>? items) => items == null || !items.Any();

    public static IOrderedEnumerable<T> OrderBy<T, TKey>(this IEnumerable<T> source, Func<T, TKey> keySelector, bool orderByDescending) =>
        orderByDescending ? source.OrderByDescending(keySelector) : source.OrderBy(keySelector);

    public static IOrderedEnumerable<T> ThenBy<T, TKey>(this IOrderedEnumerable<T> source, Func<T, TKey> keySelector, bool orderByDescending) =>
        orderByDescending ? source.ThenByDescending(keySelector) : source.ThenBy(keySelector);
}
