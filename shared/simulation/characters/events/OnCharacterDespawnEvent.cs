/*
 * Adds a trigger to the character's despawn slot. Combining it with the current content keeps the
 * reactions that were configured before it.
 */
namespace OskelShared.Package.Simulation;

public class OnCharacterDespawnEvent : BaseGameEvent<CharacterContext, ICharacterContext>
{
    public override string EventDescription => "is destroyed";

    public override void AddEventAction(CharacterContext gameCtx, ITrigger<ICharacterContext> trigger) =>
        gameCtx.TriggerOnDespawnFromGameWorld = GenericMultiTrigger.CombineTriggers(gameCtx.TriggerOnDespawnFromGameWorld, trigger);
}
