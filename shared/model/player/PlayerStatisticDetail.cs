namespace OskelShared.Package.Model.Player;

/// <summary>The recent and all-time values of a statistic.</summary>
public class PlayerStatisticDetail : BaseJsonObject
{
    public double Recent { get; set; }
    public double All { get; set; }
    public StatisticTrend Trend { get; set; }
}
