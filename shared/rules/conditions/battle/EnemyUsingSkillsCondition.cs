/*
 * Passes when the answer to "does some NPC of the battle have an active skill?" equals
 * EnemyUsingSkills; the base class runs Applies over the characters.
 */
namespace OskelShared.Package.Rules;

public sealed class EnemyUsingSkillsCondition : EnemyStateCondition
{
    /// <summary>
    /// With false, a battle without NPCs passes too, as does a context without a battle.
    /// </summary>
    public bool EnemyUsingSkills;

    protected override bool Wanted => EnemyUsingSkills;
    protected override string Explanation => EnemyUsingSkills ? "Enemy using skills: {Result}" : "Enemy NOT using skills: {Result}";

    protected override bool Applies(ICharacterContext character) => character is INpcContext { AnySkillsActive: true };
}
