/*
 * Stores an instant as separate calendar and clock fields in DateTimeUtc and rebuilds it from them
 * on each read of Value. The numeric readings go through AsLong, while text and comparisons use
 * Value itself.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>An instant in whole seconds of UTC.</summary>
[ConcreteValueType]
[VantleDropdownPath("Date & Time", "UTC Date And Time")]
public sealed class DateTimeUtcValue : ConcreteValue<DateTimeUtcValue>, INumericValue
{
    [Authored] internal DateTimeConfig DateTimeUtc = new();

    public DateTimeUtcValue() { }
    /// <summary>
    /// Converts first because the setter copies the clock fields without looking at the offset:
    /// 14:00 at +02:00 is stored as 12:00.
    /// </summary>
    public DateTimeUtcValue(DateTimeOffset instant) => Value = instant.ToUniversalTime();

    /// <summary>A day and time of the calendar; fractions of a second are dropped.</summary>
    [JsonProperty]
    public DateTimeOffset Value
    {
        get => DateTimeUtc.UtcDateTime;
        set
        {
            DateTimeUtc.Date.Year = value.Year;
            // Month counts from zero, so calendar month 3 is stored as 2.
            DateTimeUtc.Date.Month = (Month)(value.Month - 1);
            DateTimeUtc.Date.Day = value.Day;
            DateTimeUtc.Time.Hour = value.Hour;
            DateTimeUtc.Time.Minute = value.Minute;
            DateTimeUtc.Time.Second = value.Second;
            // Hour keeps its 24-hour number. This only marks the half of the day, and 12 is the
            // first Pm hour.
            DateTimeUtc.Time.AmPm = value.Hour > 11 ? TimeAmPm.Pm : TimeAmPm.Am;
        }
    }

    public override string DescribeValue => AsString();
    public string AsString() => Value.ToString("yyyy-MM-dd'T'HH:mm:ss'Z'");

    /// <summary>Unix seconds, wrapping to 0 when they overflow an int.</summary>
    public int AsInt() => (int)(AsLong() % int.MaxValue);
    public long AsLong() => Value.ToUnixTimeSeconds();
    /// <summary>
    /// A float has 24 significant bits, so 1,700,000,001 reads as 1,700,000,000.
    /// </summary>
    public float AsFloat() => AsLong();
    public double AsDouble() => AsLong();

    public override bool IsEqualTo(IValue? other) => other is DateTimeUtcValue date && Value == date.Value;
    /// <summary>
    /// Dates are ordered only against dates: a plain number gives false in all four tests, even one
    /// equal to AsLong.
    /// </summary>
    public bool IsGreaterThanOrEqualTo(IComparableValue? other) => other is DateTimeUtcValue date && Value >= date.Value;
    public bool IsLessThanOrEqualTo(IComparableValue? other) => other is DateTimeUtcValue date && Value <= date.Value;
    public bool IsGreaterThan(IComparableValue? other) => other is DateTimeUtcValue date && Value > date.Value;
    public bool IsLessThan(IComparableValue? other) => other is DateTimeUtcValue date && Value < date.Value;
}
