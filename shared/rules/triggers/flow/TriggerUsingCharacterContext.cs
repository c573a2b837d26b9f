/*
 * Switches to another character: CharacterInstanceValue is evaluated in the context at hand, and
 * the list then fires with the resulting character as its context. When there is no value, or it
 * gives no character, the trigger only logs.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>Fires its list on a character that a value names.</summary>
public class TriggerUsingCharacterContext : Trigger, IFiredInBattle
{
    [CharacterContext, CharacterContextValue] public IValue? CharacterInstanceValue;
    [JsonIgnore, CharacterContext, CollectionLength(MinCount = 1, AllowNull = false)] public List<ITrigger> TriggersList = [];

    [JsonIgnore] public ITrigger<ICharacterContext>? Trigger => GenericMultiTrigger.GetSingleTrigger<ICharacterContext>(TriggersList);

    protected internal override void Fire<C>(C context)
    {
        // For an effect, the value is evaluated in the context of the effect's skill, not in that
        // of the effect.
        if (context is ISkillEffectContext effectCtx)
            ExecuteTriggerWithCharacterContext(effectCtx.SkillCtx);
        else
            ExecuteTriggerWithCharacterContext(context);
    }

    private void ExecuteTriggerWithCharacterContext<C>(C context)
    {
        var character = CharacterInstanceValue is null ? null : (CharacterInstanceValue.ProvideIn(context) as CharacterContextValue)?.Value;
        using var trace = Tracelog.Current.StartNewContext("TriggerUsingCharacterContext");
        if (character is null)
        {
            Tracelog.Current.Log("No resolved character context.");
            return;
        }
        Tracelog.Current.Log("Firing trigger using resolved character context.");
        // Null when the list is empty or holds only comments; nothing fires then, despite the log
        // entry above.
        Trigger?.Fire(character);
    }
}
