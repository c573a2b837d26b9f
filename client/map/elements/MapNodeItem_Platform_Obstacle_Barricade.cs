/*
 * Runs a barricade's encounter through the view's RunEncounter, where the current detail decides
 * between claiming rewards, doing nothing and offering an attack. An attack that takes the last
 * health goes straight on into the claim flow, with its pulse actions still queued. Each way
 * through that flow therefore has to flush the queue, whether the player claims or cancels.
 * Rewards are shown only if the detail says after the flush that they were claimed.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;
using static Trailvex.Client.Map.ObstacleRewardsPanelPVC;

namespace Trailvex.Client.Map;

/// <summary>An obstacle on the way. Its rewards come with a bonus for an ad.</summary>
public class MapNodeItem_Platform_Obstacle_Barricade : MapNodeItem_Platform_Obstacle
{
    private const string Class = nameof(MapNodeItem_Platform_Obstacle_Barricade);

    private static readonly ILog log = LogManager.GetLogger(Class);

    internal PanelTypeAssetReference attackBarricadePanel = new(MapPanels.AttackBarricade);
    internal PanelTypeAssetReference obstacleRewardsPanel = new(MapPanels.ObstacleRewards);

    /// <summary>
    /// This property and the next hold no state of their own: they narrow the base's value and read
    /// as null when it has another type.
    /// </summary>
    public new MapNode_Platform_Obstacle_Barricade? data { get => base.data as MapNode_Platform_Obstacle_Barricade; set => base.data = value; }
    public new MapBarricadeObstaclePlatformNodeDetail? detail { get => base.detail as MapBarricadeObstaclePlatformNodeDetail; set => base.detail = value; }

    protected override (IValue? Title, IValue? Body) StoryValues => (StoryData?.BarricadeStoryTitleValue, StoryData?.BarricadeStoryBodyValue);

    public override FrameTask OnClick()
    {
        log.Info($"{Class}.{nameof(OnClick)}: this [{Name}]");
        return view.RunEncounter(ShowBarricadeNodeModalAsync, usesItems: true);
    }

    /// <summary>
    /// The claim case has to come first, since a destroyed barricade with unclaimed rewards would
    /// otherwise match Cleared and the tap would do nothing.
    /// </summary>
    public FrameTask ShowBarricadeNodeModalAsync() => detail switch
    {
        { CanClaimRewards: true } => ClaimBarricadeNodeRewardsAsync(),
        null or { Cleared: true } => FrameTask.CompletedTask,
        _ => ShowAttackModalAsync(),
    };

    /// <summary>The modal stays beneath the clearing flow until that has ended.</summary>
    public async FrameTask ShowAttackModalAsync()
    {
        const string Method = $"{Class}.{nameof(ShowAttackModalAsync)}";
        if (detail == null)
        {
            log.Info($"{Method}: Detail is null. Cannot display attack modal.");
            return;
        }
        var owned = await CountOwnedPulses();
        await using var modal = await MapModal.Push<AttackBarricadeModalPVC, AttackBarricadeModalPV, EAttackObstacleModalResult>(
            attackBarricadePanel, pvc => pvc.Setup(this, distanceAway, owned));
        if (!modal.Displayed)
            log.Error($"{Method}: Cancelling attack of barricade node because modal was not displayed.");
        else if (modal.Result == EAttackObstacleModalResult.Attack)
            await AttackThenClear(ClaimBarricadeNodeRewardsAsync);
    }

    /// <summary>Without a claim the barricade stays claimable, and the next tap brings the panel back.</summary>
    public async FrameTask ClaimBarricadeNodeRewardsAsync()
    {
        const string Method = nameof(ClaimBarricadeNodeRewardsAsync);
        var stack = await PVCHelper.Instance.MainStack.LoadCached();
        log.Debug($"{Method}: Re-enabling input.");
        // AttackObstacle blocked the map's inputs before it queued the pulses, and the block has
        // to end before the panel waits for the player.
        DataStoreValues.BlockMapInputs = false;
        await using var panel = await MapModal.Push<ObstacleRewardsPanelPVC, ObstacleRewardsPanelPV, EObstacleRewardModalResults>(
            obstacleRewardsPanel, pvc => pvc.Setup(this, clearedIcon ?? defaultIcon, "Barricade"));
        if (panel.Result is EObstacleRewardModalResults.Continue or EObstacleRewardModalResults.ContinueWithAd)
        {
            await Claim(withAdBonus: panel.Result == EObstacleRewardModalResults.ContinueWithAd);
        }
        else
        {
            log.Info($"{Class}.{Method}: {(panel.Displayed ? "User cancelled claiming barricade rewards." : "Claim rewards modal did not display.")}");
            // The pulses of the attack may still be queued. With 5 owned against a health of 3,
            // three use actions wait here, and cancelling the claim must not hold them back.
            await view.actionQueue.FlushActionsAsync(automatic: false);
        }
        await ShowStoryModalIfAvailable(stack);
    }

    protected override ValueTask<IValue?> ProvideStoryValue(IValue value) => value.ProvideInAsync<IMapBarricadeNodeContext>(detail!);

    private async FrameTask Claim(bool withAdBonus)
    {
        // Queued behind the attack's pulses and ahead of the ad bonus, so one flush sends all in
        // that order: for a health of 3, three uses, the claim and perhaps the ad reward.
        await view.actionQueue.EnqueueClaimClearNode(Id, flush: false);
        if (withAdBonus)
            await view.actionQueue.EnqueueClaimAdReward(Id, flush: false);
        await view.actionQueue.FlushActionsAsync(automatic: false);
        if (detail is not { RewardsClaimed: true } claimed)
            return;
        // The detail decides whether the ad rewards are shown, not the player's choice, so a bonus
        // that wasn't granted doesn't appear.
        await MapRewards.Display(claimed.AdBonusRewardsClaimed ? [.. claimed.Rewards, .. claimed.AdRewards] : claimed.Rewards);
        glowVfx.Stop();
    }
}
