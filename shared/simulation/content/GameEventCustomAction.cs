using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

[EternalGameEventContext]
public class GameEventCustomAction : CustomAction
{
    public List<GameEventCustomActionParameter> Parameters = [];

    [JsonIgnore]
    public ITrigger<IEternalGameEventContext>? Trigger => GenericMultiTrigger.GetSingleTrigger<IEternalGameEventContext>(Triggers);
}
