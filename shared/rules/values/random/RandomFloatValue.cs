/*
 * Draws a float between Min and Max through RandomUtils whenever the base class is asked to
 * provide a value.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

[VantleDropdownPath("Random", "Random Float")]
[method: JsonConstructor]
public sealed class RandomFloatValue(float min, float max) : RandomNumericValue<float, FloatValue>(min, max)
{
    /// <summary>
    /// Both bounds start at 0 until they are assigned.
    /// </summary>
    public RandomFloatValue() : this(0, 0) { }

    public override string DescribeValue => $"RandomFloat({Min}, {Max})";

    protected override FloatValue CreateRandomValue() => new(RandomUtils.NextFloat(Min, Max));
}
