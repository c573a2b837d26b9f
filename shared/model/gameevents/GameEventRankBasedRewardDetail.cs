/*
 * One reward of an event that depends on ranking, with a lower and an upper bound. Each bound has
 * its own flag, since a value of 0 alone can't show that a bound is absent.
 */
namespace OskelShared.Package.Model.GameEvents;

public class GameEventRankBasedRewardDetail : BaseRunRewardsResponse
{
    public string RewardEntryId { get; set; } = "";
    public bool Claimed { get; set; }
    public RankingType RankingType { get; set; }
    public bool HasMinimumRankingRequirement { get; set; }
    public bool HasMaximumRankingRequirement { get; set; }
    public float MinRankingRequirement { get; set; }
    public float MaxRankingRequirement { get; set; }
}
