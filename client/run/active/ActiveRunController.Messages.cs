using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Services;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

// Handles the messages of the match server or the local simulation.
public partial class ActiveRunController
{
    private void SetListeningToActiveRunMessage(bool listen)
    {
        var downstream = DownstreamController.Instance;
        downstream.PlayerList -= OnPlayerList;
        downstream.LobbyEnd -= OnLobbyEnd;
        downstream.RunStatus -= OnRunStatus;
        downstream.BattleRunStatus -= OnBattleRunStatus;
        downstream.SetBaselineObjectiveUpdate -= OnSetBaselineObjectiveUpdate;
        MatchmakingController.Instance.RejoinedMatch -= OnRunReconnect;
        CurrentRun?.Speedometer.RunPaceChanged -= OnRunPaceChanged;
        if (!listen)
            return;

        downstream.PlayerList += OnPlayerList;
        downstream.LobbyEnd += OnLobbyEnd;
        downstream.RunStatus += OnRunStatus;
        downstream.BattleRunStatus += OnBattleRunStatus;
        downstream.SetBaselineObjectiveUpdate += OnSetBaselineObjectiveUpdate;
        CurrentRun?.Speedometer.RunPaceChanged += OnRunPaceChanged;
        MatchmakingController.Instance.RejoinedMatch += OnRunReconnect;
    }

    private void OnRunPaceChanged(RunPace pace) => RunPaceChanged.Invoke(pace);

    private void OnPlayerList(PlayerListDetail detail)
    {
        if (CurrentRun is not { } run)
        {
            log.Error("Received a player list detail when no run was created!");
            return;
        }
        if (run.HasInitialPlayerList)
        {
            log.Info("Received updated player list detail.");
            return;
        }

        log.Info("Received initial player list detail.");
        run.Definition = detail.ContentDefinition;
        LoadGraphs(run);
        run.HasInitialPlayerList = true;
        log.Info("Received player list and initalized graphs");
    }

    private void OnRunStatus(RunStatusDetail detail)
    {
        DownstreamController.Instance.RunStatus -= OnRunStatus;
        StartOnStatus();
    }

    private void OnBattleRunStatus(BattleRunStatusDetail detail)
    {
        DownstreamController.Instance.BattleRunStatus -= OnBattleRunStatus;
        StartOnStatus();
    }

    private void StartOnStatus()
    {
        if (!IsInLobby)
            return;

        log.Info("Starting the run since we received a run status message and haven't started yet");
        StartAndShow(CurrentRun);
    }

    private void OnLobbyEnd(LobbyEndDetail detail)
    {
        var downstream = DownstreamController.Instance;
        downstream.LobbyEnd -= OnLobbyEnd;
        downstream.RunStatus -= OnRunStatus;
        downstream.BattleRunStatus -= OnBattleRunStatus;
        StartSoon(CurrentRun).Forget();
    }

    private async FrameTask StartSoon(ActiveRun? run)
    {
        await FrameTask.Delay(TimeSpan.FromSeconds(2));
        StartAndShow(run);
    }

    /// <summary>A run that has been left meanwhile is not started any more.</summary>
    private void StartAndShow(ActiveRun? run)
    {
        if (run == null || run != CurrentRun || !IsInLobby)
            return;

        StartRun(run);
        MainStack.ClearAndPush(MainProvider.Get<ActiveRunBattlePVC>(ActiveBattleRunPanel));
    }

    private void StartRun(ActiveRun run)
    {
        if (run.Definition == null)
            log.Error("Starting a run with a null definition!");
        LastRunDetails = null;
        IsInLobby = false;
        IsRunning = true;
        IsPaused = false;
        ClientAnalyticsController.Instance.LogPlayerStartedRun(run);
        Raise(RunStarted, run);
        ResetVariables();
    }

    /// <summary>A listener that throws must not leave the run half started or half ended.</summary>
    private static void Raise(DistinctSubscriberActionEvent<ActiveRun> what, ActiveRun run) =>
        what.InvokeEach(run, error => log.Error("A listener of the run has failed.", error));

    private void OnSetBaselineObjectiveUpdate(SetBaselineObjectiveDetail detail)
    {
        if (detail.IsCompleted || detail.IsFailed)
            SaveBaseline().Forget();
    }

    /// <summary>Saves the baseline pace, after waiting up to three seconds for the mission's graph to compute it.</summary>
    private async FrameTask SaveBaseline()
    {
        using (var enough = new CancellationTokenSource())
        {
            await FrameTask.WhenAny(FrameTask.WaitUntil(() => NormalPace.Value >= LowestPace, enough.Token), FrameTask.Delay(3000));
            enough.Cancel();
        }

        if (OskelPlayerPrefs.VibrationEnabled)
            Device.Phone.Vibrate(Vibration.Standard);
        if (NormalPace.Value < LowestPace)
        {
            log.Warn("No baseline pace was found. The old one stays.");
            return;
        }

        var speed = PaceConfigurationController.ClampBaseline(PaceValue.FromMinutesPerKilometer(NormalPace.Value));
        if (IsRunLocallySimulated)
            LocalSimController.Instance.SetPlayerBaselinePace(speed, PlayerController.Instance.Id!);
        try
        {
            await PaceConfigurationController.Instance.SetBaselineAsync(speed);
            log.Info($"Successfully sent baseline speed update to the server. Baseline speed is: {speed.KilometersPerHour}km/hr");
        }
        catch (RequestErrorException e)
        {
            log.Warn($"Failed to send baseline pace update to the server: {e.ErrorCode} {e.Message}");
        }
    }
}
