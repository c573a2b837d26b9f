namespace OskelShared.Package.Simulation;

/// <summary>Rewrites changes of a value while it is attached to a character.</summary>
public class Modifier<Tvalue> : SkillEffect
{
    public override IEffectContext? CreateNewContext(SkillContext skillCtx) => CreateModifierContext(skillCtx);

    /// <summary>The modifier at work for a skill; none for a kind that has nothing to run.</summary>
    public virtual IModifierContext<Tvalue>? CreateModifierContext(SkillContext skillCtx) => null;
}
