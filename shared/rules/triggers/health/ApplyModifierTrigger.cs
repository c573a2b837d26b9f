/*
 * Adds a modifier to the OnHealthChange collection of one character, or removes it from there.
 * Fire takes the skill from the context, looks up the target from the skill's owner and lets
 * PerformAction do the change; without a modifier or a target it only logs. GatherMetadata
 * describes the trigger without firing it.
 */
namespace OskelShared.Package.Rules;

/// <summary>Attaches a health modifier to a character, or takes it off.</summary>
public class ApplyModifierTrigger : Trigger, IFiredIn<SkillContext>, IVantleMetadataProvider<SkillContext, SkillMetadata>
{
    public enum Target { Enemy, Team, Self }

    public enum Action { Add, Remove }

    public Target HealthChangeModifierTarget;
    public Action HealthChangeModifierAction;
    public HealthChangeModifier? OnHealthChange;

    /// <summary>A skill that reduces damage to its own side is a defender's.</summary>
    public void GatherMetadata(SkillContext context, SkillMetadata metadata)
    {
        // A skill type that is already set is kept, so the first trigger to claim one wins.
        if (metadata.SkillType != PlayerRole.None || HealthChangeModifierAction != Action.Add
            || HealthChangeModifierTarget == Target.Enemy || OnHealthChange is not { MultiplyHealthDecrease: true })
            return;
        metadata.SkillType = PlayerRole.Defender;
        metadata.EffectInterval = null;
        // A multiplier that gives no number leaves EffectAmount as it was.
        if (OnHealthChange.MultiplierValue.ProvideIn(context) is INumericValue multiplier)
            metadata.EffectAmount = multiplier.AsFloat();
    }

    public static ICharacterContext? FindTargetCharacter(SkillContext skillCtx, Target target) => FindTargetCharacter(skillCtx.Owner!, target);

    /// <summary>
    /// Self needs no battle; the other targets give null without one. Enemy falls to the last arm,
    /// which takes the first NPC found.
    /// </summary>
    public static ICharacterContext? FindTargetCharacter(ICharacterContext self, Target target) => target switch
    {
        Target.Self => self,
        Target.Team => self.GameContext?.FindFirst<ITeamContext>(),
        _ => self.GameContext?.FindFirst<INpcContext>(),
    };

    /// <summary>
    /// The skill goes along with the modifier on removal as well as on adding. An action other than
    /// Add removes.
    /// </summary>
    public static void PerformAction<Tvalue>(Modifier<Tvalue> modifier, Action action, ModifierCollection<Tvalue> modifierCollection, SkillContext skillCtx)
    {
        if (action == Action.Add)
            modifierCollection.AddModifier(modifier, skillCtx);
        else
            modifierCollection.RemoveModifier(modifier, skillCtx);
    }

    protected internal override void Fire<C>(C context)
    {
        var skill = ContextOwners.SkillOf(context)!;
        using var trace = Tracelog.Current.StartNewContext("ApplyModifierTrigger");
        if (OnHealthChange is not null)
        {
            var target = FindTargetCharacter(skill, HealthChangeModifierTarget);
            if (target is not null)
                PerformAction(OnHealthChange, HealthChangeModifierAction, target.OnHealthChange, skill);
            // Both templates name the target before the action, matching the order of the
            // arguments.
            Tracelog.Current.Log(
                target is null ? "No {Target} to {Action} health-changed modifiers." : "{Target} health change modifiers {Action}",
                HealthChangeModifierTarget, HealthChangeModifierAction);
        }
        Tracelog.Current.Log("Done applying modifiers.");
    }
}
