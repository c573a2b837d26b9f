/*
 * Adds a trigger to the match's GameStart slot. The slot starts as null and is combined anew for
 * each further trigger.
 */
namespace OskelShared.Package.Simulation;

public class GameStartEvent : BaseGameEvent<GenericGameContext, IGameContext>
{
    public override string EventDescription => "at start of game";

    public override void AddEventAction(GenericGameContext gameCtx, ITrigger<IGameContext> trigger) =>
        gameCtx.GameStart = GenericMultiTrigger.CombineTriggers(gameCtx.GameStart, trigger);
}
