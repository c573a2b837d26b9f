using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>The number of a day of UTC, counted from 1970, or the days of a duration.</summary>
[VantleDropdownPath("Date & Time")]
[method: JsonConstructor]
public sealed class CalculateNumberOfDays(IValue? currentTime) : CountOfTimeUnits(currentTime)
{
    public CalculateNumberOfDays() : this(null) { }

    public override string DescribeValue => CountsFromNow ? "CurrentDayNumberAsInteger()" : $"CalculateNumberOfDays({CurrentTime!.DescribeValue})";

    protected override int SecondsOfUnit => 86400;
}
