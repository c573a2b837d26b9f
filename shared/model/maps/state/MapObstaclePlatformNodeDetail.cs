/*
 * Tracks an obstacle on a player's map: its health, the rewards for clearing it and the bonus
 * rewards for an ad. The clearing rewards can be claimed once health is below 1, and the bonus
 * only after that claim. A claim sets its flag on this object and, where there is a client queue,
 * also queues the matching action.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.PathroverMaps;

public class MapObstaclePlatformNodeDetail : MapPlatformNodeDetail, IMapDestructibleObstacleNodeContext
{
    private List<RunReward>? rewards;
    private List<RunReward>? adRewards;

    public virtual int Health { get; set; }
    public virtual int StartingHealth { get; set; }
    public bool RewardsClaimed { get; set; }
    public bool AdBonusRewardsClaimed { get; set; }
    public virtual bool HasAdBonusRewards { get; set; }
    public bool AdBonusRewardsUnlocked { get; set; }
    public List<RunReward> Rewards { get => rewards ??= []; set => rewards = value; }
    public List<RunReward> AdRewards { get => adRewards ??= []; set => adRewards = value; }

    /// <summary>
    /// Tests for less than 1 and not for exactly 0, because AddHealth does not clamp: a health of 3
    /// and a change of -5 give -2, which is claimable too.
    /// </summary>
    [JsonIgnore] public virtual bool CanClaimRewards => !RewardsClaimed && Health < 1;

    /// <summary>
    /// Turns true when the clearing rewards are claimed and the bonus is unlocked, in either order,
    /// and false again once the bonus is claimed.
    /// </summary>
    [JsonIgnore]
    public bool CanClaimAdBonusRewards => HasAdBonusRewards && RewardsClaimed && !AdBonusRewardsClaimed && AdBonusRewardsUnlocked;

    public virtual void SetHealth(int health) => Health = health;

    /// <summary>A negative amount damages.</summary>
    public virtual void AddHealth(int health) => Health += health;

    public virtual async FrameTask<List<RunReward>> ClaimRewardsAsync()
    {
        // The caller gets an empty list, not null, and no action is queued.
        if (!CanClaimRewards)
            return [];

        // Set before the wait, so that a second call made while the action is being queued gets an
        // empty list and doesn't queue the claim twice.
        RewardsClaimed = true;
        if (ActionQueue is { } queue)
            await queue.EnqueueClaimClearNode(ElementId, flush: false);
        return Rewards;
    }

    public virtual async FrameTask<List<RunReward>> ClaimAdBonusRewardsAsync()
    {
        if (!CanClaimAdBonusRewards)
            return [];

        // Marked before the wait for the same reason as the clearing claim: CanClaimAdBonusRewards
        // is false from here on.
        AdBonusRewardsClaimed = true;
        if (ActionQueue is { } queue)
            await queue.EnqueueClaimAdReward(ElementId, flush: false);
        return AdRewards;
    }
}
