using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

/// <summary>The results of a run, for the screens after it.</summary>
public class PostRunDetails
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PostRunDetails));

    public PostRunDetails(ActiveRun? run, RunEndReason reason)
    {
        if (run == null)
        {
            log.Error("Can generate details from a null run!");
            return;
        }
        if (reason == RunEndReason.GameEnd && run.GameEndDetail == null)
        {
            log.Error("The active run should contain the details at the end of the run!");
            return;
        }

        Gauge = new DistanceGauge(run.Speedometer);
        TimeElapsed = run.TimeElapsed;
        RunEndReason = reason;
        GameEndDetail = run.GameEndDetail;
        LocallySimulated = run.IsLocallySimulated;
        OutroObjectiveReceived = run.OutroObjectiveReceived;
    }

    public DistanceGauge Gauge { get; }
    public TimeSpan TimeElapsed { get; }
    public RunEndReason RunEndReason { get; }

    /// <summary>The server's summary, if one has arrived.</summary>
    public GameEndDetail? GameEndDetail { get; }

    public bool LocallySimulated { get; }
    public bool OutroObjectiveReceived { get; }
}
