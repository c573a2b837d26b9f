/*
 * Adds a trigger to a character's TriggerAlways, combining it with the existing one so that
 * several configured reactions can share the slot.
 */
namespace OskelShared.Package.Simulation;

public class CharacteraAlwaysEvent : BaseGameEvent<CharacterContext, ICharacterContext>
{
    public override string EventDescription => "always";

    public override void AddEventAction(CharacterContext gameCtx, ITrigger<ICharacterContext> trigger) =>
        gameCtx.TriggerAlways = GenericMultiTrigger.CombineTriggers(gameCtx.TriggerAlways, trigger);
}
