/*
 * Adds its effect to the skill it is fired in, or removes it, leaving the work to the skill's
 * AddEffect and RemoveEffect. GatherMetadata reads role, amount and interval from the same effect
 * without starting it.
 */
namespace OskelShared.Package.Rules;

/// <summary>Starts or ends an effect of the skill.</summary>
public class SkillEffectTrigger : Trigger, IFiredIn<SkillContext>, IVantleMetadataProvider<SkillContext, SkillMetadata>
{
    public enum Action { Add, Remove }

    public Action EffectAction;
    public SkillEffect? Effect;

    /// <summary>A skill that restores health is a healer's; one that deals damage is an attacker's.</summary>
    public void GatherMetadata(SkillContext context, SkillMetadata metadata)
    {
        // The first trigger to set the type wins, so a skill that both heals and damages is
        // described by whichever comes first.
        if (metadata.SkillType != PlayerRole.None || EffectAction != Action.Add || Effect is not CharacterHealthSkillEffect effect)
            return;
        // A type other than Heal counts as an attack.
        metadata.SkillType = effect.EffectType == Simulation.Effect.Type.Heal ? PlayerRole.Healer : PlayerRole.Attacker;
        metadata.EffectAmount = Read(effect.AmountValue);
        metadata.EffectInterval = Durations.FromSeconds(Read(effect.SecondsIntervalValue));

        // A value that gives no number reads as 0.
        float Read(IValue? value) => value.ProvideIn(context) is INumericValue number ? number.AsFloat() : 0;
    }

    protected internal override void Fire<C>(C context)
    {
        var skill = ContextOwners.SkillOf(context)!;
        using var trace = Tracelog.Current.StartNewContext("SkillEffectTrigger", [new("EffectAction", EffectAction)]);
        switch (EffectAction)
        {
            case Action.Add:
                // Effect must be set for both actions, since the log entry calls GetType on it.
                skill.AddEffect(Effect!);
                Tracelog.Current.Log("Added skill effect " + Effect!.GetType().Name);
                break;
            case Action.Remove:
                skill.RemoveEffect(Effect!);
                Tracelog.Current.Log("Removed skill effect " + Effect!.GetType().Name);
                break;
            // Both named actions are handled above, so only a number outside the enum gets here.
            default:
                throw new NotSupportedException("Action type is not supported");
        }
    }
}
