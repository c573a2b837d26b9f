/*
 * Reads variables from the container held by EventsController and statistics from the cached
 * player profile. Neither read starts a request, so results depend on what has been loaded before.
 * Variables can be changed in the local container, but adding to a statistic does nothing.
 */
using Trailvex.Client.Events;

namespace Trailvex.Client.Player;

// Variables and statistics. Nothing written here reaches the backend.
public partial class ThisClientEternalPlayerContext
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ThisClientEternalPlayerContext));

    /// <summary>Loaded with the live events; null until then.</summary>
    private static SerializableValueContainer? Variables => EventsController.Instance.PlayerVariablesData;

    /// <summary>
    /// A definition without a starting value gives null, even if a value is stored. With a starting
    /// value of 5, the result is 5 until the container is loaded and holds a value for this id.
    /// </summary>
    public IValue? GetValue(VariableDefinition variableDefinition) =>
        variableDefinition.StartingValue is { } start ? Variables?.GetOrDefaultValue(variableDefinition.Id, start) ?? start : null;

    public void SetValue(VariableDefinition variableDefinition, IValue? value)
    {
        // Before the container is loaded there is nowhere to keep the value, so it is dropped with
        // a warning and isn't stored later.
        if (Variables is not { } variables)
            log.Warn($"The player's variables aren't there yet: {variableDefinition.Name} keeps its value.");
        else
            variables.Store(variableDefinition, value);
    }

    public void SetValues(List<VariableValuePair>? variableValues) => this.SetNamed(variableValues);

    /// <summary>
    /// Does nothing, like the overload below, so the statistic reads the same afterwards.
    /// </summary>
    public void AddStatistic(BuiltInStatistic statistic, double value)
    {
    }

    public void AddStatistic(StatisticDefinition statistic, double value)
    {
    }

    /// <summary>
    /// Zero can also mean that no profile is cached or that the statistic is missing. The same
    /// holds for the other number getters, and None plays that part for trends.
    /// </summary>
    public double GetCurrentStatisticValue(BuiltInStatistic statistic) => Find(statistic)?.All ?? 0;
    public double GetRecentStatisticValue(BuiltInStatistic statistic) => Find(statistic)?.Recent ?? 0;
    public StatisticTrend GetStatisticTrend(BuiltInStatistic statistic) => Find(statistic)?.Trend ?? StatisticTrend.None;
    public double GetCurrentStatisticValue(StatisticDefinition statistic) => Find(statistic)?.All ?? 0;
    public double GetRecentStatisticValue(StatisticDefinition statistic) => Find(statistic)?.Recent ?? 0;
    public StatisticTrend GetStatisticTrend(StatisticDefinition statistic) => Find(statistic)?.Trend ?? StatisticTrend.None;

    private static PlayerStatisticDetail? Find(BuiltInStatistic statistic)
    {
        var statistics = Player.CachedLocalPlayerProfileResponse?.PlayerStatistics;
        // Only these four have a field in the profile. Any other built-in statistic gives null,
        // which the getters turn into 0 or None.
        return statistic switch
        {
            BuiltInStatistic.MissionsCompleted => statistics?.MissionsCompleted,
            BuiltInStatistic.EnemiesDefeated => statistics?.EnemiesDefeated,
            BuiltInStatistic.DistanceTraveled => statistics?.DistanceTraveled,
            BuiltInStatistic.BaselinePace => statistics?.BaselinePace,
            _ => null,
        };
    }

    /// <summary>
    /// Defined statistics are looked up by id in a dictionary, unlike the built-in ones with their
    /// own fields.
    /// </summary>
    private static PlayerStatisticDetail? Find(StatisticDefinition statistic) =>
        Player.CachedLocalPlayerProfileResponse?.AdditionalPlayerStatistics.GetValueOrDefault(statistic.Id);
}
