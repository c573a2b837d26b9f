/*
 * Adds a trigger to the character's spawn slot, combined with the current content so that earlier
 * configured reactions are kept.
 */
namespace OskelShared.Package.Simulation;

public class OnCharacterSpawnEvent : BaseGameEvent<CharacterContext, ICharacterContext>
{
    public override string EventDescription => "is created";

    public override void AddEventAction(CharacterContext gameCtx, ITrigger<ICharacterContext> trigger) =>
        gameCtx.TriggerOnSpawnInGameWorld = GenericMultiTrigger.CombineTriggers(gameCtx.TriggerOnSpawnInGameWorld, trigger);
}
