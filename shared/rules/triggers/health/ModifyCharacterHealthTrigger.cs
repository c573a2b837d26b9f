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
        var target = UseCurrentCharacter && context is not IGameContext ? source : (TargetCharacter.ProvideIn(context) as CharacterContextValue)?.Value;
        if (target is not null)
            Change(target, source, ResolveAmount(context, target), ContextOwners.SkillOf(context));
    }

    private float ResolveAmount<C>(C context, ICharacterContext target)
    {
        if (Action == ModifyAction.Full)
            return target.StartingHealth;
        var amount = Amount.ProvideIn(context) is INumericValue number ? number.AsFloat() : 0;
        return Math.Clamp(Action switch
        {
            ModifyAction.Add => target.Health + amount,
            ModifyAction.Subtract => target.Health - amount,
            _ => amount,
        }, 0, target.StartingHealth);
    }

    private static void Change(ICharacterContext target, ICharacterContext? source, float health, SkillContext? skill)
    {
        target.LastInteractedCharacter = source;
        var game = source?.GameContext;  // a change may remove the source from its battle
        var before = target.Health;
        target.Health = health;
        if (source is not IPlayerContext player)
            return;
        var self = ReferenceEquals(target, source) || ReferenceEquals(target, source.Owner);
        game.Register(
            HealthChangeReport.Send(player, skill, target.Health - before, self),
            player.TitleEntityId + " ModifyCharacterHealthTrigger Firing OnSkillHeal/DealtDamage For Eternal Player Contexts");
    }
}
