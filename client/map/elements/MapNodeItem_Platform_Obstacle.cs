using Trailvex.Client.Datastore;
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Map;

/// <summary>A platform that blocks the way until the player has spent a pulse for each point of its health. Only the backend lowers the health.</summary>
public abstract class MapNodeItem_Platform_Obstacle : MapNodeItem_Platform
{
    private static readonly ILog log = LogManager.GetLogger(nameof(MapNodeItem_Platform_Obstacle));

    internal ParticleEffect glowVfx = null!;
    internal Label pulsePriceText = null!;
    internal PanelTypeAssetReference? storyPanel = new(MapPanels.PlatformStory);

    /// <summary>Marks a destroyed obstacle whose rewards wait for a tap.</summary>
    internal SceneObject claimableMark = null!;

    public new MapNode_Platform_Obstacle? data { get => base.data as MapNode_Platform_Obstacle; set => base.data = value; }
    public new MapObstaclePlatformNodeDetail? detail { get => base.detail as MapObstaclePlatformNodeDetail; set => base.detail = value; }

    /// <summary>The title and the body of the story for this kind of obstacle.</summary>
    protected abstract (IValue? Title, IValue? Body) StoryValues { get; }

    public override void Initialize(MapElementDetail? elementDetail)
    {
        base.Initialize(elementDetail);
        ShowPrice(detail?.Health ?? 0);
        ShowCleared(detail is { Cleared: true });
        claimableMark.SetActive(detail is { CanClaimRewards: true });
    }

    public override void SetVisited()
    {
        GlowWhileStanding();
        base.SetVisited();
    }

    public override FrameTask AnimateVisited()
    {
        GlowWhileStanding();
        return base.AnimateVisited();
    }

    /// <summary>Queues as many pulses as the player has and the obstacle takes. Returns the health that will remain.</summary>
    public async FrameTask<int> AttackObstacle()
    {
        var player = PlayerController.Instance;
        var pulse = await player.PulseItem.LoadCached();
        var spent = Math.Min(player.CountOfAllItem(pulse), detail!.Health);
        var remaining = detail.Health - spent;
        ShowPrice(remaining);
        log.Debug($"{nameof(AttackObstacle)}: Disabling input.");
        DataStoreValues.BlockMapInputs = true;
        await UseAttackItem(player.GetItemInstanceIdFromBaseItem(pulse)!, spent);
        return remaining;
    }

    /// <summary>One action for each pulse. Pulses stack in one item instance.</summary>
    public async FrameTask UseAttackItem(string pulseItemInstanceId, int numEnqueues)
    {
        for (var i = 0; i < numEnqueues; i++)
            await view.actionQueue.EnqueueUseItem(detail!.ElementId, pulseItemInstanceId, flush: false);
    }

    public async FrameTask ShowStoryModalIfAvailable(PanelStackSystem stack)
    {
        if (StoryData is not { } story || storyPanel == null)
            return;
        var title = await TextOf(StoryValues.Title) ?? "<Missing Title>";
        var body = await TextOf(StoryValues.Body) ?? "<Missing Body>";
        var modal = await MapModal.Push<PlatformStoryModalPVC, PlatformStoryModalPV, PlatformStoryModalPVC.EPlatformStoryModalResult>(
            storyPanel, pvc => pvc.Setup(story, title, body));
        await modal.PopFrom(stack);
    }

    protected static async FrameTask<int> CountOwnedPulses() =>
        PlayerController.Instance.CountOfAllItem(await PlayerController.Instance.PulseItem.LoadCached());

    /// <summary>Evaluates a story value with the detail as the context of this kind of obstacle.</summary>
    protected abstract ValueTask<IValue?> ProvideStoryValue(IValue value);

    /// <summary>
    /// Attacks, then flushes the queued pulses. If they destroy the obstacle, runs the clearing flow instead, which flushes them. On an expired map, where
    /// there is no second attack, pulses that don't destroy it are kept.
    /// </summary>
    protected async FrameTask AttackThenClear(Func<FrameTask> clearingFlow)
    {
        if (view.mainView.expired && await CountOwnedPulses() < detail!.Health)
            return;
        try
        {
            if (await AttackObstacle() > 0)
                await view.actionQueue.FlushActionsAsync(automatic: false);
            else
                await clearingFlow();
        }
        finally
        {
            ShowPrice(detail!.Health); // the batch may have been refused or lost
        }
    }

    private async FrameTask<string?> TextOf(IValue? value) =>
        value != null && detail != null && await ProvideStoryValue(value) is ITextValue text ? text.AsString() : null;

    private void ShowPrice(int pulses) => pulsePriceText.Text = $"<sprite=0>{pulses}";

    private void GlowWhileStanding()
    {
        if (detail is { Health: > 0 })
            glowVfx.Play();
    }
}
