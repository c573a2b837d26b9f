/*
 * A milestone with a single reward, whose claim may yield null.
 */
namespace OskelShared.Package.Simulation;

public interface IMapPathCollectableMilestoneContext : IMapPathMilestoneContext
{
    bool RewardClaimed { get; }
    FrameTask<RunReward?> ClaimRewardAsync();
}
