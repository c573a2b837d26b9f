/*
 * Holds the rewards that a treasure platform offers and checks their number and ids. Check reports
 * problems as text and leaves the count to ValidateRewardChoices. That method also writes new ids
 * into the choices it is given, so the order of the steps in Check matters.
 */
namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>The player picks one of three rewards.</summary>
public class MapNode_Platform_Treasure : MapNode_Platform
{
    public const int NumberOfChoices = 3;

    public List<TreasureRewardOption> RewardChoices = [];

    /// <summary>Whether there are three choices or none. Three get a new id each where theirs is missing or repeated.</summary>
    public bool ValidateRewardChoices(List<TreasureRewardOption>? rewardChoices, out string errorMessage)
    {
        errorMessage = "";
        // Null and an empty list both mean that there are no choices yet, which is allowed.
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
            // The first holder of a repeated id keeps it. With the ids A, A and one that is no
            // GUID, the first choice stays as it is and the other two get new ids.
            while (!Guid.TryParse(choice.RewardId, out _) || seen.Contains(choice.RewardId))
                choice.RewardId = Guid.NewGuid().ToString();
            seen.Add(choice.RewardId);
        }
        return true;
    }

    internal override IEnumerable<string> Check(PathroverMap map)
    {
        var ids = RewardChoices.Select(choice => choice.RewardId).ToList();
        foreach (var problem in base.Check(map))
            yield return problem;
        // Has to come before ValidateRewardChoices, which replaces missing and repeated ids when
        // there are three choices and would leave nothing to report.
        if (ids.Exists(id => !Guid.TryParse(id, out _)) || ids.Distinct().Count() < ids.Count)
            yield return "Every reward choice needs a GUID of its own as its RewardId.";
        if (!ValidateRewardChoices(RewardChoices, out var error))
            yield return error;
    }

    public class TreasureRewardOption
    {
        [RequiredInContent] public string RewardId = Guid.NewGuid().ToString();
        [EternalPlayerContext] public BaseReward? Reward;
    }
}
