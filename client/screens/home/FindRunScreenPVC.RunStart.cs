using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Run;
using Trailvex.Client.Services;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

// Starting a run from the home screen.
public partial class FindRunScreenPVC
{
    internal PanelTypeAssetReference lobbyPanel = new(MatchmakingPanels.Lobby);

    /// <summary>The mission selection screen.</summary>
    internal PanelTypeAssetReference missionAreasPanel = new(MissionPanels.Missions);

    internal PanelTypeAssetReference preRunTutorialPanel = new(TutorialPanels.PreRunTutorial);

    private FrameTask? findMission;

    /// <summary>Starts the next tutorial run's flow for a new player, else opens the missions. A call while one is running returns the same task.</summary>
    public FrameTask OnFindMission()
    {
        if (findMission is { IsCompleted: false } running)
            return running;
        var started = FindMission();
        findMission = started;
        return started;
    }

    private async FrameTask FindMission()
    {
        if (!matchmakingController.IsMatchingWithFTUE(out var firstRun))
        {
            await pvcHelper.PushMain(missionAreasPanel);
            return;
        }

        var baseline = FrameTask.CompletedTask;
        if (firstRun.PromptUserForFtueBaselinePace)
        {
            try
            {
                await (await pvcHelper.TutorialStack.LoadCached()).ClearAsync();
                ReportTutorial("tutorial_begin");
                var pace = await PaceConfigurationPopupController.Instance.PromptUserForFTUEPaceAsync();
                baseline = PaceConfigurationController.Instance.SetBaselineAsync(pace);
            }
            catch (OperationCanceledException) when (!GameSession.Token.IsCancellationRequested)
            {
                toastController.PushGenericErrorToast(null, "Please select a slow pace.");
                return;
            }
        }

        await EndIfUploadFailed();
        await TryShowLocationConfirmation();
        await EndIfUploadFailed();
        await ShowAndWait<PreRunTutorialPanelPVC>(preRunTutorialPanel, panel => panel.complete);
        await EndIfUploadFailed();
        await TryShowGPSErrorPanel();
        if (ShouldDisplayGPSErrorPanel())
        {
            // The player has dismissed the panel, and the first run's lobby has no exit.
            toastController.PushGenericErrorToast(null, "Your first run needs your location.");
            await baseline;
            return;
        }

        await EndIfUploadFailed();
        await FrameTask.WhenAll(pvcHelper.PushMain(lobbyPanel).AsFrameTask(), baseline);

        // Rethrows a failed pace upload without waiting for a pending one, which leaves the player at home to try again.
        FrameTask EndIfUploadFailed() => baseline.IsCompleted ? baseline : FrameTask.CompletedTask;
    }

    private void ReportTutorial(string step) =>
        ClientAnalyticsController.SendFirebaseAnalyticsEventSafely(step, new Dictionary<string, object> { ["user_id"] = playerController.Id ?? "" }).Forget();
}
