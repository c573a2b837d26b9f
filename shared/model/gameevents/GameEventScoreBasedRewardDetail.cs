/*
 * One reward with the score it takes and whether it is claimed, used by events and tasks alike.
 */
namespace OskelShared.Package.Model.GameEvents;

public class GameEventScoreBasedRewardDetail : BaseRunRewardsResponse
{
    public string RewardEntryId { get; set; } = "";
    public bool Claimed { get; set; }
    public int ScoreRequiredToClaim { get; set; }
}
