/*
 * Evaluates OfDateTimeValue, reads the result as Unix seconds and keeps only the time within that
 * UTC day. Both evaluation paths share TimeOfDay, which gives NullValue when the value is not
 * numeric.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>The time of day of a date, in UTC.</summary>
[VantleDropdownPath("Date & Time", "TimeSpan Offset Into The Day")]
[method: JsonConstructor]
public sealed class GetTimeSpanSinceMidnightOfDateTime(IValue? ofDateTimeValue) : ComputedValue,
    IProvidedInBattle<TimeSpanValue>,
    IProvidedInPersistence<TimeSpanValue>
{
    [DynamicContext, DateTimeUtcValue] public IValue? OfDateTimeValue = ofDateTimeValue;

    public GetTimeSpanSinceMidnightOfDateTime() : this(null) { }

    public override string DescribeValue => $"TimeSpanSinceMidnight({OfDateTimeValue?.DescribeValue ?? "<undefined>"})";

    protected internal override IValue Provide<C>(C context) => TimeOfDay(OfDateTimeValue.ProvideIn(context));

    protected internal override async ValueTask<IValue?> ProvideAsync<C>(C context) => TimeOfDay(await OfDateTimeValue.ProvideInAsync(context));

    /// <summary>
    /// For 90000 seconds, a day and an hour, the result is 01:00:00; -1 falls on the last day of
    /// 1969 and gives 23:59:59.
    /// </summary>
    private static IValue TimeOfDay(IValue? date) => date is INumericValue seconds
        ? new TimeSpanValue(DateTimeOffset.FromUnixTimeSeconds(seconds.AsLong()).TimeOfDay)
        : NullValue.Instance;
}
