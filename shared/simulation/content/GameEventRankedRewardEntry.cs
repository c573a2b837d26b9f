/*
 * Grants rewards to a range of ranks in an event. Each end of the range is a value resolved in the
 * event's context, and null when that end is open.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

public class GameEventRankedRewardEntry : GameEventRewardEntry
{
    public RankingType TypeOfRanking;
    public bool NoMinimumRanking;
    [JsonIgnore, NumericValue] public IValue? MinRankingValue;
    public bool NoMaximumRanking;
    [JsonIgnore, NumericValue] public IValue? MaxRankingValue;

    [CollectionLength(MinCount = 1)]
    public List<BaseReward> Rewards = [];

    /// <summary>
    /// The flag wins over a value that is still filled in: NoMinimumRanking with a MinRankingValue
    /// of 5 gives null.
    /// </summary>
    [JsonIgnore]
    public IValue<IEternalGameEventContext>? MinRanking => NoMinimumRanking ? null : (IValue<IEternalGameEventContext>?)MinRankingValue;

    [JsonIgnore]
    public IValue<IEternalGameEventContext>? MaxRanking => NoMaximumRanking ? null : (IValue<IEternalGameEventContext>?)MaxRankingValue;
}
