namespace OskelShared.Package.Simulation;

/// <summary>Rewrites changes of a value while it is attached to a character.</summary>
public class Modifier<Tvalue> : SkillEffect
{
    public override IEffectContext? CreateNewContext(SkillContext skillCtx) => CreateModifierContext(skillCtx);

    /// <summary>Creates the running modifier for a skill; null for a type without behaviour.</summary>
    public virtual IModifierContext<Tvalue>? CreateModifierContext(SkillContext skillCtx) => null;
}
