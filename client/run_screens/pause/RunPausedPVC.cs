using Trailvex.Client.Host;
using Trailvex.Client.Run;
using Trailvex.Client.Screens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

/// <summary>The pause of a run, and the one way to leave a mission.</summary>
public class RunPausedPVC : KelvadiPVCBehaviour<RunPausedPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(RunPausedPVC));

    private readonly TutorialAssetReferenece runEndFTUETutorial = new("tutorials/RunEnd");
    private readonly TutorialAssetReferenece runEndSecondFTUETutorial = new("tutorials/RunEndAgain");

    /// <summary>Leads home and leaves no other screen.</summary>
    private PanelPusher findRun = null!;

    /// <summary>What the server says of the run so far; none when it wasn't asked.</summary>
    private FrameTask<BattlePlayerProfileDetails?>? postRunDetailsTask;

    private bool IsSummedUpByService => activeRunController is { IsRunning: true, IsRunLocallySimulated: false } && !partyController.IsInParty;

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

    /// <summary>Asks in time, in case the connection is lost before the player leaves. Null for a run that the service need not sum up.</summary>
    public FrameTask<BattlePlayerProfileDetails?>? MaybeBeginFetchingPostRunDetails()
    {
        if (!IsSummedUpByService)
        {
            log.Debug(
                $"Not going to start fetching post run details - IsRunning: {activeRunController.IsRunning}, IsInParty: {partyController.IsInParty}, "
                + $"IsRunLocallySimulated: {activeRunController.IsRunLocallySimulated}");
            return null;
        }

        log.Debug("Starting task to fetch post run details.");
        return downstreamController.SendAndWaitForResponse<BattlePlayerProfileDetails>(FetchBattlePlayerProfileDetailsRequest.Instance);
    }

    /// <summary>Gives the run its summary. Without an answer it ends without one.</summary>
    public async FrameTask TryUpdateActiveRunWithGameEndDetail(ActiveRun? activeRun)
    {
        if (!IsSummedUpByService)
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
            activeRun.GameEndDetail = new(
                answer.ContentDefinitionId, answer.MissionAreaId, answer.Rewards, answer.EnemiesDefeated, answer.Points, answer.PercentSuccess,
                answer.PlayTime, answer.TotalDistanceKm, answer.AvgSpeedKmPerHr, answer.MissionObjectives, answer.IncompleteQuestLines,
                answer.ActiveGameEvents, answer.PlayerVariables, answer.PlayerVariableValues, answer.CurrentSingleplayerMap);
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

    /// <summary>Leaves whatever the player is in: a party, a lobby or a run.</summary>
    /// <param name="pop">Takes this screen away when a run ends.</param>
    public async FrameTask LeaveMission(bool pop)
    {
        if (partyController.IsInParty)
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
                return; // it has ended by itself meanwhile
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

    /// <summary>A first run is run to its end.</summary>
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

    /// <summary>The run goes on during the pause, so the figures from its beginning serve only when the server can't be reached.</summary>
    private async FrameTask<BattlePlayerProfileDetails?> LeaveBattle()
    {
        var earlier = postRunDetailsTask;
        try
        {
            return await downstreamController.SendAndWaitForResponse<BattlePlayerProfileDetails>(new LeaveBattleRequest());
        }
        catch (RequestErrorException e) when (e.ErrorCode == PlayFabErrorCode.ConnectionError && earlier is { } fetch)
        {
            return await fetch;
        }
    }
}
