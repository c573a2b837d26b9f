/*
 * Counts down a delay and then starts one objective entry. The constructor sums the delay and
 * Apply spends it call by call; when it is used up, Apply either adds an objective to the team
 * through StartObjective or fires a milestone's trigger. It then removes itself from the game
 * context, which ends its work.
 */
namespace OskelShared.Package.Simulation;

public class AdvanceObjectiveEffectContext : EffectContext<AdvanceObjectiveEffect>
{
    private TimeSpan timeRemaining;

    public AdvanceObjectiveEffectContext(AdvanceObjectiveEffect effect) : base(effect)
    {
        timeRemaining = effect.AdditionalTime;
        // Only a ContentDefinitionObjectiveEntry brings its own wait; a milestone gets
        // AdditionalTime alone. With 2 s added to a wait of 3 s the countdown starts at 5 s.
        if (effect.ObjectiveEntry is ContentDefinitionObjectiveEntry entry)
            timeRemaining += entry.WaitTimeBeforeStart;
    }

    /// <summary>Acts in the first call that takes the remaining time below zero.</summary>
    public override void Apply(TimeSpan elapsedTime, IGameContext? gameContext)
    {
        timeRemaining -= elapsedTime;
        if (timeRemaining >= TimeSpan.Zero)
            return;

        using var trace = Tracelog.Current.StartNewContext("AdvanceObjectiveEffect");
        var entry = Effect!.ObjectiveEntry!;
        Tracelog.Current.Log("Objective entry is a " + entry.GetType().Name);
        if (entry is ContentDefinitionObjectiveEntry objectiveEntry)
            StartObjective(objectiveEntry, gameContext!);
        else if (entry is ContentDefinitionMilestoneEntry milestone)
            using (Tracelog.Current.StartNewContext("[OnMilestoneReached]"))
                milestone.OnMilestoneReached?.Fire(gameContext!);
        gameContext!.RemoveEffectContext(this);
        Tracelog.Current.Log("Effect removed itself from game.");
    }

    private static void StartObjective(ContentDefinitionObjectiveEntry entry, IGameContext gameContext)
    {
        // Without a team the objective is dropped, not retried, since Apply removes the effect
        // either way.
        if (gameContext.FindFirst<ITeamContext>() is not { } team)
            return;
        Tracelog.Current.Log("Adding objective to the primary player team.");
        if (entry.ResolveDynamicObjectiveValue(gameContext) is { } objective)
            team.AddObjective(objective.CreateNewContext(team, entry.WaitTimeAfterEnd));
    }
}
