/*
 * Counts down in Apply and, once no time remains, fires the trigger with its stored parameter and
 * leaves the game context. It has no definition behind it, so BaseEffect and EffectId are null.
 */
namespace OskelShared.Package.Simulation;

/// <summary>Fires a trigger after a delay.</summary>
public class TriggerDelayEffectContext<Tcontext>(TimeSpan delayTime, ITrigger<Tcontext> trigger, Tcontext parameter) : IEffectContext
{
    public Effect? BaseEffect => null;
    public string? EffectId => null;
    public TimeSpan CurrentTimeRemaining { get; private set; } = delayTime;
    public ITrigger<Tcontext> DelayedTrigger { get; } = trigger;
    public Tcontext TriggerContext { get; } = parameter;

    public void Apply(TimeSpan elapsedTime, IGameContext? gameContext)
    {
        CurrentTimeRemaining -= elapsedTime;
        if (CurrentTimeRemaining > TimeSpan.Zero)
            return;
        try
        {
            using var trace = Tracelog.Current.StartNewContext("TriggerDelayEffectContext");
            Tracelog.Current.Log("Done waiting. Firing triggern now.");
            DelayedTrigger.Fire(TriggerContext);
        }
        finally
        {
            // Stands in a finally block so that a trigger that throws is still removed and does
            // not fire again in the next call.
            gameContext!.RemoveEffectContext(this);
        }
    }
}
