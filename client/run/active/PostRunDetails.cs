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

        // Without a signal the phone's clock goes on past the end of the match.
        var (distance, time) = run is { IsLocallySimulated: false, GameEndDetail: { } end }
            ? (new DistanceValue(end.TotalDistanceKm), end.PlayTime)
            : (run.Speedometer.TotalDistance, run.TimeElapsed);
        Gauge = new DistanceGauge(distance, time);
        TimeElapsed = time;
        RunEndReason = reason;
        GameEndDetail = run.GameEndDetail;
        LocallySimulated = run.IsLocallySimulated;
        OutroObjectiveReceived = run.OutroObjectiveReceived;
    }

    /// <summary>The distance and average speed of the whole run.</summary>
    public DistanceGauge Gauge { get; }

    public TimeSpan TimeElapsed { get; }
    public RunEndReason RunEndReason { get; }

    /// <summary>The server's summary, if one has arrived.</summary>
    public GameEndDetail? GameEndDetail { get; }

    /// <summary>The server has run the battle to an end that the phone hasn't heard of.</summary>
    public bool HasMissedEnd => GameEndDetail == null && !LocallySimulated && RunEndReason != RunEndReason.Quit_Lobby;

    public bool LocallySimulated { get; }
    public bool OutroObjectiveReceived { get; }
}
