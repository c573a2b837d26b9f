/*
 * Adds a trigger to the match's Always slot, combining it with what the slot already holds, so
 * several configured events can share it.
 */
namespace OskelShared.Package.Simulation;

public class AlwaysEvent : BaseGameEvent<GenericGameContext, IGameContext>
{
    public override string EventDescription => "always";

    public override void AddEventAction(GenericGameContext gameCtx, ITrigger<IGameContext> trigger) =>
        gameCtx.Always = GenericMultiTrigger.CombineTriggers(gameCtx.Always, trigger);
}
