/*
 * Offers several rewards, of which one can be claimed. CanClaimReward is the gate: nothing may be
 * chosen yet, and the node must be cleared or be where the player stands. ClaimTreasureRewardAsync
 * then records the choice, clears the node and queues the selection.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.PathroverMaps;

public class MapTreasurePlatformNodeDetail : MapPlatformNodeDetail, IMapTreasureNodeContext
{
    private Dictionary<string, RunReward>? rewardOptions;

    public string? ChosenRewardId { get; set; }
    public Dictionary<string, RunReward> RewardOptions { get => rewardOptions ??= []; set => rewardOptions = value; }

    [JsonIgnore] public bool RewardClaimed => !string.IsNullOrEmpty(ChosenRewardId);
    [JsonIgnore] public virtual bool CanClaimReward => !RewardClaimed && (Cleared || MapContext?.Player?.CurrentElement == this);

    /// <summary>The chosen reward; null when it can't be claimed.</summary>
    public virtual async FrameTask<RunReward?> ClaimTreasureRewardAsync(string rewardId)
    {
        // An unknown id changes nothing, so the player can still choose.
        if (!CanClaimReward || !RewardOptions.TryGetValue(rewardId, out var reward))
            return null;

        // Set before the await, so a second call made meanwhile finds the reward claimed and gets
        // null.
        ChosenRewardId = rewardId;
        Cleared = true;
        if (ActionQueue is { } queue)
            await queue.EnqueueSelectTreasure(ElementId, rewardId, flush: false);
        return reward;
    }
}
