/*
 * Runs a platform with a chest. The pin's arrival opens the chest through SetVisited or
 * AnimateVisited, while a click pushes one of two modals, depending on whether the player stands
 * here. The look is worked out in ShowLook from isOpen and the current detail, so it has to run
 * again whenever either changes. A choice made in the reward modal passes to Claim, which queues
 * it and displays the reward once the detail names it as chosen.
 */
using Trailvex.Client.Utility;
using static Trailvex.Client.Map.TreasureChestRewardPVC;
using static Trailvex.Client.Map.TreasureTooFarPVC;

namespace Trailvex.Client.Map;

/// <summary>A platform with a chest, from which the player who stands on it chooses one reward.</summary>
public class MapNodeItem_Platform_Treasure : MapNodeItem_Platform
{
    private const string ChestFlow = $"{nameof(MapNodeItem_Platform_Treasure)}.{nameof(TreasureChestRewardAsync)}";

    private static readonly ILog log = LogManager.GetLogger(nameof(MapNodeItem_Platform_Treasure));

    internal CanvasGroup claimableGroup = null!;
    internal PanelTypeAssetReference treasureChestRewardPanel = new(MapPanels.TreasureChest);
    internal PanelTypeAssetReference treasureTooFarAwayPanel = new(MapPanels.TreasureTooFar);
    internal ParticleEffect glowVfx = null!;

    /// <summary>The pin has arrived here. A later map detail doesn't close the chest again.</summary>
    private bool isOpen;

    /// <summary>
    /// The cast gives null for data of another type, so readers must allow for null even when the
    /// base holds something.
    /// </summary>
    public new MapNode_Platform_Treasure? data { get => base.data as MapNode_Platform_Treasure; set => base.data = value; }
    public new MapTreasurePlatformNodeDetail? detail { get => base.detail as MapTreasurePlatformNodeDetail; set => base.detail = value; }

    public override void Initialize(MapElementDetail? elementDetail)
    {
        base.Initialize(elementDetail);
        ShowLook();
    }

    public override void SetVisited()
    {
        SetDisplayState();
        base.SetVisited();
    }

    public override FrameTask AnimateVisited()
    {
        SetDisplayState();
        return base.AnimateVisited();
    }

    /// <summary>
    /// Without a detail, or with a cleared one, the click completes at once. The element is
    /// compared inside the lambda, so the modal is picked when RunEncounter calls it, not when the
    /// click arrives.
    /// </summary>
    public override FrameTask OnClick() => CanAutoClick && detail is { Cleared: false } treasure
        ? view.RunEncounter(() => isCurrentElement ? TreasureChestRewardAsync(treasure) : TreasureTooFarAsync(treasure))
        : FrameTask.CompletedTask;

    /// <summary>The look while the pin stands here: open, with or without its rewards.</summary>
    public void SetDisplayState()
    {
        if (detail is { CanClaimReward: true })
            glowVfx.Play();
        isOpen = true;
        ShowLook();
    }

    public async FrameTask TreasureTooFarAsync(MapTreasurePlatformNodeDetail treasure)
    {
        // The modal only informs, so Cancelled is the one answer it accepts. A modal that was not
        // displayed carries a default result, which is why Displayed is tested before the check.
        await using var modal = await MapModal.Push<TreasureTooFarPVC, TreasureTooFarPV, ETreasureTooFarModalResult>(
            treasureTooFarAwayPanel, pvc => pvc.Setup(distanceAway, [.. treasure.RewardOptions.Values]));
        var result = modal.Result;
        if (modal.Displayed)
            ArgumentOutOfRangeException.ThrowIfNotEqual((int)result, (int)ETreasureTooFarModalResult.Cancelled, nameof(result));
    }

    public async FrameTask TreasureChestRewardAsync(MapTreasurePlatformNodeDetail treasure)
    {
        // The modal stays on the stack until this method ends, so the claim and the reward display
        // run before it is popped.
        await using var modal = await MapModal.Push<TreasureChestRewardPVC, TreasureChestRewardPV, (ETreasureRewardResult, string?)>(
            treasureChestRewardPanel, pvc => pvc.Setup(treasure));
        var (result, rewardId) = modal.Result;
        if (!modal.Displayed)
            log.Info($"{ChestFlow}: Not claiming treasure reward because the modal was not displayed.");
        else if (result != ETreasureRewardResult.Selected)
            log.Info($"{ChestFlow}: The user cancelled the treasure selection.");
        else if (rewardId == null || !treasure.RewardOptions.TryGetValue(rewardId, out var reward))
            log.Info($"{ChestFlow}: No reward with id {rewardId} found in treasure node {treasure.ElementId} details.");
        else
            await Claim(rewardId, reward);
    }

    private void ShowLook()
    {
        ShowCleared(detail is { Cleared: true });
        // Both conditions are needed: a claimable chest that the pin has not reached keeps its
        // rewards at alpha 0.
        claimableGroup.Alpha = isOpen && detail is { CanClaimReward: true } ? 1 : 0;
        if (isOpen)
            unclearedGroup.Alpha = 0;
    }

    private async FrameTask Claim(string rewardId, RunReward reward)
    {
        await view.actionQueue.EnqueueSelectTreasure(Id, rewardId, flush: true);
        // The detail is read again after the queue has been awaited. If it is gone or names
        // another reward, nothing is displayed and the glow is not stopped.
        if (detail?.ChosenRewardId != rewardId)
            return;
        await MapRewards.Display([reward]);
        glowVfx.Stop();
    }
}
