/*
 * Shows what a destroyed obstacle gives and lets the player claim it with or without the bonus.
 * ShowAsync prepares a decision, which WaitForModalCompleteOrCancelled awaits. The claim and bonus
 * buttons settle it through Answer, while hiding the panel or cancelling its token cancels it. The
 * outcome travels in the controller's resultState, so that is written before the waiter resumes.
 */
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;
using static Trailvex.Client.Map.ObstacleRewardsPanelPVC;

namespace Trailvex.Client.Map;

/// <summary>Lists a destroyed obstacle's rewards. The bonus costs an ad, or the key item that an earlier ad has left.</summary>
public partial class ObstacleRewardsPanelPV : PanelViewSelfController<ObstacleRewardsPanelPVC>, IModalPanelView
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ObstacleRewardsPanelPV));

    internal AnsweredPopup popup = null!;
    internal Label barricadeLabel = null!;
    internal Label adButtonLabel = null!;
    internal Image headerImage = null!;
    internal Image adIcon = null!;
    internal Button nextButton = null!;
    internal Button shareButton = null!;
    internal Button adButton = null!;
    internal LoadingWheel claimRewardsLoadingWheel = null!;
    internal RunRewardListHandler rewardListHandler = null!;
    internal AdUnit barricadeDestroyedAdUnit = Assets.Get<AdUnit>("ads/BarricadeBonus");
    internal SoundEvent viewAppearSfx = Parts.Sound("Rewards_Shown");

    /// <summary>
    /// Null until the decision is first prepared. A settled decision stays here until the next
    /// preparation replaces it.
    /// </summary>
    private FrameTaskSource? waitForPlayerContinueEventTcs;
    private bool alreadyHasKeyItem;
    private MapNodeItem_Platform_Obstacle obstacle = null!;

    public override async Task ShowAsync(CancellationToken cancellationToken)
    {
        await base.ShowAsync(cancellationToken);
        PreparePlayerContinueEventTaskCompletionSource(cancellationToken);
    }

    public override async Task HideAsync(CancellationToken cancellationToken)
    {
        await base.HideAsync(cancellationToken);
        // Has no effect on a decision that has already been answered.
        CancelPlayerContinueEventTaskCompletionSource();
    }

    public void Setup(MapNodeItem_Platform_Obstacle obstacle, Sprite sprite, string label)
    {
        this.obstacle = obstacle;
        (headerImage.Sprite, barricadeLabel.Text) = (sprite, label);
        var unit = barricadeDestroyedAdUnit;
        // An unknown number of remaining views counts as 1, so only a known number below 1 rules
        // the bonus out.
        var isOffered = obstacle.detail!.HasAdBonusRewards && unit.isInitialized && (unit.details!.PlacementViewsRemaining ?? 1) > 0;
        adButton.SceneObject.SetActive(isOffered);
        adButton.Interactable = isOffered;
        // Runs after the button has been activated, since OfferBonus may hide it again.
        if (isOffered)
            OfferBonus();
        ShowRewards(obstacle.detail.Rewards);
        popup.Ask();
    }

    public void ShowRewards(List<RunReward> rewards)
    {
        WWiseHelper.PostEventWithoutCallback(viewAppearSfx);
        rewardListHandler.DespawnAll();
        foreach (var reward in rewards)
            rewardListHandler.CreateOrUpdateFromPool(reward);
    }

    public void SetLoadingRewards(bool isLoadingRewards)
    {
        nextButton.SceneObject.SetActive(!isLoadingRewards);
        shareButton.Interactable = !isLoadingRewards;
        claimRewardsLoadingWheel.SceneObject.SetActive(isLoadingRewards);
    }

    public void OnClaimRewards() => Answer(EObstacleRewardModalResults.Continue);

    /// <summary>An ad that fails or is skipped leaves the panel open.</summary>
    public async FrameTask OnShowAdButton()
    {
        // A key from an earlier ad skips the ad altogether; otherwise the ad has to be completed.
        if (!alreadyHasKeyItem && !await ShowAd())
            return;
        if (!this.Exists())
        {
            // The game has restarted during the ad. The rewards are offered again, and the ad's key redeems their bonus.
            await PlayerController.Instance.RefreshLocalPlayerInventory();
            return;
        }

        Answer(EObstacleRewardModalResults.ContinueWithAd);
        // The key counts as spent, so another press would need an ad until Setup looks at the
        // inventory again.
        alreadyHasKeyItem = false;
    }

    public void OnShare()
    {
        shareButton.Interactable = false;
        try
        {
            controller.DoShare();
        }
        finally
        {
            // Restored in the finally block, so an exception from DoShare doesn't leave the button
            // locked.
            shareButton.Interactable = true;
        }
    }

    public async FrameTask<bool> WaitForModalCompleteOrCancelled()
    {
        // With no decision prepared there is nothing to wait for, and resultState stays as it is.
        if (waitForPlayerContinueEventTcs is not { } decision)
            return true;
        try
        {
            await decision.Task;
            return true;
        }
        catch (OperationCanceledException)
        {
            // Cancelling doesn't pass through Answer, so the result has to be written here.
            controller.resultState = EObstacleRewardModalResults.Cancelled;
            return false;
        }
        finally
        {
            // Brings back the claim button and unlocks sharing, whichever way the wait ends.
            SetLoadingRewards(false);
        }
    }

    /// <summary>Keeps a decision that is still open.</summary>
    public void PreparePlayerContinueEventTaskCompletionSource(CancellationToken cancellation = default)
    {
        // A waiter may already hold the open decision; replacing it would leave that waiter
        // without an answer.
        var decision = waitForPlayerContinueEventTcs is { IsPending: true } open ? open : new();
        waitForPlayerContinueEventTcs = decision;
        // The callback captures this decision and not the field, so a token from an earlier
        // showing can't cancel one that is created later.
        cancellation.Register(() => decision.TrySetCanceled());
    }

    public void CancelPlayerContinueEventTaskCompletionSource() => waitForPlayerContinueEventTcs?.TrySetCanceled();

    /// <summary>The plain claim is locked meanwhile: the ad would still play after it, and pay a key that nothing redeems.</summary>
    private async FrameTask<bool> ShowAd()
    {
        adButton.Interactable = nextButton.Interactable = false;
        try
        {
            return await barricadeDestroyedAdUnit.TryShow();
        }
        finally
        {
            adButton.Interactable = nextButton.Interactable = true;
        }
    }

    private void OfferBonus()
    {
        // The first experience reward supplies the number on the button. Without one there is
        // nothing to advertise, so the offer is withdrawn.
        if (obstacle.detail!.AdRewards.OfType<PlayerExpRunReward>().FirstOrDefault() is not { } exp)
        {
            log.Error("Obstacle does not have an xp reward configured!");
            adButton.SceneObject.SetActive(false);
            return;
        }
        // With a key in the inventory and a quantity of 50, the button reads "Redeem for +50",
        // shows no ad icon and loads no ad. Without a key it reads "Watch for +50".
        alreadyHasKeyItem = PlayerController.Instance.CountOfAllItem(obstacle.data!.KeyToUnlockAdBonusRewards) > 0;
        adIcon.SceneObject.SetActive(!alreadyHasKeyItem);
        if (!alreadyHasKeyItem)
            barricadeDestroyedAdUnit.TryLoad().Forget();
        adButtonLabel.Text = $"{(alreadyHasKeyItem ? "Redeem" : "Watch")} for +{exp.Quantity}<sprite=0>";
    }

    private void Answer(EObstacleRewardModalResults result)
    {
        // Once settled, later presses are ignored, so the first result stands. A null decision
        // passes this test and still stores its result.
        if (waitForPlayerContinueEventTcs is { IsPending: false })
            return;
        controller.resultState = result;
        popup.MarkAnswered();
        // Comes last: completing the task can resume the waiter, which may read resultState and go
        // on to the next panel.
        waitForPlayerContinueEventTcs?.TrySetResult();
    }
}
