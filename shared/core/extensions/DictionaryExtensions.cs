/*
 * Adds helpers for reading, changing, merging and comparing dictionaries. SetOrRemove changes the
 * given map, while CombineWith builds a new one. The DeepEquals overloads share one comparison,
 * which uses DictionaryShallowNotEquals as its quick rejection.
 */
using System.Diagnostics.CodeAnalysis;

namespace OskelShared.Package.Utils;

public static class DictionaryExtensions
{
    /// <summary>
    /// The default stands in only for a missing key; a present key gives whatever is stored under
    /// it.
    /// </summary>
    [return: NotNullIfNotNull(nameof(defaultValue))]
    public static TValue? GetOrDefaultValue<TKey, TValue>(this IDictionary<TKey, TValue> map, TKey key, TValue? defaultValue = default) =>
        map.TryGetValue(key, out var value) ? value! : defaultValue;

    /// <summary>Stores the value; null removes the key.</summary>
    public static void SetOrRemove<TKey, TValue>(this IDictionary<TKey, TValue> map, TKey key, TValue? value)
    {
        // For a non-nullable value type this is never true, so 0, for example, is stored and
        // removes nothing.
        if (value is null)
            map.Remove(key);
        else
            map[key] = value;
    }

    public static Dictionary<TKey, TValue> SingletonDictionary<TKey, TValue>(TKey key, TValue value) where TKey : notnull =>
        new(1) { [key] = value };

    public static void ForEach<TKey, TValue>(this IEnumerable<KeyValuePair<TKey, TValue>> map, Action<TKey, TValue> action)
    {
        ArgumentNullException.ThrowIfNull(action);
        foreach (var (key, value) in map)
            action(key, value);
    }

    /// <summary>A new map of both; the other one wins on equal keys.</summary>
    public static Dictionary<TKey, TValue> CombineWith<TKey, TValue>(this IDictionary<TKey, TValue> dictionary, IDictionary<TKey, TValue> other)
        where TKey : notnull
    {
        ArgumentNullException.ThrowIfNull(dictionary);
        ArgumentNullException.ThrowIfNull(other);
        // The copy uses the default key comparer, not that of the source, and shares the value
        // objects. Combining {a: 1, b: 2} with {b: 3} gives {a: 1, b: 3}.
        var result = new Dictionary<TKey, TValue>(dictionary);
        foreach (var (key, value) in other)
            result[key] = value;
        return result;
    }

    /// <summary>
    /// True proves a difference only when both maps exist: two nulls also give true. False means no
    /// more than equal counts, and tells the compiler that neither map is null.
    /// </summary>
    public static bool DictionaryShallowNotEquals<TKey, TValue>(
        [NotNullWhen(false)] this IDictionary<TKey, TValue>? map, [NotNullWhen(false)] IDictionary<TKey, TValue>? other) =>
        map is null || other is null || map.Count != other.Count;

    /// <summary>Whether both hold the same keys with the same objects.</summary>
    public static bool DeepEquals<TKey, TValue>(this IDictionary<TKey, TValue>? map, IDictionary<TKey, TValue>? other) where TValue : class? =>
        map.DeepEquals(other, ReferenceEquals);

    /// <summary>
    /// The reference check comes first so that two nulls count as equal. After it, equal counts
    /// plus finding each key of one map in the other prove that the key sets match, so one
    /// direction is enough. The predicate sees only value pairs under a shared key.
    /// </summary>
    public static bool DeepEquals<TKey, TValue>(
        this IDictionary<TKey, TValue>? map, IDictionary<TKey, TValue>? other, Func<TValue, TValue, bool> predicate) =>
        ReferenceEquals(map, other)
        || (!map.DictionaryShallowNotEquals(other)
            && map.All(entry => other.TryGetValue(entry.Key, out var value) && predicate(entry.Value, value)));
}
