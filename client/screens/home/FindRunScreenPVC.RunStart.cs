using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Run;
using Trailvex.Client.Services;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

// The way from the home screen to a run.
public partial class FindRunScreenPVC
{
    internal PanelTypeAssetReference lobbyPanel = new(MatchmakingPanels.Lobby);

    /// <summary>Where everybody but a new player chooses the next run.</summary>
    internal PanelTypeAssetReference missionAreasPanel = new(MissionPanels.Missions);

    internal PanelTypeAssetReference preRunTutorialPanel = new(TutorialPanels.PreRunTutorial);

    private FrameTask? findMission;

    /// <summary>Leads to the next run: a new player to the first one, anybody else to the missions. One way at a time.</summary>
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
            catch (OperationCanceledException)
            {
                EndOnRestart();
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
        await EndIfUploadFailed();
        await FrameTask.WhenAll(pvcHelper.PushMain(lobbyPanel).AsFrameTask(), baseline);

        // The prompts don't wait for the pace upload, but none may open above the error panel of a failed one.
        FrameTask EndIfUploadFailed() => baseline.IsCompleted ? baseline : FrameTask.CompletedTask;
    }

    private void ReportTutorial(string step) =>
        ClientAnalyticsController.SendFirebaseAnalyticsEventSafely(step, new Dictionary<string, object> { ["user_id"] = playerController.Id ?? "" }).Forget();
}
