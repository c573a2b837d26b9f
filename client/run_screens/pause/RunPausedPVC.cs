using Trailvex.Client.Host;
using Trailvex.Client.Run;
using Trailvex.Client.Screens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

/// <summary>Controls the pause screen. Other screens also call its <see cref="LeaveMission"/>.</summary>
public class RunPausedPVC : KelvadiPVCBehaviour<RunPausedPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(RunPausedPVC));

    private readonly TutorialAssetReferenece runEndFTUETutorial = new("tutorials/RunEnd");
    private readonly TutorialAssetReferenece runEndSecondFTUETutorial = new("tutorials/RunEndAgain");

    /// <summary>Pushes the home screen.</summary>
    private PanelPusher findRun = null!;

    /// <summary>The prefetched results of the run so far; null when they were not requested.</summary>
    private FrameTask<BattlePlayerProfileDetails?>? postRunDetailsTask;

    private bool HasServerResults => activeRunController is { IsRunning: true, IsRunLocallySimulated: false } && !partyController.IsInParty;

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        postRunDetailsTask = MaybeBeginFetchingPostRunDetails();
        View!.SetPlayerSkills(playerController.EquippedGear, playerController.EquippedGearItem);
        View.LeaveMission.SceneObject.SetActive(!await IsFTUE());
    }

    public override void ViewWillDisappear()
    {
        base.ViewWillDisappear();
        postRunDetailsTask = null;
    }

    /// <summary>Prefetches the run's results, in case the connection drops before the player leaves. Null unless a server-run battle is in progress.</summary>
    public FrameTask<BattlePlayerProfileDetails?>? MaybeBeginFetchingPostRunDetails()
    {
        if (!HasServerResults)
        {
            log.Debug(
                $"Not going to start fetching post run details - IsRunning: {activeRunController.IsRunning}, IsInParty: {partyController.IsInParty}, "
                + $"IsRunLocallySimulated: {activeRunController.IsRunLocallySimulated}");
            return null;
        }

        log.Debug("Starting task to fetch post run details.");
        return downstreamController.SendAndWaitForResponse<BattlePlayerProfileDetails>(FetchBattlePlayerProfileDetailsRequest.Instance);
    }

    /// <summary>Leaves the battle on the server and stores its results in the run. On a request error the run gets no results.</summary>
    public async FrameTask TryUpdateActiveRunWithGameEndDetail(ActiveRun? activeRun)
    {
        if (!HasServerResults)
            return;
        if (activeRun == null)
        {
            log.Debug("Skipped loading of post-run details because active run is null.");
            return;
        }

        log.Debug("Waiting for post-run details to finish loading.");
        try
        {
            if (await LeaveBattle() is not { } answer)
                return;
            activeRun.GameEndDetail = answer.ToGameEndDetail();
            log.Info("Post-run details finished loading successfully!");
        }
        catch (RequestErrorException e) when (e.ErrorCode == PlayFabErrorCode.ConnectionError)
        {
            log.Debug("Could not load post-run details because client is not connected to the remote server.");
        }
        catch (RequestErrorException e)
        {
            log.Error($"An error occurred while attempting to fetch post-run details. {e.ErrorCode} - {e.Message}", e);
        }
    }

    /// <summary>Leaves the party, the lobby or the run, whichever the player is in.</summary>
    /// <param name="pop">Also pops this screen when a run is ended.</param>
    public async FrameTask LeaveMission(bool pop)
    {
        if (partyController.IsInParty && !activeRunController.IsRunning) // a practice run that was begun in a party has nothing to do with it
        {
            await partyController.LeaveParty();
            playerCustomDataController.LastMatchID = "";
            await findRun.ClearAndPushAsync();
        }
        else if (activeRunController.IsInLobby)
        {
            activeRunController.EndRun(RunEndReason.Quit_Lobby);
            playerCustomDataController.LastMatchID = "";
            await findRun.ClearAndPushAsync();
        }
        else if (activeRunController.IsRunning)
        {
            var run = activeRunController.CurrentRun;
            await TryUpdateActiveRunWithGameEndDetail(run);
            if (!activeRunController.IsRunning || activeRunController.CurrentRun != run)
                return; // the run ended during the request
            if (pop)
                pvcHelper.PopMain(this).Forget();
            activeRunController.EndRun(RunEndReason.Quit_Running);
        }
        else
        {
            await findRun.ClearAndPushAsync();
        }
    }

    public void Exit()
    {
        pvcHelper.PopMain(this).Forget();
        if (activeRunController.IsRunning)
            activeRunController.ResumeRun();
    }

    /// <summary>True during a first-time run, where the leave button is hidden.</summary>
    public async FrameTask<bool> IsFTUE() =>
        tutorialController.CanShow(await runEndFTUETutorial.LoadCached()) || tutorialController.CanShow(await runEndSecondFTUETutorial.LoadCached());

    protected override void Awake()
    {
        base.Awake();
        findRun = SceneObject.AddPusher(StackName.Main, HomePanels.Home);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        postRunDetailsTask = null;
    }

    /// <summary>Sends the leave request. The prefetched results are stale by now, so they are only for a connection that is lost or silent.</summary>
    private async FrameTask<BattlePlayerProfileDetails?> LeaveBattle()
    {
        var earlier = postRunDetailsTask;
        try
        {
            return await downstreamController.SendAndWaitForResponse<BattlePlayerProfileDetails>(new LeaveBattleRequest());
        }
        catch (RequestErrorException e) when (
            e.ErrorCode is PlayFabErrorCode.ConnectionError or PlayFabErrorCode.CloudScriptExecutionTimeLimitExceeded && earlier is { } fetch)
        {
            return await fetch;
        }
    }
}
