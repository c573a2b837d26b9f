/*
 * Describes one objective of a mission with the waits around it. The objective is stored as a
 * value and resolved against the running game, so the choice can depend on the game's state.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

public class ContentDefinitionObjectiveEntry : BaseJsonObject, IContentDefinitionObjectiveEntry
{
    /// <summary>
    /// Json.NET skips private fields unless they are marked, hence JsonProperty. Only these seconds
    /// are serialized: a stored 2.5 reads as 2.5 seconds, and setting a TimeSpan of 1:30 stores 90.
    /// </summary>
    [Authored, JsonProperty] private double waitTimeBeforeStart;
    [Authored, JsonProperty] private double waitTimeAfterEnd;
    [GameContext, ObjectiveValue] public IValue? ObjectiveValue;

    [JsonIgnore]
    public TimeSpan WaitTimeBeforeStart
    {
        get => Durations.FromSeconds(waitTimeBeforeStart);
        set => waitTimeBeforeStart = value.TotalSeconds;
    }

    [JsonIgnore]
    public TimeSpan WaitTimeAfterEnd
    {
        get => Durations.FromSeconds(waitTimeAfterEnd);
        set => waitTimeAfterEnd = value.TotalSeconds;
    }

    /// <summary>The objective to play now, or null.</summary>
    public BaseObjective? ResolveDynamicObjectiveValue(IGameContext gameContext) =>
        ((IValue<IGameContext>?)ObjectiveValue)?.ProvideValue(gameContext) is ObjectiveValue objective ? objective.TheValue : null;
}
