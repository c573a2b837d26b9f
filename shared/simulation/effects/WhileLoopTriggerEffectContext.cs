/*
 * Repeats a trigger as a timed while loop. Apply counts the wait down; when it is due, it tests
 * the condition, then fires the body and sets the next wait, or removes the effect from the game
 * context if the condition fails.
 */
namespace OskelShared.Package.Simulation;

/// <summary>A trigger that fires again and again while a condition holds.</summary>
public class WhileLoopTriggerEffectContext<Tcontext>(
    TimeSpan preDelay, TimeSpan postDelay, ICondition<Tcontext>? condition, ITrigger<Tcontext>? body, Tcontext parameter) : IEffectContext
{
    private TimeSpan waitTimeRemaining = preDelay;

    public Effect? BaseEffect => null;
    public string? EffectId => null;
    public TimeSpan PreLoopDelay { get; } = preDelay;
    public TimeSpan PostLoopDelay { get; } = postDelay;
    public ICondition<Tcontext>? LoopCondition { get; } = condition;
    public ITrigger<Tcontext>? LoopBody { get; } = body;
    public Tcontext Parameter { get; } = parameter;

    /// <summary>A loop that lacks its condition or its body ends when it is first due.</summary>
    public void Apply(TimeSpan elapsedTime, IGameContext? gameContext)
    {
        waitTimeRemaining -= elapsedTime;
        if (waitTimeRemaining > TimeSpan.Zero)
            return;

        using var trace = Tracelog.Current.StartNewContext("WhileLoopTriggerEffectContext");
        // The condition is tested before each firing, the first included, so the body may not run
        // at all.
        if (LoopBody is not null && IsConditionMet())
        {
            Tracelog.Current.Log("Firing loop body.");
            LoopBody.Fire(Parameter);
            // The first pass waits for the pre-delay only, later ones for both: with 1 s and 2 s
            // the body is due at 1 s, 4 s and 7 s. Time beyond the due moment is not carried over,
            // so a long call fires the body once.
            waitTimeRemaining = PreLoopDelay + PostLoopDelay;
        }
        else
        {
            Tracelog.Current.Log("Loop terminating.");
            gameContext!.RemoveEffectContext(this);
        }
    }

    private bool IsConditionMet()
    {
        if (LoopCondition is null)
            return false;
        var decision = Tracelog.Current.StartDecision("While-Condition:");
        var met = LoopCondition.Test(Parameter, decision);
        Tracelog.Current.EndDecision(decision);
        return met;
    }
}
