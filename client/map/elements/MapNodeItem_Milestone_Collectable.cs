using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

/// <summary>A milestone with a reward, which is collected and shown while the pin waits.</summary>
public class MapNodeItem_Milestone_Collectable : MapNodeItem_Milestone
{
    private static readonly ILog log = LogManager.GetLogger(nameof(MapNodeItem_Milestone_Collectable));

    internal SoundEvent pickupCoins = Parts.Sound("Coins");
    internal SoundEvent pickupExp = Parts.Sound("Experience_Pickup");
    internal SoundEvent pickupPulse = Parts.Sound("Pulse");
    internal SoundEvent pickupSparks = Parts.Sound("Sparks");

    public new MapNode_Milestone_Collectable? data { get => base.data as MapNode_Milestone_Collectable; set => base.data = value; }
    public new MapCollectableMilestoneNodeDetail? detail { get => base.detail as MapCollectableMilestoneNodeDetail; set => base.detail = value; }

    /// <exception cref="OperationCanceledException">The backend hasn't confirmed the collection.</exception>
    public override async FrameTask AnimateVisited()
    {
        if (!visited && detail is { CanCollectReward: true })
            await Collect();
        await base.AnimateVisited();
    }

    public void PlaySfx(RunReward? reward)
    {
        if (!MapRewards.TryPlayPickup(reward, pickupCoins, pickupExp, pickupPulse, pickupSparks))
            log.Warn($"{nameof(MapNodeItem_Milestone_Collectable)}.{nameof(PlaySfx)}: no sfx for reward {reward}");
    }

    private async FrameTask Collect()
    {
        view.UnlockInputs();
        await view.actionQueue.EnqueueCollectMilestone(detail!.PathDetail!.ElementId, detail.ElementId, flush: true);
        // The travel must end here: once the path counts as seen, the pin never passes this milestone again.
        if (!detail.CollectedReward)
            throw new OperationCanceledException($"The reward of milestone {Id} was not collected.");
        await MapRewards.Display(detail.Reward is { } reward ? [reward] : []);
        DestroyToken.ThrowIfCancellationRequested();
        PlaySfx(detail.Reward);
        view.LockInputs();
    }
}
