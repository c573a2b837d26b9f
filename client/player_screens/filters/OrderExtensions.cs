/*
 * Picks between LINQ's ascending and descending sorts by a flag, so callers need no branch of
 * their own.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

/// <summary>OrderBy and ThenBy with the direction as a parameter.</summary>
internal static class OrderExtensions
{
    /// <summary>
    /// Equal keys keep their order in both directions, so the descending list isn't simply the
    /// ascending one reversed.
    /// </summary>
    public static IOrderedEnumerable<T> InDirection<T, TKey>(this IEnumerable<T> list, Func<T, TKey> key, bool descending) =>
        descending ? list.OrderByDescending(key) : list.OrderBy(key);

    public static IOrderedEnumerable<T> ThenInDirection<T, TKey>(this IOrderedEnumerable<T> list, Func<T, TKey> key, bool descending) =>
        descending ? list.ThenByDescending(key) : list.ThenBy(key);
}
