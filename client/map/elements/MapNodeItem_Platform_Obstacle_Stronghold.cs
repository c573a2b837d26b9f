/*
 * Runs the encounter at the end of a map: the current detail decides between moving on to the next
 * map, claiming the rewards in the map summary and offering an attack. An attack that takes the
 * last health continues into the claim flow with its pulse actions still queued, and that flow
 * flushes them whether the player claims or cancels. The map is reset last, once summary and story
 * are over, and only if the detail is both cleared and claimed.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;
using static Trailvex.Client.Map.MapSummaryPVC;

namespace Trailvex.Client.Map;

/// <summary>The obstacle that ends a map. Once its rewards are claimed, the next map follows.</summary>
public class MapNodeItem_Platform_Obstacle_Stronghold : MapNodeItem_Platform_Obstacle
{
    private static readonly ILog log = LogManager.GetLogger(nameof(MapNodeItem_Platform_Obstacle_Stronghold));

    internal PanelTypeAssetReference attackStrongholdPanel = new(MapPanels.AttackStronghold);
    internal PanelTypeAssetReference strongholdDestroyedPanel = new(MapPanels.ClearedMapSummary);

    public new MapNode_Platform_Obstacle_Stronghold? data { get => base.data as MapNode_Platform_Obstacle_Stronghold; set => base.data = value; }

    protected override (IValue? Title, IValue? Body) StoryValues => (StoryData?.StrongholdStoryTitleValue, StoryData?.StrongholdStoryBodyValue);

    /// <summary>
    /// False without a detail, and read afresh on each use, so it follows what a flush has changed.
    /// </summary>
    private bool IsFinished => detail is { Cleared: true, RewardsClaimed: true };

    /// <summary>A finished stronghold that is still shown needs a tap too: that leads to the next map.</summary>
    public override void Initialize(MapElementDetail? elementDetail)
    {
        base.Initialize(elementDetail);
        // Must follow the base call, which sets the mark from CanClaimRewards alone and would hide
        // it again.
        if (IsFinished)
            claimableMark.SetActive(true);
    }

    public override FrameTask OnClick()
    {
        if (!CanAutoClick)
            return FrameTask.CompletedTask;
        log.Info($"{nameof(OnClick)}: this [{Name}]");
        return view.RunEncounter(ShowStrongholdNodeModalAsync, usesItems: true);
    }

    public async FrameTask ShowStrongholdNodeModalAsync()
    {
        // Catches a stronghold whose claim went through but whose map was not replaced; neither
        // branch below is meant for it, so without this a tap could not lead onward.
        if (IsFinished)
        {
            log.Warn($"{nameof(ShowStrongholdNodeModalAsync)}: Stronghold was cleared and claimed. The player might be stuck.");
            await view.mainView.ResetMap();
        }
        else if (detail is { CanClaimRewards: true })
        {
            await ClaimStrongholdNodeRewardsAsync();
        }
        else if (detail is { Cleared: false })
        {
            await ShowAttackModalAsync();
        }
    }

    /// <summary>The modal stays beneath the clearing flow until that has ended.</summary>
    public async FrameTask ShowAttackModalAsync()
    {
        const string Method = nameof(ShowAttackModalAsync);
        if (detail == null)
        {
            log.Info($"{Method}: Detail is null. Cannot display attack modal.");
            return;
        }
        var flavorText = StoryData?.FlavorString ?? "";
        // The parentheses end the null-conditional chain, so LoadIfAny is called even without
        // story data and there is always a task to await.
        var flavorImage = await (StoryData?.FlavorSprite).LoadIfAny();
        var owned = await CountOwnedPulses();
        await using var modal = await MapModal.Push<AttackStrongholdModalPVC, AttackStrongholdModalPV, EAttackObstacleModalResult>(
            attackStrongholdPanel, pvc => pvc.Setup(this, distanceAway, owned, flavorText, flavorImage));
        if (!modal.Displayed)
            log.Info($"{Method}: Cancelling attack of stronghold node because modal was not displayed.");
        else if (modal.Result == EAttackObstacleModalResult.Attack)
            await AttackThenClear(ClaimStrongholdNodeRewardsAsync);
    }

    /// <summary>Ends with the reset of the map, which destroys this item.</summary>
    public async FrameTask ClaimStrongholdNodeRewardsAsync()
    {
        const string Method = nameof(ClaimStrongholdNodeRewardsAsync);
        var stack = await PVCHelper.Instance.MainStack.LoadCached();
        log.Debug($"{Method}: Re-enabling input.");
        DataStoreValues.BlockMapInputs = false;
        // The braces limit the summary's life: it stays up beneath the rewards and the story, and
        // is disposed before the reset destroys this item.
        await using (var summary = await MapModal.Push<MapSummaryPVC, MapSummaryPV, EMapSummaryModalResult>(
            strongholdDestroyedPanel, pvc => pvc.Setup(detail!.MapDetail!, wasStrongholdDestroyed: true)))
        {
            if (summary.Result == EMapSummaryModalResult.Continue)
            {
                await Claim();
            }
            else
            {
                log.Info($"{Method}: {(summary.Displayed ? "User cancelled claiming stronghold rewards." : "Map summary modal did not display.")}");
                // Sends the pulses that a destroying attack left in the queue, which would
                // otherwise wait although the player has already spent them.
                await view.actionQueue.FlushActionsAsync(automatic: false);
            }
            await ShowStoryModalIfAvailable(stack);
        }
        // After a cancelled or refused claim the map stays, and the stronghold can be tapped
        // again.
        if (!IsFinished)
            return;
        log.Info($"{Method}: Attempting to travel to next map.");
        await view.mainView.ResetMap();
    }

    /// <summary>
    /// The cast is needed because detail has only the general obstacle type here; a detail without
    /// the stronghold context would throw.
    /// </summary>
    protected override ValueTask<IValue?> ProvideStoryValue(IValue value) => value.ProvideInAsync((IMapStrongholdNodeContext)detail!);

    private async FrameTask Claim()
    {
        // This flush also sends the attack's pulses queued earlier: for a health of 4, four uses
        // and then the claim, which relies on them having destroyed the stronghold.
        await view.actionQueue.EnqueueClaimClearNode(detail!.ElementId, flush: true);
        if (!detail.RewardsClaimed)
            return;
        await MapRewards.Display(detail.Rewards);
        glowVfx.Stop();
    }
}
