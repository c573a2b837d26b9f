using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

public class GameEventScoreBasedRewardEntry : GameEventRewardEntry
{
    [JsonIgnore, NumericValue] public IValue? RequiredEventScoreValue = new IntValue(0);

    [CollectionLength(MinCount = 1, AllowNullElements = false)]
    public List<BaseReward> Rewards = [];

    [JsonIgnore]
    public IValue<IEternalGameEventContext>? RequiredEventScore => (IValue<IEternalGameEventContext>?)RequiredEventScoreValue;
}
