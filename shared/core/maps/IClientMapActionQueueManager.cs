namespace OskelShared.Package.Core;

/// <summary>Queues map actions for the next batch to the backend; with <c>flush</c> the batch is sent at once.</summary>
public interface IClientMapActionQueueManager
{
    FrameTask EnqueueSelectTreasure(string treasureNodeElementId, string rewardOptionId, bool flush);
    FrameTask EnqueueSetPath(string pathElementId, bool flush);
    FrameTask EnqueueUpdateLastSeenState(string pathElementId, bool flush);
    FrameTask EnqueueCollectMilestone(string pathElementId, string collectableMilestoneElementId, bool flush);
    FrameTask EnqueueClaimClearNode(string clearedNodeElementId, bool flush);
    FrameTask EnqueueUseItem(string mapElementId, string itemInstanceId, bool flush);
    FrameTask EnqueueClaimAdReward(string mapElementId, bool flush);
}
