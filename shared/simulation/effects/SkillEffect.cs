namespace OskelShared.Package.Simulation;

/// <summary>An effect that a skill applies.</summary>
public class SkillEffect : Effect
{
    /// <summary>The effect at work for a skill; none for a kind that has nothing to run.</summary>
    public virtual IEffectContext? CreateNewContext(SkillContext skillCtx) => null;
}
