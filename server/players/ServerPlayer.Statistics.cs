/*
 * Maps two kinds of statistic to the string keys of PlayerStatistics. A built-in one uses its enum
 * name, with the aggregation chosen by AggregationOf, while a defined one brings its own id,
 * aggregation and lifetime.
 */
namespace Trailvex.Server;

public sealed partial class ServerPlayer
{
    /// <summary>
    /// The enum name becomes the key in the database, so renaming a member would cut it off from
    /// its stored days.
    /// </summary>
    public void AddStatistic(BuiltInStatistic statistic, double value) => Statistics.Add(statistic.ToString(), value);
    public void AddStatistic(StatisticDefinition statistic, double value) => Statistics.Add(statistic.Id, value);

    public double GetCurrentStatisticValue(BuiltInStatistic statistic) => Statistics.All(statistic.ToString(), AggregationOf(statistic));
    public double GetRecentStatisticValue(BuiltInStatistic statistic) => Statistics.Recent(statistic.ToString(), AggregationOf(statistic));
    public StatisticTrend GetStatisticTrend(BuiltInStatistic statistic) => Statistics.Trend(statistic.ToString(), AggregationOf(statistic));

    /// <summary>
    /// A negative lifetime means no limit. Whole days count: 86,400 seconds on day 100 take in days
    /// 99 and 100.
    /// </summary>
    public double GetCurrentStatisticValue(StatisticDefinition statistic) => Statistics.All(statistic.Id, statistic.Aggregation, statistic.TtlSeconds);
    public double GetRecentStatisticValue(StatisticDefinition statistic) => Statistics.Recent(statistic.Id, statistic.Aggregation);
    public StatisticTrend GetStatisticTrend(StatisticDefinition statistic) => Statistics.Trend(statistic.Id, statistic.Aggregation);

    /// <summary>The baseline pace is averaged; other statistics are summed.</summary>
    private static AggregationType AggregationOf(BuiltInStatistic statistic) =>
        statistic == BuiltInStatistic.BaselinePace ? AggregationType.Average : AggregationType.Sum;
}
