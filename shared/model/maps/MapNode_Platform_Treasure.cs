namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>The player picks one of three rewards.</summary>
public class MapNode_Platform_Treasure : MapNode_Platform
{
    public const int NumberOfChoices = 3;

    public List<TreasureRewardOption> RewardChoices = [];

    /// <summary>Gives every option an id of its own where it has none.</summary>
    public bool ValidateRewardChoices(List<TreasureRewardOption>? rewardChoices, out string errorMessage)
    {
        errorMessage = "";
        if (rewardChoices is not { Count: > 0 })
            return true;
        if (rewardChoices.Count != NumberOfChoices)
        {
            errorMessage = "There must be exactly 3 reward choices.";
            return false;
        }

        var seen = new HashSet<string>();
        foreach (var choice in rewardChoices)
        {
            while (!Guid.TryParse(choice.RewardId, out _) || seen.Contains(choice.RewardId))
                choice.RewardId = Guid.NewGuid().ToString();
            seen.Add(choice.RewardId);
        }
        return true;
    }

    internal override IEnumerable<string> Check(PathroverMap map) =>
        ValidateRewardChoices(RewardChoices, out var error) ? base.Check(map) : base.Check(map).Append(error);

    public class TreasureRewardOption
    {
        public string RewardId = Guid.NewGuid().ToString();
        [EternalPlayerContext] public BaseReward? Reward;
    }
}
