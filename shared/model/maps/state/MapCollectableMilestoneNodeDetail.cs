using Newtonsoft.Json;

namespace OskelShared.Package.Model.PathroverMaps;

public class MapCollectableMilestoneNodeDetail : MapMilestoneNodeDetail, IMapPathCollectableMilestoneContext
{
    public bool CanCollectReward { get; set; }
    public bool CollectedReward { get; set; }
    public RunReward? Reward { get; set; }

    [JsonIgnore] public virtual bool RewardClaimed => CollectedReward;

    /// <summary>Null when the reward can't be collected. The backend's next response marks it as collected.</summary>
    public virtual async FrameTask<RunReward?> ClaimRewardAsync()
    {
        if (!CanCollectReward)
            return null;
        if (ActionQueue is { } queue)
            await queue.EnqueueCollectMilestone(PathDetail!.ElementId, ElementId, flush: false);
        return Reward;
    }
}
