/*
 * Keeps a duration as a double of seconds and builds the TimeSpan from it on each read. Numeric
 * readings take the stored seconds directly, whereas text, equality and ordering go through the
 * coarser Value.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>A duration: exact in its numeric readings, whole milliseconds where it is compared or shown.</summary>
[ConcreteValueType]
[VantleDropdownPath("Date & Time", "Time Span")]
public sealed class TimeSpanValue : ConcreteValue<TimeSpanValue>, INumericValue
{
    /// <summary>The duration in seconds.</summary>
    [Authored] private double ValueAsDouble;

    public TimeSpanValue() { }
    public TimeSpanValue(TimeSpan value) => Value = value;

    [JsonProperty]
    public TimeSpan Value
    {
        get => Durations.FromSeconds(ValueAsDouble);
        set => ValueAsDouble = value.TotalSeconds;
    }

    public override string DescribeValue => AsString();
    /// <summary>
    /// The "c" format does not depend on culture: 90 seconds reads as 00:01:30.
    /// </summary>
    public string AsString() => Value.ToString("c");
    public int AsInt() => NumberConversions.ToInt32(ValueAsDouble);
    public long AsLong() => NumberConversions.ToInt64(ValueAsDouble);
    public float AsFloat() => (float)ValueAsDouble;
    public double AsDouble() => ValueAsDouble;

    /// <summary>
    /// Spans of 1.0001 and 1.0002 seconds are equal here because both fall on the same millisecond,
    /// though AsDouble tells them apart.
    /// </summary>
    public override bool IsEqualTo(IValue? other) => other is TimeSpanValue span && Value == span.Value;
    /// <summary>
    /// A plain number is not taken as seconds: against a DoubleValue of 30 all four tests give
    /// false, whatever the span.
    /// </summary>
    public bool IsGreaterThanOrEqualTo(IComparableValue? other) => other is TimeSpanValue span && Value >= span.Value;
    public bool IsLessThanOrEqualTo(IComparableValue? other) => other is TimeSpanValue span && Value <= span.Value;
    public bool IsGreaterThan(IComparableValue? other) => other is TimeSpanValue span && Value > span.Value;
    public bool IsLessThan(IComparableValue? other) => other is TimeSpanValue span && Value < span.Value;
}
