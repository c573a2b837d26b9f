using RaduruvUvava.NativeStepTracking;
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Services;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

// The per-frame update of a run, and its end.
public partial class ActiveRunController
{
    private const float LowestPace = 0.01f;

    /// <summary>The graphs that have failed in this run: each is reported once.</summary>
    private readonly HashSet<RunGraph> failedGraphs = [];

    public void Update()
    {
        if (!IsRunning)
            return;
        if (CurrentRun is not { } run)
        {
            log.Error("We think we're running but there's no current run!");
            return;
        }
        if (!run.Speedometer.GeneralConfig.IndoorMode && !LocationController.Instance.LocationSource.HasLocationPermission)
        {
            log.Error("LocationSource not ready yet!");
            return;
        }

        run.Tick();
        ReportMotion(run);
        EvaluateMotionTrackerWhenLocalSimEnabled(run);
        UpdateVariables(run);
        ProcessContent(run);

        if (run.TimeElapsed - TimeSpan.FromSeconds(missedEndRunTimeDelay) >= run.RunLength)
            EndRun(RunEndReason.GameEnd_ExceededEndTimeThreshold);
        else if (run.RunEnded)
            EndRun(RunEndReason.GameEnd);
    }

    public void EndRun(RunEndReason reason)
    {
        if (CurrentRun is not { } run)
        {
            log.Info($"There is no run to end for reason: {reason}");
            return;
        }

        log.Info($"Ending Run for reason: {reason}");
        if (IsRunning && run.IsLocallySimulated)
            run.GameEndDetail ??= LocalSimController.Instance.Current?.Summarize();
        IsInLobby = false;
        IsRunning = false;
        RestoreLastEquippedGear();
        LastRunDetails = new PostRunDetails(run, reason);
        Raise(RunEnded, run);
        ClientAnalyticsController.Instance.LogPlayerFinishRun(run, reason);
        LocationController.Instance.StopLocationSources();
        run.Speedometer.RunPaceChanged -= OnRunPaceChanged;
        DownstreamController.Instance.SetBaselineObjectiveUpdate -= OnSetBaselineObjectiveUpdate;
        ReleaseGraphs(run);
        // Otherwise an update that still waits for its answer would be logged as timed out.
        (run.Speedometer as ClientNetworkedMotionTracker)?.CancelMotionTrackerExecution();
        if (!run.IsLocallySimulated)
        {
            DownstreamController.Instance.Dispose().Forget();
            // Also for a lobby: the match may have begun in the moment in which it was left.
            PlayerController.Instance.MarkRunResultsStale();
            PlayerController.Instance.LookupRunResults().Forget();
        }
        CurrentRun = null;
    }

    private static void ReportMotion(ActiveRun run)
    {
        if (LocationController.Instance.LocationSource is { LocationReady: true } location)
        {
            var fix = location.GetLocation();
            run.LatestFix = fix.TimeAtUpdate;
            run.Speedometer.ReportGpsCoordinate(fix);
        }

        // The count is 0 until the sensor's first report, which would otherwise look like a huge jump.
        if (NativeStepTrackingController.Instance is { CurrentStepCount: > 0 and var count })
            run.Speedometer.ReportStepCount(new StepCount(count, Time.SteadyUtcNow));
    }

    private static void EvaluateMotionTrackerWhenLocalSimEnabled(ActiveRun run)
    {
        if (run.IsLocallySimulated)
            LocalSimController.Instance.UpdatePlayerPace(
                run.Speedometer.CurrentRunPace, PlayerController.Instance.Id!, run.Speedometer.TotalDistance, overwriteTotalDistance: true);
    }

    /// <summary>Restores the player's own gear, which the first run replaces. Does nothing until the inventory is loaded.</summary>
    internal static void RestoreLastEquippedGear()
    {
        var (player, gearId) = (PlayerController.Instance, OskelPlayerPrefs.LastEquippedGear);
        if (gearId != "" && player.EquippedGear?.Id != gearId
            && player.InventoryItemInstances?.FirstOrDefault(owned => owned.Item is Gear gear && gear.Id == gearId) is { } own)
            WearAgain(own).Forget();
    }

    /// <summary>After a failure, as without a signal, home tries again.</summary>
    private static async FrameTask WearAgain(InventoryItemInstance own)
    {
        await PlayerController.Instance.SetEquippedGear((Gear)own.Item!, own, null);
        if (PlayerController.Instance.EquippedGear == own.Item) // otherwise the next practice run has begun
            OskelPlayerPrefs.LastEquippedGear = "";
    }

    /// <summary>Loads the mission's graphs and starts each once it is loaded, unless the run has ended.</summary>
    private void LoadGraphs(ActiveRun run)
    {
        failedGraphs.Clear();
        foreach (var reference in run.Definition?.GraphReferences ?? [])
            reference.LoadAndThen(graph => InitializeGraph(run, (RunGraph)graph));
    }

    private void InitializeGraph(ActiveRun run, RunGraph graph)
    {
        if (run != CurrentRun)
            return;

        // A graph starts with cleared variables. Once the run has started, the player's paces must outlive that.
        var (normal, fast, slow) = (NormalPace.Value, FastPace.Value, SlowPace.Value);
        try
        {
            graph.Initialize();
        }
        catch (Exception e)
        {
            log.Error($"The run goes on without the graph {graph.Name}, which can't start.", e);
        }
        if (IsRunning)
            (NormalPace.Value, FastPace.Value, SlowPace.Value) = (normal, fast, slow);
    }

    /// <summary>Passes the sound markers to every graph, then steps each graph.</summary>
    private void ProcessContent(ActiveRun run)
    {
        if (run.Definition is not { } mission)
            return;

        // A marker of a sound that a graph posts here belongs to the next frame.
        (var markers, mission.EventsToProcess) = (mission.EventsToProcess, []);
        foreach (var reference in mission.GraphReferences)
            Process(reference, graph => graph.HandleWwiseEventsOnJobs(markers));
        foreach (var reference in mission.GraphReferences)
            Process(reference, graph => graph.ProcessStarterJobs());
    }

    private void Process(RunGraphAssetReference reference, Action<RunGraph> step)
    {
        if (reference.Cached is not RunGraph { IsInitialized: true } graph)
            return;
        try
        {
            step(graph);
        }
        catch (Exception e)
        {
            if (failedGraphs.Add(graph))
                log.Error($"The graph {graph.Name} has failed; its further failures in this run are not reported.", e);
        }
    }

    private static void ReleaseGraphs(ActiveRun run)
    {
        foreach (var reference in run.Definition?.GraphReferences ?? [])
        {
            try
            {
                (reference.Cached as RunGraph)?.Dispose();
            }
            catch (Exception e)
            {
                log.Error($"The graph {reference.AssetId} has not ended cleanly.", e);
            }
            reference.ReleaseCached().Forget();
        }
    }
}
