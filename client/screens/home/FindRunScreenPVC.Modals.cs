using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Services;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

// The popups shown when the screen appears: the introduction for new players, a fixed sequence for everyone else.
public partial class FindRunScreenPVC
{
    internal PanelTypeAssetReference tapTutorialPanel = new(TutorialPanels.TapThrough);
    internal PanelTypeAssetReference requestPermissionsLocationPanel = new(RunPanels.PermissionsRequestLocation);
    internal PanelTypeAssetReference requestPermissionsPanel = new(NotificationPanels.PermissionsRequest);
    internal PanelTypeAssetReference gpsErrorPanel = new(ErrorPanels.GPSError);
    internal PanelTypeAssetReference reconnectAfterLoginPanel = new(ErrorPanels.ReconnectAfterLogin);
    internal PanelTypeAssetReference runSummaryPanel = new(RunScreenPanels.RunSummary);
    internal PanelTypeAssetReference reviewPromptPanel = new(HomePanels.ReviewPrompt);
    internal PanelTypeAssetReference leaveFeedbackPanel = new(HomePanels.LeaveFeedback);
    internal PanelTypeAssetReference crossPromoPanel = new(HomePanels.CrossPromoPrompt);
    internal PanelTypeAssetReference dailyTaskLoginPanel = new(DailyPopupPanels.DailyPopup);

    // Not read here: RewardsController opens the level-up modal with a reference of its own.
    internal PanelTypeAssetReference claimLevelRewardsPanel = new(PlayerPanels.ClaimLevelRewards);
    internal PanelTypeAssetReference toLevelPanel = new(PlayerPanels.LevelReward);

    /// <summary>The number of finished runs between feedback prompts.</summary>
    internal int showRatingsMissionCount = 5;

    /// <summary>The baseline of a player who has not chosen one, in km/h.</summary>
    internal FloatVariable defaultPace = Assets.Get<FloatVariable>("variables/DefaultPace");

    // Whether each prompt has been shown in this session.
    private bool hasViewedPermissions;
    private bool hasViewedReviewPrompt;
    private bool hasViewedLeaveFeedbackPrompt;
    private bool hasViewedCrossPromoPrompt;

    /// <summary>Whether the daily popup has been shown in this session.</summary>
    public bool HasSeenLogin { get; private set; }

    /// <summary>
    /// Whether home is the top panel, with no reward pages or pace calibration in progress. A popup that opened over another one would leave the
    /// lower one waiting, and everything that waits for it.
    /// </summary>
    public bool IsInFront => IsVisible && ReferenceEquals(pvcHelper.MainStack.Cached?.CurrentTopPanel, this)
        && calibration.IsCompleted && rewardsController.RunningDisplay.IsCompleted;

    /// <summary>Whether home is visible and no run is active. Checked before each popup and again after each await.</summary>
    private bool CanShowPopups => IsVisible && !activeRunController.IsInRun;

    private bool IsFree => IsInFront && View?.pathroverMapMainView.mapView is not { IsInEncounter: true };

    /// <summary>Runs once for each appearance of the screen.</summary>
    public async FrameTask TryShowAllModals()
    {
        var shown = !tutorialController.IsCompleted(requiredTutorialToDisplayNormalPopups) && await TryShowFtueModals();
        if (matchmakingController.IsMatchingWithFTUE(out _))
        {
            playerCustomDataController.EnableIndoorMode = true;
            OnFindMission().Forget();
        }
        else if (!shown)
        {
            await TryShowNormalModals();
        }
    }

    public FrameTask<bool> TryShowFtueModals() => TryShowTutorialTapThrough();

    /// <summary>Saves the default pace and pushes the introduction pages, without waiting for them to close. False if they were already completed.</summary>
    public async FrameTask<bool> TryShowTutorialTapThrough()
    {
        if (tutorialController.IsCompleted(requiredTutorialToDisplayNormalPopups))
            return false;
        var pace = new PaceValue(defaultPace.StaticValue);
        DataStore.Set(DataPaths.PlayerBaselinePace, pace);
        await playerController.UpdatePlayerPaceSettings(pace);
        await ShowTapTutorial();
        return true;
    }

    public async FrameTask ShowTapTutorial() => await pvcHelper.PushCritical(tapTutorialPanel);

    public void TestTapTutoria() => TestTapTutorialAsync().Forget();
    public FrameTask TestTapTutorialAsync() => ShowTapTutorial();

    public async FrameTask TryShowNormalModals()
    {
        await ShowInTurn(TryShowEmailVerificationModals, TryShowLocationConfirmation, TryShowPermissionsPanel, TryShowGPSErrorPanel);
        if (!IsVisible || await TryShowDailyLoginModal())
            return;
        await ShowInTurn(
            ShowUserRegistrationFlowIfNecessaryAsync,
            TryDisplayReconnectPanel,
            TryCheckForMissingRunRewards,
            TryCheckForLevelupAndDisplay,
            TryDisplayReviewPromptPanel,
            TryDisplayLeaveFeedbackPanel,
            TryDisplayCrossPromoPanel);
    }

    public async FrameTask TryShowEmailVerificationModals()
    {
        if (ShouldShowEmailVerificationModals())
            await View!.ShowEmailVerificationModalsAsync();
    }

    public async FrameTask TryShowLocationConfirmation()
    {
        if (!OskelPlayerPrefs.LocationConfirmation)
            await ShowAndWait<PermissionsRequestLocationPVC>(requestPermissionsLocationPanel, panel => panel.complete);
    }

    public async FrameTask TryShowPermissionsPanel()
    {
        if (!ShouldDisplayPermissionsPanel())
            return;
        hasViewedPermissions = true;
        await ShowAndWait<PermissionsRequestPVC>(requestPermissionsPanel, panel => panel.complete);
    }

    public async FrameTask TryShowGPSErrorPanel()
    {
        if (!ShouldDisplayGPSErrorPanel())
            return;
        log.Debug("Showing GPS Error panel");
        await ShowAndWait<GPSErrorPVC>(gpsErrorPanel, panel => panel.complete);
        log.Debug("Resuming after GPS Error panel");
    }

    /// <summary>Shows the daily popup if it is due. True if it was shown; the remaining popups then wait until the screen next appears.</summary>
    public async FrameTask<bool> TryShowDailyLoginModal()
    {
        if (await IsCharityEventWaiting())
            return false;
        await WaitUntilFree();
        if (!CanShowPopups || !HasLoggedInToday() || !tutorialController.IsCompleted(requiredTutorialToShowDailyLoginPanel))
            return false;
        await pvcHelper.PushMain(dailyTaskLoginPanel);
        HasSeenLogin = true;
        var panel = (await pvcHelper.GetMainPVC<DailyLoginPanelPVC>(dailyTaskLoginPanel))!;
        await WaitUntilDoneOrGone(pvcHelper.MainStack, panel, () => panel.finishWithContinue || panel.finishWithStop);
        return true;
    }

    public async FrameTask TryDisplayReconnectPanel()
    {
        if (!ShouldDisplayReconnectPanel())
            return;
        await ShowAndWait<ReconnectAfterLoginPVC>(reconnectAfterLoginPanel, panel => panel.complete);
        if (!activeRunController.IsInRun)
            await LetTheRunGo();
    }

    /// <summary>
    /// Fetches the run's rewards anew, since it has gone on during the question. Without any, no summary follows to tell the service of the choice.
    /// </summary>
    private async FrameTask LetTheRunGo()
    {
        var match = playerCustomDataController.LastMatchID;
        try
        {
            await rewardsController.GetPreviousMatchRunRewards();
        }
        catch (RequestErrorException e)
        {
            log.Warn("The last run's rewards could not be fetched anew.", e);
            return;
        }
        if (!rewardsController.HasPreviousRunRewards && playerCustomDataController.LastMatchID == match) // the next run may have begun meanwhile
            rewardsController.MarkLastMatchSeen();
    }

    public async FrameTask TryCheckForMissingRunRewards()
    {
        if (!ShouldDisplayRunRewards())
            return;
        await pvcHelper.PushMain(runSummaryPanel);
        var summary = (await pvcHelper.GetMainPVC<RunSummaryPVC>(runSummaryPanel))!;
        await WaitUntilDoneOrGone(pvcHelper.MainStack, summary, () => summary.complete);
    }

    public async FrameTask TryCheckForLevelupAndDisplay()
    {
        do
        {
            await WaitUntilFree(); // reward pages that are open may offer the same level
            if (!CanShowPopups || !await ShouldLevelUp())
                return;
        }
        while (!IsFree);
        DataStoreValues.CachedLocalPlayerExp = playerController.LocalPlayerExp;
        var level = playerController.LocalPlayerLevel;
        log.InfoFormat(
            "<color=#FFFF00>[EXP]</color> Player is lvl {0} with {1} / {2} XP. Begin auto level.",
            level, playerController.LocalPlayerExp, playerController.GetExperienceToNextLevel(level));
        await rewardsController.DisplayLevelUpPanel();
    }

    public async FrameTask TryDisplayReviewPromptPanel()
    {
        if (!ShouldDisplayReviewPromptPanel())
            return;
        await Ask<ReviewPromptPVC, ReviewPromptPV>(reviewPromptPanel);
        OskelPlayerPrefs.SawBarrierRatingPrompt = true;
        hasViewedReviewPrompt = true;
    }

    public async FrameTask TryDisplayLeaveFeedbackPanel()
    {
        if (!ShouldDisplayLeaveFeedbackPanel())
            return;
        await Ask<LeaveFeedbackPVC, LeaveFeedbackPV>(leaveFeedbackPanel);
        OskelPlayerPrefs.NextMissionRatingsPrompt = showRatingsMissionCount;
        hasViewedLeaveFeedbackPrompt = true;
    }

    public async FrameTask TryDisplayCrossPromoPanel()
    {
        if (!ShouldDisplayCrossPromoPanel())
            return;
        await Ask<CrossPromoPromptPVC, CrossPromoPromptPV>(crossPromoPanel);
        hasViewedCrossPromoPrompt = true;
    }

    /// <summary>
    /// Runs the popups in order; each checks whether it is due. Stops when the player leaves home, for example by rejoining a match; the rest are
    /// tried when the screen next appears.
    /// </summary>
    private async FrameTask ShowInTurn(params Func<FrameTask>[] popups)
    {
        foreach (var tryShow in popups)
        {
            await WaitUntilFree();
            if (!CanShowPopups)
                return;
            await tryShow();
        }
    }

    /// <summary>Waits while a popup or an encounter on the map that the player has opened is in front. Ends also when popups can't be shown.</summary>
    private FrameTask WaitUntilFree() => FrameTask.WaitUntil(() => !CanShowPopups || IsFree, DestroyToken);

    /// <summary>Pushes a panel on the critical stack and waits until the player is done with it or it is popped.</summary>
    private async FrameTask ShowAndWait<T>(PanelTypeAssetReference panelType, Func<T, bool> isDone) where T : class, IPanelViewController
    {
        await pvcHelper.PushCritical(panelType);
        var panel = (await pvcHelper.GetCriticalPVC<T>(panelType))!;
        await WaitUntilDoneOrGone(pvcHelper.CriticalStack, panel, () => isDone(panel));
    }

    private async FrameTask Ask<T, Tview>(PanelTypeAssetReference panelType)
        where T : KelvadiPVCModalBehaviour<Tview, bool> where Tview : PanelViewBase, IModalPanelView
    {
        await pvcHelper.PushCritical(panelType);
        await (await pvcHelper.GetCriticalPVC<T>(panelType))!.WaitForModalCompletedOrCancelled().InThisSession();
    }

    /// <summary>Waits until the panel is done or has left its stack: clearing the stack doesn't set a panel's done flag.</summary>
    private async FrameTask WaitUntilDoneOrGone(PanelStackSystemAssetReferenece stackReference, IPanelViewController panel, Func<bool> isDone)
    {
        var stack = await stackReference.LoadCached();
        await FrameTask.WaitUntil(() => isDone() || stack.IndexOf(panel) < 0, DestroyToken).InThisSession();
    }
}
