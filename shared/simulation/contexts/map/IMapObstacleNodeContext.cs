/*
 * A node with health and two separate reward claims, normal and ad bonus, each with its own flag
 * and asynchronous call.
 */
namespace OskelShared.Package.Simulation;

public interface IMapObstacleNodeContext : IMapNodeContext
{
    int Health { get; }
    int StartingHealth { get; }
    bool CanClaimRewards { get; }
    bool HasAdBonusRewards { get; }
    void SetHealth(int health);
    void AddHealth(int health);
    FrameTask<List<RunReward>> ClaimRewardsAsync();
    FrameTask<List<RunReward>> ClaimAdBonusRewardsAsync();
}
