using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>The number of an hour of UTC, counted from 1970, or the hours of a duration.</summary>
[VantleDropdownPath("Date & Time", "Calculate Number Of Hours From Time")]
[method: JsonConstructor]
public sealed class CalculateNumberOfHours(IValue? currentTime) : CountOfTimeUnits(currentTime)
{
    public CalculateNumberOfHours() : this(null) { }

    public override string DescribeValue => CountsFromNow ? "CurrentHourNumberAsInteger()" : $"CalculateNumberOfHours({CurrentTime!.DescribeValue})";

    protected override int SecondsOfUnit => 3600;
}
