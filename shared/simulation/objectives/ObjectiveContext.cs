/*
 * Runs an objective until it completes, fails or runs out of time, then logs the result.
 * StartObjective resets the clock; each UpdateObjective adds the elapsed time, fires the Always
 * triggers and tests completion before failure. Each kind of ending has a handler that fires its
 * triggers, sends telemetry and calls PerformEndOfObjectiveScoring. The time left stays published
 * throughout, because triggers, conditions and points may read it.
 */
namespace OskelShared.Package.Simulation;

/// <summary>A running scored objective.</summary>
public class ObjectiveContext : BaseObjectiveContext<Objective, ObjectiveContext>
{
    /// <summary>Replaces the points of the objective itself.</summary>
    public IValue<ObjectiveContext>? RewardPoints { get; private set; }

    /// <summary>Overrides the result in the log; when null, a completed objective is a success.</summary>
    public bool? SuccessFlag { get; private set; }

    public void OverrideRewardPoints(IValue<ObjectiveContext>? value) => RewardPoints = value;
    public void OverrideSuccessFlag(bool? value) => SuccessFlag = value;

    public override void StartObjective()
    {
        // The state isn't touched here, so on a new context the start triggers still see
        // NotStarted.
        TotalElapsedTime = TimeSpan.Zero;
        PublishTimeRemaining();
        using (CreateTracelogContext())
            FireTriggersWithLogging("[OnObjectiveStart]", TheObjective!.OnObjectiveStart);
        Tracelog.Telemetry.TrackObjectiveStartedEvent(this);
        PublishTimeRemaining(null);
    }

    public override void UpdateObjective(TimeSpan elapsedTime)
    {
        using var trace = CreateTracelogContext();
        TotalElapsedTime += elapsedTime;
        // Once ended, an objective only counts down its wait; no trigger or condition runs again
        // from here.
        if (HasEnded)
        {
            if (LeavesOwner(elapsedTime))
                Tracelog.Current.Log("This objective removed itself from its owner.");
            return;
        }
        // An update of zero length leaves the state at NotStarted, yet still fires Always and
        // tests the conditions below.
        if (ObjectiveState == ObjectiveState.NotStarted && TotalElapsedTime != TimeSpan.Zero)
        {
            ObjectiveState = ObjectiveState.InProgress;
            Tracelog.Current.Log("Changed objective state to {ObjectiveState}.", ObjectiveState);
        }

        PublishTimeRemaining();
        FireTriggersWithLogging("[Always]", TheObjective!.Always);
        // Completion wins a tie: with a window of 60 seconds, an update that reaches 60 and meets
        // the condition completes the objective.
        if (IsCompleted())
        {
            ObjectiveState = ObjectiveState.Completed;
            Tracelog.Current.Log("Objective state is now {ObjectiveState}. Objective completed.", ObjectiveState);
            OnObjectiveComplete();
        }
        else
        {
            FailIfDue();
        }
        // Cleared only after the handlers, since scoring may compute points from the time left.
        PublishTimeRemaining(null);
    }

    /// <summary>Fails a running objective; one that has already ended is only removed.</summary>
    public override void EndObjectiveNow()
    {
        using var trace = CreateTracelogContext();
        Tracelog.Current.Log("Ending this objective because it was ended prematurely (EndObjectiveNow).");
        if (!HasEnded)
        {
            PublishTimeRemaining(TimeSpan.Zero);
            // Counts as a timeout even when time was left, so the time failure triggers fire and
            // not those of OnObjectiveFailure.
            ObjectiveState = ObjectiveState.FailedTimeWindow;
            OnObjectiveFailedTimeWindow();
        }
        // Removal is immediate; WaitTimeAfterObjective isn't waited for.
        Owner!.RemoveObjective(this);
        Tracelog.Current.Log("This objective has finished ending itself prematurely. Objective state is {ObjectiveState}", ObjectiveState);
        PublishTimeRemaining(null);
    }

    protected virtual void OnObjectiveFailed()
    {
        FireTriggersWithLogging("[OnObjectiveFailure]", TheObjective!.OnObjectiveFailure);
        Tracelog.Telemetry.TrackObjectiveEndedEvent(this);
        // Scoring follows the triggers, so a reward or success flag that they override still
        // counts.
        PerformEndOfObjectiveScoring();
    }

    protected virtual void OnObjectiveFailedTimeWindow()
    {
        FireTriggersWithLogging("[OnObjectiveTimeFailure]", TheObjective!.OnObjectiveTimeFailure);
        Tracelog.Telemetry.TrackObjectiveEndedEvent(this);
        PerformEndOfObjectiveScoring();
    }

    protected virtual void OnObjectiveComplete()
    {
        // The owner's reaction is asynchronous and this method isn't, so the task is registered
        // with the game instead of awaited.
        if (TheObjective is EnemyObjective defeated)
            Owner!.GameContext.Register(
                FireEnemyDefeatedInGameEventAsync(defeated), defeated.Name + " Firing OnObjectiveCompletion Event For Eternal Player Contexts");
        FireTriggersWithLogging("[OnObjectiveCompletion]", TheObjective!.OnObjectiveCompletion);
        Tracelog.Telemetry.TrackObjectiveEndedEvent(this);
        // Keeps a flag set earlier, even false: such an objective ends as Completed but is logged
        // as no success.
        SuccessFlag ??= true;
        PerformEndOfObjectiveScoring();
    }

    /// <summary>Logs the objective's result and its participants.</summary>
    protected virtual void PerformEndOfObjectiveScoring()
    {
        // Nothing is logged without a log service, or when the owner is neither a player nor a
        // team.
        if (Owner?.GameContext?.ObjectiveLog is not { } log || FindParticipants() is not { } participants)
            return;
        // The failure handlers leave the flag alone, so null means failure here; an override of
        // true logs a failed objective as a success.
        var success = SuccessFlag ?? false;
        // RewardPoints wins for either result. Otherwise the flag, not the state, picks the
        // points, so a completed objective flagged false gets FailurePoints.
        var points = RewardPoints ?? (success ? TheObjective!.SuccessPoints : TheObjective!.FailurePoints);
        log.AddObjectiveLog(new ObjectiveLog(TheObjectiveId!, success, (points?.ProvideValue(this)).AsIntOrZero(), participants));
    }

    /// <summary>
    /// Team members that aren't players are left out. A team without players gives an empty set,
    /// not null, so its result is still logged.
    /// </summary>
    private HashSet<string>? FindParticipants() => Owner switch
    {
        IPlayerContext player => [player.TitleEntityId],
        ITeamContext team => [.. team.Members.OfType<IPlayerContext>().Select(player => player.TitleEntityId)],
        _ => null,
    };

    private bool IsCompleted()
    {
        var decision = Tracelog.Current.StartDecision("Check if objective completed:");
        var completed = false;
        if (TheObjective!.CompletionCondition is { } condition)
            completed = condition.TestIn(this, decision);
        else
            Tracelog.Current.AddDecisionExplanation(decision, "No completion condition specified.");
        Tracelog.Current.EndDecision(decision);
        return completed;
    }

    /// <summary>Checks the timeout before the failure condition.</summary>
    private void FailIfDue()
    {
        var decision = Tracelog.Current.StartDecision("Test if objective failed since not complete.");
        // Reaching the window exactly is already a timeout, and FailureCondition is then not
        // tested.
        if (TotalElapsedTime >= TheObjective!.TimeWindow)
        {
            ObjectiveState = ObjectiveState.FailedTimeWindow;
            Tracelog.Current.AddDecisionExplanation(
                decision, "The players ran out of time. Objective failed. Objective state is now {ObjectiveState}", ObjectiveState);
        }
        else if (TheObjective.FailureCondition is { } condition && condition.TestIn(this, decision))
        {
            ObjectiveState = ObjectiveState.Failed;
            Tracelog.Current.AddDecisionExplanation(
                decision, "Objective failed based on failure condition. Objective state is now {ObjectiveState}", ObjectiveState);
        }
        Tracelog.Current.EndDecision(decision);

        // The state was set above, so the triggers can read it. If it is still NotStarted or
        // InProgress, neither handler runs and the objective goes on.
        if (ObjectiveState == ObjectiveState.FailedTimeWindow)
            OnObjectiveFailedTimeWindow();
        else if (ObjectiveState == ObjectiveState.Failed)
            OnObjectiveFailed();
    }

    private async FrameTask FireEnemyDefeatedInGameEventAsync(EnemyObjective theEnemyObjective)
    {
        // Set before the owner is told, so that its reaction can read which enemy was defeated.
        EventParameters.DefeatedEnemyType = new EnemyNpcValue(theEnemyObjective.Enemy);
        if (Owner is ITeamContext team)
            await team.OnEnemyDefeated();
        else if (Owner is IPlayerContext player)
            await player.OnEnemyDefeated();
    }
}
