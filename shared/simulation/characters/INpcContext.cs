/*
 * Adds a skill-use flag to a character; EnemyNpcContext overwrites it on each update.
 */
namespace OskelShared.Package.Simulation;

public interface INpcContext : ICharacterContext
{
    bool AnySkillsActive { get; set; }
}
