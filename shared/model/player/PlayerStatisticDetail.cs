namespace OskelShared.Package.Model.Player;

/// <summary>A statistic lately and over all time.</summary>
public class PlayerStatisticDetail : BaseJsonObject
{
    public double Recent { get; set; }
    public double All { get; set; }
    public StatisticTrend Trend { get; set; }
}
