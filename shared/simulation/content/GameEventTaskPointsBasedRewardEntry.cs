using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

public class GameEventTaskPointsBasedRewardEntry : GameEventRewardEntry
{
    [JsonIgnore, NumericValue] public IValue? RequiredEventTaskPointsValue = new IntValue(0);

    [CollectionLength(MinCount = 1)]
    public List<BaseReward> Rewards = [];

    [JsonIgnore]
    public IValue<IEternalGameEventTaskContext>? RequiredEventTaskPoints =>
        (IValue<IEternalGameEventTaskContext>?)RequiredEventTaskPointsValue;
}
