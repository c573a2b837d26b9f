/*
 * Checks extension methods for sequences, lists and dictionaries, and a small object pool, on tiny
 * inputs with known results. Where a helper is random, the input leaves one possible outcome or
 * the result is sorted before it is compared.
 */
using Oskel.Backend.Common.Extensions;

namespace OskelShared.Tests;

public class CollectionTests
{
    [Fact]
    public void Weights_decide_what_can_be_drawn()
    {
        // With b as the sole non-zero weight, a single wrong draw in 50 fails the test.
        Assert.All(Enumerable.Range(0, 50), _ => Assert.Equal("b", new[] { "a", "b", "c" }.WeightedRandomElement(letter => letter == "b" ? 5u : 0u)));
        Assert.Throws<ArgumentOutOfRangeException>(() => new[] { "a", "b" }.WeightedRandomElement(_ => 0));
        Assert.StartsWith(
            "Cannot get a random element from an empty collection.",
            Assert.Throws<ArgumentException>(() => Array.Empty<int>().RandomElement()).Message);
    }

    [Fact]
    public void The_smallest_key_wins_unless_one_is_null()
    {
        int?[] ages = [3, 1, null, 0];
        // The slice [3, 1] gives 1. In the full array null beats even 0, and the empty slice falls
        // back to 9.
        Assert.Equal(1, ages[..2].MinOrElse(age => age, 9));
        Assert.Null(ages.MinOrElse(age => age, 9));
        Assert.Equal(9, ages[..0].MinOrElse(age => age, 9));
    }

    [Fact]
    public void Lists_are_partitioned_merged_and_split()
    {
        Assert.Equal([[1, 2, 3], [4, 5, 6], [7]], Enumerable.Range(1, 7).Partition(3));
        Assert.Throws<ArgumentException>(() => new[] { 1 }.Partition(0));
        // The b is already there and the second c repeats one just added, so one c is appended.
        Assert.Equal(["a", "b", "c"], new List<string> { "a", "b" }.AddRangeDistinct(["b", "c", "c"]));
        Enumerable.Range(1, 4).Unzip(out var even, out var odd, number => number % 2 == 0);
        Assert.Equal([[2, 4], [1, 3]], [even, odd]);
        Assert.Equal([1, 2, 3], new[] { 3, 1, 2 }.CreateRandomizedList().Order());
        Assert.Equal([1, 2, 1, 2, 1], new[] { 1, 2 }.Repeat().Take(5));
        // An empty source has to end at once instead of looping in search of an item.
        Assert.Empty(Array.Empty<int>().Repeat());
    }

    [Fact]
    public void Maps_compare_by_their_objects()
    {
        var value = new object();
        var map = DictionaryExtensions.SingletonDictionary("a", value);
        Assert.True(map.DeepEquals(new Dictionary<string, object> { ["a"] = value }));
        Assert.False(map.DeepEquals(new Dictionary<string, object> { ["a"] = new() }));
        Assert.False(map.DeepEquals(null));
        map.SetOrRemove("a", null);
        Assert.Empty(map);
    }

    [Fact]
    public void A_pool_reuses_returned_objects()
    {
        var pool = SimpleObjectPool.Create<object>();
        var first = pool.Get();
        pool.Return(first);
        // Returned twice on purpose: if the pool stored it twice, two callers would get the same
        // object.
        pool.Return(first);
        Assert.Same(first, pool.Get());
        Assert.NotSame(first, pool.Get());
    }
}
