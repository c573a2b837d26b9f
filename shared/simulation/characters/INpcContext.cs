namespace OskelShared.Package.Simulation;

/// <summary>A character that nobody plays.</summary>
public interface INpcContext : ICharacterContext
{
    bool AnySkillsActive { get; set; }
}
