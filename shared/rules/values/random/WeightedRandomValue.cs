/*
 * Picks one entry by its weight and hands its value to RandomPick, which evaluates it in the
 * current context.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>A random value of a list, chosen by weight.</summary>
[VantleDropdownPath("Random", "Weighted Random Value")]
[method: JsonConstructor]
public sealed class WeightedRandomValue(List<WeightedRandomValue.Entry>? entries) : RandomPick
{
    /// <summary>
    /// A null list, whether passed in or read from JSON, becomes an empty one.
    /// </summary>
    public List<Entry> Entries = entries ?? [];

    public WeightedRandomValue() : this(null) { }

    public override string DescribeValue => Entries.Count == 0
        ? $"WeightedRandomValue({NullValue.Instance.DescribeValue})"
        : $"WeightedRandomValue({string.Join(", ", Entries.Select(entry => $"{{{entry.Weight}, \"{entry.Value!.DescribeValue}\"}}"))})";

    /// <summary>
    /// Returns the value unevaluated, and null when the chosen entry has none.
    /// </summary>
    protected override IValue? Pick() => Entries.WeightedRandomElement(entry => entry.Weight).Value;

    [method: JsonConstructor]
    public sealed class Entry(uint weight, IValue? value)
    {
        /// <summary>
        /// Unsigned, so a weight cannot be negative; a new entry starts at 0.
        /// </summary>
        public uint Weight = weight;
        [DynamicContext, DynamicValueType] public IValue? Value = value;

        public Entry() : this(0, null) { }
    }
}
