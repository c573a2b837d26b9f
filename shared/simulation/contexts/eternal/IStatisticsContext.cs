namespace OskelShared.Package.Simulation;

/// <summary>Counts statistics: the current value is that of all time, the recent one that of the last period.</summary>
public interface IStatisticsContext
{
    void AddStatistic(BuiltInStatistic statistic, double value);
    void AddStatistic(StatisticDefinition statistic, double value);
    double GetCurrentStatisticValue(BuiltInStatistic statistic);
    double GetRecentStatisticValue(BuiltInStatistic statistic);
    StatisticTrend GetStatisticTrend(BuiltInStatistic statistic);
    double GetCurrentStatisticValue(StatisticDefinition statistic);
    double GetRecentStatisticValue(StatisticDefinition statistic);
    StatisticTrend GetStatisticTrend(StatisticDefinition statistic);
}
