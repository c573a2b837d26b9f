/*
 * Runs an objective from start to the end of its time window. StartObjective must come first, as
 * it sets the state and resets the clock; UpdateObjective then fires the Always triggers until
 * time is up and calls EndObjective. Later updates only count down the wait before removal, while
 * EndObjectiveNow skips the rest of the window and that wait.
 */
namespace OskelShared.Package.Simulation;

/// <summary>A running story objective. Only time ends it, and it can't fail.</summary>
public class ExpositionObjectiveContext : BaseObjectiveContext<ExpositionObjective, ExpositionObjectiveContext>
{
    public override void StartObjective()
    {
        // Set before the start triggers fire, so they already see a running objective.
        ObjectiveState = ObjectiveState.InProgress;
        TotalElapsedTime = TimeSpan.Zero;
        using var trace = CreateTracelogContext();
        Tracelog.Current.Log("Objective started. Objective state is {ObjectiveState}", ObjectiveState);
        Tracelog.Telemetry.TrackObjectiveStartedEvent(this);
        PublishTimeRemaining();
        FireTriggersWithLogging("[OnObjectiveStart]", TheObjective!.OnObjectiveStart);
        PublishTimeRemaining(null);
    }

    public override void UpdateObjective(TimeSpan elapsedTime)
    {
        using var trace = CreateTracelogContext();
        // Added before anything is tested, so the time left includes this update. With a window of
        // 10 seconds and updates of 4, Always fires with 6, 2 and 0 seconds left, and the third
        // update completes the objective.
        TotalElapsedTime += elapsedTime;
        if (HasEnded)
        {
            Tracelog.Current.Log("Objective state is {ObjectiveState}.", ObjectiveState);
            if (LeavesOwner(elapsedTime))
                Tracelog.Current.Log("Removing self from owner.");
            return;
        }

        PublishTimeRemaining();
        FireTriggersWithLogging("[Always]", TheObjective!.Always);
        var decision = Tracelog.Current.StartDecision("Check if this objective is completed.");
        var completed = TotalElapsedTime >= TheObjective.TimeWindow;
        if (completed)
            Tracelog.Current.AddDecisionExplanation(decision, "Time ran out. Objective completed. Objective state is {ObjectiveState}.", ObjectiveState);
        else
            Tracelog.Current.AddDecisionExplanation(
                decision, "Not completed yet. {SecondsRemaining} seconds remaining. Objective state is {ObjectiveState}.",
                (TheObjective.TimeWindow - TotalElapsedTime).TotalSeconds, ObjectiveState);
        Tracelog.Current.EndDecision(decision);
        if (completed)
            EndObjective();
        // Cleared after EndObjective, because the completion triggers may still read the time
        // left.
        PublishTimeRemaining(null);
    }

    /// <summary>
    /// Neither publishes the time left nor removes the objective; both callers here publish it
    /// first.
    /// </summary>
    public void EndObjective()
    {
        ObjectiveState = ObjectiveState.Completed;
        FireTriggersWithLogging("[OnObjectiveCompletion]", TheObjective!.OnObjectiveCompletion);
        Tracelog.Telemetry.TrackObjectiveEndedEvent(this);
    }

    /// <summary>Completes a running objective; one that has already ended is only removed.</summary>
    public override void EndObjectiveNow()
    {
        using var trace = CreateTracelogContext();
        Tracelog.Current.Log("Ending this objective because it was ended prematurely (EndObjectiveNow).");
        if (!HasEnded)
        {
            // The triggers see no time left, even if the window was still open.
            PublishTimeRemaining(TimeSpan.Zero);
            EndObjective();
        }
        Owner!.RemoveObjective(this);
        Tracelog.Current.Log("This objective has finished ending itself prematurely, and has removed itself from its owner.");
        PublishTimeRemaining(null);
    }
}
