/*
 * Adds a required event score and a list of rewards to a reward entry, and reports a negative
 * score as a content problem.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

public class GameEventScoreBasedRewardEntry : GameEventRewardEntry, IAuthoredCheck
{
    [JsonIgnore, NumericValue] public IValue? RequiredEventScoreValue = new IntValue(0);

    [CollectionLength(MinCount = 1, AllowNullElements = false)]
    public List<BaseReward> Rewards = [];

    /// <summary>
    /// The cast throws when the authored value can't be used in an event context; null stays null.
    /// </summary>
    [JsonIgnore]
    public IValue<IEternalGameEventContext>? RequiredEventScore => (IValue<IEternalGameEventContext>?)RequiredEventScoreValue;

    public IEnumerable<string> Check()
    {
        // A null or non-numeric value passes unchecked.
        if (RequiredEventScoreValue is INumericValue number && number.AsDouble() < 0)
            yield return $"{nameof(RequiredEventScoreValue)} must be at least 0.";
    }
}
