using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

[EternalGameEventContext]
public class GameEventCustomAction : CustomAction
{
    public List<GameEventCustomActionParameter> Parameters = [];

    /// <summary>For an action that replaces the event's tasks: new tasks would pay again, so clients may run it only until they claim a task reward.</summary>
    [JsonIgnore] public bool RefusedOnceATaskIsClaimed;

    [JsonIgnore]
    public ITrigger<IEternalGameEventContext>? Trigger => GenericMultiTrigger.GetSingleTrigger<IEternalGameEventContext>(Triggers);
}
