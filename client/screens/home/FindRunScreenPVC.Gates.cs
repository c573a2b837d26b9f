using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Map;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

// The conditions under which each popup is shown.
public partial class FindRunScreenPVC
{
    internal Tutorial requiredTutorialToDisplayNormalPopups = Assets.Get<Tutorial>("tutorials/StartHere");
    internal Tutorial requiredTutorialToShowDailyLoginPanel = Assets.Get<Tutorial>("tutorials/RunEnd");
    internal GameEventGameDataAssetReference charityEvent = new("events/PlantAHedgerow");
    internal Tutorial charityEventTutorial = Assets.Get<Tutorial>("tutorials/HedgerowTour");

    private GameEventDetail? charityEventDetail;

    public bool ShouldShowEmailVerificationModals() =>
        !AuthManagementController.HasPlayerBeenShownTheEmailVerificationPrompt
        && ThisClientEternalPlayerContext.Instance is { PlayerRegistered: true, PlayerVerified: false };

    public bool ShouldDisplayPermissionsPanel() =>
        !matchmakingController.IsMatchingWithFTUE(out _)
        && !hasViewedPermissions
        && !OskelPlayerPrefs.PushNotificationConfirmation
        && !localNotificationController.HasAcceptedPermissions();

    /// <summary>A player whose steps are counted needs no location.</summary>
    public bool ShouldDisplayGPSErrorPanel() =>
        !(playerCustomDataController.EnableIndoorMode && StepCounterController.HasActivityPermission()) && LocationUtilities.ShouldDisplayGPSErrorPanel();

    /// <summary>True when this is the first login of the local day and the daily popup has not been shown yet.</summary>
    public bool HasLoggedInToday() =>
        !HasSeenLogin && AuthenticationManagementController.Login?.LastLoginTime < Time.Now.Date - Time.Zone.GetUtcOffset(Time.Now.Date);

    public bool ShouldDisplayReconnectPanel()
    {
        var (matchId, end) = (playerCustomDataController.LastMatchID, playerCustomDataController.LastMatchEstimatedEndTimestamp);
        if (playerCustomDataController.SuspiciousActivityDetected || matchId == "" || Time.UtcNow.UtcDateTime >= end)
            return false;
        log.InfoFormat("Allowing reconnect for match: {0} ending at: {1}.", matchId, end);
        return true;
    }

    public bool ShouldDisplayRunRewards() => !tutorialController.CurrentActive.Exists() && rewardsController.HasPreviousRunRewards;

    /// <summary>Refreshes level and experience from the backend and checks for a level-up. False at the maximum level or without a profile.</summary>
    public async FrameTask<bool> ShouldLevelUp()
    {
        LogExperience("pre-refresh level and xp...", playerController.LocalPlayerExp);
        await playerController.RefreshLocalPlayerLevelAndExp();
        if (!rewardsController.RunningDisplay.IsCompleted)
            return false; // reward pages have opened meanwhile: they count from the cached experience, and offer the level themselves
        DataStoreValues.CachedLocalPlayerExp = playerController.LocalPlayerExp;
        LogExperience("check for auto level. player is", DataStoreValues.CachedLocalPlayerExp);
        var level = playerController.LocalPlayerLevel;
        return level >= 1
            && level < playerController.GetMaxPlayerLevel()
            && DataStoreValues.CachedLocalPlayerExp >= playerController.GetExperienceToNextLevel(level);
    }

    public bool ShouldDisplayReviewPromptPanel() =>
        !hasViewedReviewPrompt
        && ((PathroverMapController.HasPassedFirstBarricade && !OskelPlayerPrefs.SawBarrierRatingPrompt) || PathroverMapController.HasPassedFirstStronghold);

    public bool ShouldDisplayLeaveFeedbackPanel() =>
        activeRunController.LastRunDetails is { LocallySimulated: false } run
        && (run.RunEndReason == RunEndReason.GameEnd || run.OutroObjectiveReceived)
        && !hasViewedLeaveFeedbackPrompt
        && !hasViewedReviewPrompt
        && PathroverMapController.HasPassedFirstBarricade
        && !OskelPlayerPrefs.HitYesRatingsBefore
        && OskelPlayerPrefs.NextMissionRatingsPrompt < 1;

    public bool ShouldDisplayCrossPromoPanel() => !matchmakingController.IsMatchingWithFTUE(out _) && !hasViewedCrossPromoPrompt;

    /// <summary>Whether the charity event is running and its tutorial is not completed, which defers the daily popup.</summary>
    private async FrameTask<bool> IsCharityEventWaiting()
    {
        charityEventDetail = await eventsController.GetSpecificEventByRef(charityEvent);
        return EventsController.GetTimeUntilEndOfEventAsTimeSpan(charityEventDetail) > TimeSpan.Zero && !tutorialController.IsCompleted(charityEventTutorial);
    }

    private void LogExperience(string moment, int experience)
    {
        var level = playerController.LocalPlayerLevel;
        var needed = level < 1 ? 0 : playerController.GetExperienceToNextLevel(level);
        log.Info($"<color=#FFFF00>[EXP]</color> {moment} {level}:{experience} / {needed} XP");
    }
}
