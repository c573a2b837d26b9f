/*
 * Draws an int through RandomUtils on each evaluation; to include 6 in a roll starting at 1, the
 * bounds must be 1 and 7.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>A whole number below the upper bound.</summary>
[VantleDropdownPath("Random", "Random Int")]
[method: JsonConstructor]
public sealed class RandomIntValue(int min, int max) : RandomNumericValue<int, IntValue>(min, max)
{
    public RandomIntValue() : this(0, 0) { }

    public override string DescribeValue => $"RandomInt({Min}, {Max})";

    protected override IntValue CreateRandomValue() => new(RandomUtils.NextInt(Min, Max));
}
