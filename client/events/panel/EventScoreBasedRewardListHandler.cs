using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>One row for each score tier: the first three in one container, the rest in a second.</summary>
public class EventScoreBasedRewardListHandler : ListHandler, ILayout<EventScoreBasedRewardListHandler>
{
    private const int RowOneCapacity = 3;

    internal RectTransform rowOne = null!;
    internal RectTransform rowTwo = null!;

    /// <summary>Called when the backend has paid a row's reward, before the reward pages.</summary>
    internal Action? RewardClaimed { get; set; }

    public static Element Layout(EventScoreBasedRewardListHandler v)
    {
        var (first, second) = (Ui.Column().Gap(12), Ui.Column().Gap(12));
        (v.rowOne, v.rowTwo) = (first.Transform, second.Transform);
        (v.ContentRoot, v.template) = (v.rowOne, Ui.Template<EventScoreBasedRewardListItem>());
        return Ui.Column(first, second).Gap(12);
    }

    public FrameTask CreateOrUpdateFromPool(
        GameEventDetail eventDetail, GameEventScoreBasedRewardDetail detail, string rewardEntryId, bool claimable, int tier, string eventContextId)
    {
        var row = (EventScoreBasedRewardListItem)CreateOrUpdateFromPool();
        if (row.Transform.Parent != ContentRoot)
            row.Transform.SetParent(ContentRoot, keepWorldPlacement: false); // a pooled row is still in the container of its last use
        ChooseContainer();
        return row.SetupAsync(eventDetail, detail, rewardEntryId, claimable, tier, eventContextId);
    }

    public override void DespawnAll()
    {
        base.DespawnAll();
        ChooseContainer();
    }

    public override void Despawn(ListItem entity)
    {
        base.Despawn(entity);
        ChooseContainer();
    }

    private void ChooseContainer() => ContentRoot = AllEntries.Count < RowOneCapacity ? rowOne : rowTwo;
}
