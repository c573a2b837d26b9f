/*
 * Works out a new health for one character, stores it and, when the source is a player, reports
 * the difference. Fire settles the source, which is the character of the context, and the target;
 * ResolveAmount turns action and amount into the final health; FireInternal writes it and
 * registers the report with the battle. Without a target nothing happens.
 */
namespace OskelShared.Package.Rules;

/// <summary>Changes the health of one character.</summary>
public class ModifyCharacterHealthTrigger : Trigger, IFiredInBattle
{
    public enum ModifyAction { Set, Add, Subtract, Full }

    /// <summary>Acts on the character that the trigger is fired for; a battle has none.</summary>
    public bool UseCurrentCharacter;
    [DynamicContext, CharacterContextValue] public IValue? TargetCharacter;
    public ModifyAction Action;
    [DynamicContext, NumericValue] public IValue? Amount;

    protected internal override void Fire<C>(C context)
    {
        var source = ContextOwners.CharacterOf(context);
        var target = UseCurrentCharacter && context is not IGameContext ? source : ResolveTargetCharacterValue(context);
        if (target is not null)
            FireInternal(target, source, ResolveAmount(context, target), ContextOwners.SkillOf(context));
    }

    private ICharacterContext? ResolveTargetCharacterValue<C>(C context) => (TargetCharacter.ProvideIn(context) as CharacterContextValue)?.Value;

    /// <summary>
    /// Returns the health to store, not the change. At 30 of 100, Add 90 makes 120 and is clamped
    /// to 100, while Subtract 50 makes -20 and is clamped to 0.
    /// </summary>
    private float ResolveAmount<C>(C context, ICharacterContext target)
    {
        if (Action == ModifyAction.Full)
            return target.StartingHealth;
        // A value that gives no number counts as 0, with which Set brings the health to 0.
        var amount = Amount.ProvideIn(context) is INumericValue number ? number.AsFloat() : 0;
        return Math.Clamp(Action switch
        {
            ModifyAction.Add => target.Health + amount,
            ModifyAction.Subtract => target.Health - amount,
            _ => amount,
        }, 0, target.StartingHealth);
    }

    private static void FireInternal(ICharacterContext targetCharacter, ICharacterContext? sourceCharacter, float health, SkillContext? skill)
    {
        targetCharacter.LastInteractedCharacter = sourceCharacter;
        var game = sourceCharacter?.GameContext;  // read first: the change may remove the source from its battle
        // Kept so that the report carries the change after clamping: at 90 of 100, Add 30 writes
        // 100, a change of 10.
        var before = targetCharacter.Health;
        targetCharacter.Health = health;
        if (sourceCharacter is not IPlayerContext player)
            return;
        // Changing the source's Owner counts as changing oneself.
        var self = ReferenceEquals(targetCharacter, sourceCharacter) || ReferenceEquals(targetCharacter, sourceCharacter.Owner);
        game.Register(
            HealthChangeReport.EmitHealthChangeEventAsync(player, skill, targetCharacter.Health - before, self),
            player.TitleEntityId + " ModifyCharacterHealthTrigger Firing OnSkillHeal/DealtDamage For Eternal Player Contexts");
    }
}
