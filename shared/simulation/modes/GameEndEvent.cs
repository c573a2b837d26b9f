/*
 * Adds a trigger to the match's GameEnd slot. Combining it with the slot's current value keeps one
 * event from replacing another.
 */
namespace OskelShared.Package.Simulation;

public class GameEndEvent : BaseGameEvent<GenericGameContext, IGameContext>
{
    public override string EventDescription => "at end of game";

    public override void AddEventAction(GenericGameContext gameCtx, ITrigger<IGameContext> trigger) =>
        gameCtx.GameEnd = GenericMultiTrigger.CombineTriggers(gameCtx.GameEnd, trigger);
}
