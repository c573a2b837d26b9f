using System.Globalization;
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>How a statistic is shown.</summary>
public class StatisticDisplay
{
    [JsonIgnore] public bool ConvertToPreferredDistanceUnit;

    /// <summary>Screens put the player's distance unit into {0}.</summary>
    [JsonIgnore] public string Name = "";
    [JsonIgnore] public Sprite? Image;
    [JsonIgnore] public NumericDisplay DisplayStyle;

    public string ToString(double statisticValue) => DisplayStyle switch
    {
        NumericDisplay.Integer => statisticValue.ToString("N0", CultureInfo.InvariantCulture),
        NumericDisplay.Floating => statisticValue.ToString("F2", CultureInfo.InvariantCulture),
        NumericDisplay.Pace => PaceText(statisticValue),
        _ => statisticValue.ToString(CultureInfo.CurrentCulture),
    };

    public string ToStringPreferredUnit(double statisticValue, string preferredUnit) =>
        ToString(DistanceExtensions.GetDistanceInPreferredUnits(statisticValue, preferredUnit));

    /// <summary>Minutes and seconds for one unit of distance, of a speed in units per hour.</summary>
    private static string PaceText(double unitsPerHour)
    {
        if (unitsPerHour == 0)
            return "NA";
        var time = Durations.FromSeconds(3600 / unitsPerHour);
        return $"{(int)time.TotalMinutes:#0}'{time.Seconds:00}\"";
    }
}
