/*
 * Adds helpers to lists and sequences for random picks, shuffling, splitting, searching and
 * adding. The random ones draw indexes or weights from RandomUtils and rely on its upper bound
 * being exclusive. Helpers that build lists return new ones, while AddRangeDistinct and FindOrAdd
 * change the list they are given. Nothing is remembered between calls.
 */
using System.Diagnostics.CodeAnalysis;

namespace OskelShared.Package.Utils;

public static class CollectionExtensions
{
    private const string NoCollection = "Cannot get a random element from a null collection.";
    private const string NoElements = "Cannot get a random element from an empty collection.";

    /// <summary>
    /// Accepts a null list, for which LINQ's method of the same name throws.
    /// </summary>
    public static T? FirstOrDefault<T>(this IList<T>? list) => list is { Count: > 0 } ? list[0] : default;

    public static T RandomElement<T>(this IReadOnlyList<T> list)
    {
        if (list is null)
            throw new ArgumentNullException(nameof(list), NoCollection);
        if (list.Count == 0)
            throw new ArgumentException(NoElements, nameof(list));
        return list[RandomUtils.NextInt(0, list.Count)];
    }

    /// <summary>An element whose chance is its weight's share of all weights.</summary>
    public static T WeightedRandomElement<T>(this IReadOnlyList<T> list, Func<T, uint> weight)
    {
        if (list is null)
            throw new ArgumentNullException(nameof(list), NoCollection);
        if (weight is null)
            throw new ArgumentNullException(nameof(weight), "Weight function cannot be null.");
        if (list.Count == 0)
            throw new ArgumentException(NoElements, nameof(list));
        // A single element is returned without asking for its weight, so even a weight of 0 passes
        // here.
        if (list.Count == 1)
            return list[0];

        // Weights are read once into an array, so the sum and the walk below use the same numbers
        // even if the function's answers vary.
        var weights = list.Select(weight).ToArray();
        var sum = weights.Aggregate(0u, (total, next) => unchecked(total + next));
        // A zero sum skips the draw, as there is no range to draw from; the loop then finds no
        // weight above 0 and the method ends in the exception.
        var rest = sum == 0 ? 0 : RandomUtils.NextUint(0, sum);
        // Walks the weights as adjoining ranges. With weights 1, 3 and 2 and a draw of 4, the rest
        // goes from 4 to 3 to 0, and 0 < 2 picks the third element. An element of weight 0 is
        // never picked, because no rest is below 0.
        for (var i = 0; i < weights.Length; i++)
        {
            if (rest < weights[i])
                return list[i];
            rest -= weights[i];
        }

        throw new ArgumentOutOfRangeException(nameof(weight), "No element has a weight.");
    }

    /// <summary>
    /// Draws from a copy until it is empty, so the source stays unchanged and each element appears
    /// exactly once. RemoveAt shifts the later elements, which makes the cost grow with the square
    /// of the length.
    /// </summary>
    public static List<T> CreateRandomizedList<T>(this IEnumerable<T> sequence)
    {
        List<T> rest = [.. sequence];
        var result = new List<T>(rest.Count);
        while (rest.Count > 0)
        {
            var index = RandomUtils.NextInt(0, rest.Count);
            result.Add(rest[index]);
            rest.RemoveAt(index);
        }

        return result;
    }

    public static List<T> ToSingletonList<T>(this T value) => [value];

    /// <summary>
    /// Runs lazily: the value is yielded only when the sequence is enumerated.
    /// </summary>
    public static IEnumerable<T> ToSingletonEnumerable<T>(this T value)
    {
        yield return value;
    }

    /// <summary>
    /// Repeats the same value, so a reference type gives many references to one object. A count
    /// above int.MaxValue throws an OverflowException.
    /// </summary>
    public static List<T> RepeatList<T>(this T value, uint count) => [.. Enumerable.Repeat(value, checked((int)count))];

    /// <summary>Appends what the first list doesn't contain yet, and returns it.</summary>
    [SuppressMessage("Usage", "CA2201", Justification = "The same exception as using the null would raise, with a message that names it.")]
    public static List<T> AddRangeDistinct<T, TMore>(this List<T> elements, IEnumerable<TMore>? moreElements) where TMore : T
    {
        if (elements is null)
            throw new NullReferenceException("CollectionExtensions.AddRangeDistinct: elements was null.");

        foreach (var element in moreElements ?? [])
        {
            // Checks against the growing list, so duplicates within the added elements are dropped
            // too. Each check is a linear search.
            if (!elements.Contains(element))
                elements.Add(element);
        }

        return elements;
    }

    /// <summary>
    /// Copies into a new typed list; an element of an incompatible type throws an
    /// InvalidCastException.
    /// </summary>
    public static List<T?> CastList<T>(this System.Collections.IList list) => [.. list.Cast<T?>()];

    /// <summary>Splits the elements into two new lists by a predicate.</summary>
    public static void Unzip<T>(this IEnumerable<T> sequence, out List<T> left, out List<T> right, Predicate<T> shouldGoLeft)
    {
        ArgumentNullException.ThrowIfNull(shouldGoLeft);
        left = [];
        right = [];
        // Both lists keep the order of the source.
        foreach (var element in sequence)
            (shouldGoLeft(element) ? left : right).Add(element);
    }

    /// <summary>Cuts the list into chunks; the last one may be shorter.</summary>
    public static List<List<T>> Partition<T>(this IEnumerable<T> list, int partitionSize)
    {
        if (partitionSize < 1)
            throw new ArgumentException("Partition size cannot be less than 1.", nameof(partitionSize));
        // Five elements with size 2 give chunks of 2, 2 and 1; an empty sequence gives an empty
        // list.
        return [.. list.Chunk(partitionSize).Select(chunk => chunk.ToList())];
    }

    /// <summary>The element with the smallest key; one with a null key is returned immediately.</summary>
    public static T? MinOrElse<T>(this IEnumerable<T>? sequence, Func<T, decimal?> appraise, T? orElse)
    {
        ArgumentNullException.ThrowIfNull(appraise);
        var best = decimal.MaxValue;
        var result = orElse;
        foreach (var element in sequence ?? [])
        {
            // A null key ends the search at once, ahead of smaller keys that may follow.
            if (appraise(element) is not { } appraisal)
                return element;
            // On equal keys the earlier element stays. If the sequence is null or empty, orElse is
            // returned.
            if (appraisal >= best)
                continue;
            best = appraisal;
            result = element;
        }

        return result;
    }

    public static void ForEach<T>(this IEnumerable<T> sequence, Action<T> action)
    {
        foreach (var element in sequence)
            action(element);
    }

    /// <summary>
    /// The new value is built by the caller even when a match exists; use the factory overload if
    /// building it is costly.
    /// </summary>
    public static T FindOrAdd<T>(this List<T> list, Predicate<T> predicate, T newValue) => list.FindOrAdd(predicate, () => newValue);

    /// <summary>
    /// Calls the factory only when nothing matches. The added element isn't tested, so it should
    /// satisfy the predicate, or the next call adds another.
    /// </summary>
    public static T FindOrAdd<T>(this List<T> list, Predicate<T> predicate, Func<T> factory)
    {
        var index = list.FindIndex(predicate);
        if (index >= 0)
            return list[index];

        var added = factory();
        list.Add(added);
        return added;
    }
}
