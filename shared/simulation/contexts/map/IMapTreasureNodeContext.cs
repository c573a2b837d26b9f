/*
 * A node whose reward is claimed by id; the result may be null.
 */
namespace OskelShared.Package.Simulation;

public interface IMapTreasureNodeContext : IMapNodeContext
{
    bool CanClaimReward { get; }
    FrameTask<RunReward?> ClaimTreasureRewardAsync(string rewardId);
}
