/*
 * Defines a custom statistic by its default value, aggregation, expiry and display. The type of
 * the default value serves as the statistic's type, which the IsAssignableFrom methods compare
 * with a variable's or another statistic's.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>A custom statistic.</summary>
public class StatisticDefinition : GameData
{
    /// <summary>
    /// When off, TtlSeconds is -1 whatever expiryTime holds; when on, one day gives 86400.
    /// </summary>
    [JsonIgnore] public bool StatisticsExpireAfterSomeAmountOfTime;
    [Authored] private InspectorTimeSpan expiryTime = new();
    public INumericValue? DefaultValue;
    public AggregationType Aggregation;
    public StatisticDisplay Display = new();

    /// <summary>How long a value is kept; -1 for ever.</summary>
    public int TtlSeconds => StatisticsExpireAfterSomeAmountOfTime ? (int)expiryTime.GetTimeSpan().TotalSeconds : -1;

    [JsonIgnore]
    public Type? StatisticBaseType => DefaultValue?.GetType();

    /// <summary>
    /// A missing variable or type gives false before DefaultValue is read; past that point
    /// DefaultValue has to be set.
    /// </summary>
    public bool IsAssignableFrom(VariableDefinition? other) =>
        other?.VariableBaseType is { } type && DefaultValue!.GetType().IsAssignableFrom(type);

    public bool IsAssignableFrom(StatisticDefinition? other) =>
        other?.StatisticBaseType is { } type && DefaultValue!.GetType().IsAssignableFrom(type);
}
