namespace OskelShared.Package.Simulation;

/// <summary>An effect that a skill has applied.</summary>
public interface ISkillEffectContext : IEffectContext
{
    SkillContext SkillCtx { get; }
}
