/*
 * Snapshots the suggested event's score when a run starts and later pairs it with the score in the
 * cache. The run's end merges its events and variables into that cache, and a refresh rereads the
 * suggested event from there.
 */
using Trailvex.Client.Run;

namespace Trailvex.Client.Events;

// The suggested event's score before and after a run.
public partial class EventsController
{
    /// <summary>Null without a suggested event, and once the run summary has shown it.</summary>
    public (GameEventDetail Event, int ScoreAtStart, int ScoreNow)? ActiveRunEventProgress { get; private set; }

    public void SetEventProgressAtRunStart(ActiveRun run) =>
        ActiveRunEventProgress = GetSuggestedGameEvent() is { } suggested ? (suggested, suggested.Score, suggested.Score) : null;

    public void ClearActiveRunEventProgress() => ActiveRunEventProgress = null;

    private void UpdateEventProgressAtRunEnd(ActiveRun? run)
    {
        // Without an end detail both arguments are null, and the cache is marked stale because it
        // lacks the run's results.
        UpdateCachedGameEventsAndPlayerVariables(run?.GameEndDetail?.ActiveGameEvents, run?.GameEndDetail?.PlayerVariableValues);
        if (run?.GameEndDetail == null)
            MarkStale();
    }

    private void RefreshActiveRunEventProgress()
    {
        if (GetSuggestedGameEvent() is not { } suggested)
        {
            ActiveRunEventProgress = null;
        }
        else if (ActiveRunEventProgress is var (known, scoreAtStart, _) && known.ContextId == suggested.ContextId)
        {
            ActiveRunEventProgress = (suggested, scoreAtStart, suggested.Score);
            log.Info($"Event: {suggested.Name} Start: {scoreAtStart} End: {suggested.Score}");
        }
        else
        {
            // With no snapshot, or one of another event, the start counts as zero: a score of 40
            // gives (suggested, 0, 40).
            ActiveRunEventProgress = (suggested, 0, suggested.Score);
        }
    }
}
