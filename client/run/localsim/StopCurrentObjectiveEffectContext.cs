/*
 * Ends the battle's current objective when the effect is applied, then removes itself from the
 * game context so that it acts only once. Without a live objective it just logs and removes
 * itself.
 */
namespace Trailvex.Client.Run;

public class StopCurrentObjectiveEffectContext(StopCurrentObjectiveEffect effect) : EffectContext<StopCurrentObjectiveEffect>(effect)
{
    private static readonly ILog log = LogManager.GetLogger(nameof(StopCurrentObjectiveEffectContext));

    public override void Apply(TimeSpan elapsedTime, IGameContext? gameContext)
    {
        // The pattern fails for a null context, for a context that isn't a battle and for a battle
        // without a current objective; all three end in the else branch.
        if (gameContext is BattleGameContext { CurrentObjective: { } objective })
        {
            log.Info("Terminating current live objective now.");
            objective.EndObjectiveNow();
            log.Info("Terminated current live objective.");
        }
        else
        {
            log.Info("Skipped ending live objective: No live objective.");
        }
        // Runs on both paths, because an effect left in the context could end a later objective as
        // well.
        gameContext?.RemoveEffectContext(this);
    }
}
