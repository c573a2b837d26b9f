/*
 * Keeps a player's statistics as one sum and count for each statistic and UTC day. The constructor
 * loads all of them, and reads are then answered from memory. Add folds a value into today's entry
 * and marks its key as changed. The reading methods differ in the range of days they hand to
 * Between, which makes the sum or average. On a save, Write stores just the entries that were
 * marked.
 */
namespace Trailvex.Server;

/// <summary>Sums and counts of each statistic, day by day.</summary>
public sealed class PlayerStatistics : PlayerPart
{
    /// <summary>
    /// Today is one of the seven: on day 100 the recent range is 94 to 100, and Trend compares it
    /// with 87 to 93.
    /// </summary>
    private const int RecentDays = 7;

    private readonly Dictionary<(string Statistic, long Day), (double Sum, int Count)> days;
    /// <summary>
    /// Each key here is also in days, which Write relies on when it looks up the totals.
    /// </summary>
    private readonly HashSet<(string Statistic, long Day)> changed = [];
    private readonly string player;
    private readonly TimeProvider time;

    internal PlayerStatistics(Sql sql, string titlePlayerId, TimeProvider time)
    {
        (player, this.time) = (titlePlayerId, time);
        days = sql.Query(
            "SELECT statistic, day, sum, count FROM statistics WHERE player = $1",
            row => (Key: (row.GetString(0), row.GetInt64(1)), Value: (row.GetDouble(2), row.GetInt32(3))),
            player).ToDictionary(row => row.Key, row => row.Value);
    }

    private long Today => time.GetUtcNow().DayNumber;

    public void Add(string statistic, double value)
    {
        // A single NaN or infinity would stay in the stored sum and spoil each later total that
        // includes the day.
        if (!double.IsFinite(value))
            throw new ArgumentOutOfRangeException(nameof(value), value, $"The statistic {statistic} can't take this value.");
        // A missing entry gives (0, 0), so the first value of a day needs no case of its own.
        var (sum, count) = days.GetValueOrDefault((statistic, Today));
        days[(statistic, Today)] = (sum + value, count + 1);
        changed.Add((statistic, Today));
        Changed();
    }

    /// <summary>The aggregate over all time, or over the last <paramref name="lifeSeconds"/>.</summary>
    public double All(string statistic, AggregationType aggregation, int lifeSeconds = -1) =>
        Between(statistic, aggregation, lifeSeconds < 0 ? 0 : time.GetUtcNow().AddSeconds(-lifeSeconds).DayNumber, long.MaxValue);

    /// <summary>Over the last seven days.</summary>
    public double Recent(string statistic, AggregationType aggregation) => Between(statistic, aggregation, Today - RecentDays + 1, Today);

    /// <summary>Compares the last seven days with the seven before.</summary>
    public StatisticTrend Trend(string statistic, AggregationType aggregation) =>
        (StatisticTrend)Recent(statistic, aggregation).CompareTo(Between(statistic, aggregation, Today - 2 * RecentDays + 1, Today - RecentDays));

    protected override void Write(Sql sql)
    {
        // The rows get the new totals, not increments, so writing the same entry twice does no
        // harm.
        foreach (var (statistic, day) in changed)
            sql.Execute(
                """
                INSERT INTO statistics (player, statistic, day, sum, count) VALUES ($1, $2, $3, $4, $5)
                ON CONFLICT (player, statistic, day) DO UPDATE SET sum = excluded.sum, count = excluded.count
                """,
                player, statistic, day, days[(statistic, day)].Sum, days[(statistic, day)].Count);
        changed.Clear();
    }

    /// <summary>
    /// Both first and last are included.
    /// </summary>
    private double Between(string statistic, AggregationType aggregation, long first, long last)
    {
        double sum = 0;
        var count = 0;
        foreach (var (key, value) in days)
        {
            if (key.Statistic != statistic || key.Day < first || key.Day > last)
                continue;
            sum += value.Sum;
            count += value.Count;
        }
        // An average weighs each added value equally, not each day: a day with sum 10 from 1 value
        // and a day with sum 20 from 4 give 30 / 5 = 6. Without values the result is 0.
        return aggregation == AggregationType.Sum ? sum : count == 0 ? 0 : sum / count;
    }
}
