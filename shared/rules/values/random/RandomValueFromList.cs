/*
 * Picks one list entry and leaves its evaluation in the current context to RandomPick.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>A uniformly random value of a list; <see cref="NullValue"/> for an empty list.</summary>
[VantleDropdownPath("Random", "Random Value From List")]
[method: JsonConstructor]
public sealed class RandomValueFromList(List<IValue>? values) : RandomPick
{
    [DynamicContext, DynamicValueType] public List<IValue> Values = values ?? [];

    public RandomValueFromList() : this(null) { }

    public override string DescribeValue => $"RandomListValue({{{string.Join(", ", Values.Select(value => value.DescribeValue))}}})";

    /// <summary>
    /// The empty case comes first because there is no entry to index. The upper bound is exclusive,
    /// so three values give index 0, 1 or 2.
    /// </summary>
    protected override IValue? Pick() => Values.Count == 0 ? NullValue.Instance : Values[RandomUtils.NextInt(0, Values.Count)];
}
