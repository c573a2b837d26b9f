/*
 * Adds a required number of task points and a list of rewards to a reward entry, and reports a
 * negative requirement as a content problem.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

public class GameEventTaskPointsBasedRewardEntry : GameEventRewardEntry, IAuthoredCheck
{
    [JsonIgnore, NumericValue] public IValue? RequiredEventTaskPointsValue = new IntValue(0);

    [CollectionLength(MinCount = 1)]
    public List<BaseReward> Rewards = [];

    /// <summary>
    /// Throws when the authored value can't be used in a task context; null stays null.
    /// </summary>
    [JsonIgnore]
    public IValue<IEternalGameEventTaskContext>? RequiredEventTaskPoints =>
        (IValue<IEternalGameEventTaskContext>?)RequiredEventTaskPointsValue;

    public IEnumerable<string> Check()
    {
        if (RequiredEventTaskPointsValue is INumericValue number && number.AsDouble() < 0)
            yield return $"{nameof(RequiredEventTaskPointsValue)} must be at least 0.";
    }
}
