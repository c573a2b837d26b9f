/*
 * Bundles the separate reads of a statistics context into detail records. GetProfileStatistics and
 * GetCustomStatistics both go through the GetStatistic overloads, so the mapping of recent,
 * all-time and trend values sits in those two. Nothing is cached: each call reads the context
 * again.
 */
namespace OskelShared.Package.Simulation;

public static class StatisticsContextExtensions
{
    public static PlayerStatisticDetail GetStatistic(this IStatisticsContext context, BuiltInStatistic statistic) => new()
    {
        Recent = context.GetRecentStatisticValue(statistic),
        All = context.GetCurrentStatisticValue(statistic),
        Trend = context.GetStatisticTrend(statistic),
    };

    /// <summary>
    /// Must fill the same three fields as the overload for built-in statistics; GetCustomStatistics
    /// hands this one to ToDictionary to make its values.
    /// </summary>
    public static PlayerStatisticDetail GetStatistic(this IStatisticsContext context, StatisticDefinition statistic) => new()
    {
        Recent = context.GetRecentStatisticValue(statistic),
        All = context.GetCurrentStatisticValue(statistic),
        Trend = context.GetStatisticTrend(statistic),
    };

    public static PlayerProfileStatistics GetProfileStatistics(this IStatisticsContext context) => new()
    {
        MissionsCompleted = context.GetStatistic(BuiltInStatistic.MissionsCompleted),
        EnemiesDefeated = context.GetStatistic(BuiltInStatistic.EnemiesDefeated),
        DistanceTraveled = context.GetStatistic(BuiltInStatistic.DistanceTraveled),
        BaselinePace = context.GetStatistic(BuiltInStatistic.BaselinePace),
    };

    /// <summary>The statistics by their ids, each once.</summary>
    public static Dictionary<string, PlayerStatisticDetail> GetCustomStatistics(this IStatisticsContext context, IEnumerable<StatisticDefinition> statistics) =>
        statistics.Distinct().ToDictionary(statistic => statistic.Id!, context.GetStatistic);
}
