/*
 * Draws a double between Min and Max through RandomUtils whenever the base class is asked to
 * provide a value.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

[VantleDropdownPath("Random", "Random Double")]
[method: JsonConstructor]
public sealed class RandomDoubleValue(double min, double max) : RandomNumericValue<double, DoubleValue>(min, max)
{
    /// <summary>
    /// Both bounds start at 0 until they are assigned.
    /// </summary>
    public RandomDoubleValue() : this(0, 0) { }

    public override string DescribeValue => $"RandomDouble({Min}, {Max})";

    protected override DoubleValue CreateRandomValue() => new(RandomUtils.NextDouble(Min, Max));
}
