namespace OskelShared.Package.Simulation;

/// <summary>An effect that a skill applies.</summary>
public class SkillEffect : Effect
{
    /// <summary>Creates the running effect for a skill; null for a type without behaviour.</summary>
    public virtual IEffectContext? CreateNewContext(SkillContext skillCtx) => null;
}
