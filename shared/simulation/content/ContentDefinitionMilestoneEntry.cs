/*
 * Takes a place in a mission's objective list without being an objective: both waits are zero, and
 * its triggers are combined into a single one each time OnMilestoneReached is read.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>Fires triggers between two objectives.</summary>
public class ContentDefinitionMilestoneEntry : BaseJsonObject, IContentDefinitionObjectiveEntry
{
    [JsonIgnore, GameContext] public List<ITrigger> OnMilestoneReachedTriggers = [];

    [JsonIgnore] public TimeSpan WaitTimeBeforeStart => TimeSpan.Zero;
    [JsonIgnore] public TimeSpan WaitTimeAfterEnd => TimeSpan.Zero;

    [JsonIgnore]
    public ITrigger<IGameContext>? OnMilestoneReached => GenericMultiTrigger.GetSingleTrigger<IGameContext>(OnMilestoneReachedTriggers);
}
