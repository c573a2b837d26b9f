/*
 * Checks values that give a new random result each time they are asked: numbers between bounds, a
 * pick from a list and a weighted pick. Draw evaluates one value many times, and the tests judge
 * the collected results. No seed is set, so the draw counts and ranges are wide enough to make a
 * chance failure very unlikely.
 */
namespace OskelShared.Tests;

public class RandomValueTests
{
    private static readonly SkillContext anywhere = new();

    private static List<IValue> Draw(IValue value, int times = 2000) => [.. Enumerable.Range(0, times).Select(_ => value.ProvideIn(anywhere)!)];

    [Fact]
    public void Numbers_stay_between_their_bounds()
    {
        // The upper bound is exclusive for ints: 6 never comes.
        Assert.Equal([1, 2, 3, 4, 5], Draw(new RandomIntValue(1, 6)).Select(value => value.AsIntOrZero()).Distinct().Order());
        Assert.All(Draw(new RandomFloatValue(-1, 2), 200), value => Assert.InRange(((FloatValue)value).Value, -1f, 2f));
        // Equal bounds are allowed and give that number, while reversed ones throw.
        Assert.All(Draw(new RandomDoubleValue(2, 2), 10), value => Assert.Equal(2, ((DoubleValue)value).Value));
        Assert.Throws<ArgumentOutOfRangeException>(() => Draw(new RandomIntValue(6, 1)));
        Assert.Throws<ArgumentOutOfRangeException>(() => Draw(new RandomFloatValue(3, 2)));
    }

    [Fact]
    public void A_list_gives_each_of_its_values()
    {
        // The picked entry is evaluated in turn; RandomInt(2, 3) can only give 2.
        var list = new RandomValueFromList([new IntValue(1), new RandomIntValue(2, 3)]);
        Assert.Equal([1, 2], Draw(list, 100).Select(value => value.AsIntOrZero()).Distinct().Order());
        Assert.Equal("RandomListValue({1, RandomInt(2, 3)})", list.DescribeValue);
        Assert.Same(NullValue.Instance, new RandomValueFromList().ProvideIn(anywhere));
    }

    [Fact]
    public void Weights_decide_how_often_a_value_comes()
    {
        var weighted = new WeightedRandomValue([new(1, new IntValue(1)), new(3, new IntValue(2)), new(0, new IntValue(3))]);
        var drawn = Draw(weighted).CountBy(value => value.AsIntOrZero()).ToDictionary();
        // Weight 1 of 4 in total makes about 500 of 2000 draws. The next check shows that weight 0
        // is never drawn.
        Assert.InRange(drawn[1], 400, 600);
        Assert.Equal(2000, drawn[1] + drawn[2]);
        Assert.Equal("WeightedRandomValue({1, \"1\"}, {3, \"2\"}, {0, \"3\"})", weighted.DescribeValue);
    }

    [Fact]
    public void Weights_that_leave_no_choice()
    {
        // A single entry is returned even with weight 0. Several entries need a total above zero,
        // and an empty list throws a different exception.
        Assert.Equal(7, new WeightedRandomValue([new(0, new IntValue(7))]).ProvideIn(anywhere).AsIntOrZero());
        Assert.Throws<ArgumentOutOfRangeException>(() => new WeightedRandomValue([new(0, new IntValue(1)), new(0, new IntValue(2))]).ProvideIn(anywhere));
        Assert.Throws<ArgumentException>(() => new WeightedRandomValue().ProvideIn(anywhere));
    }
}
