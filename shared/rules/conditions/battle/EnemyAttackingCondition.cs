/*
 * Passes when the answer to "is some NPC of the battle attacking?" equals EnemyAttacking; the base
 * class searches the characters with Applies and traces the result.
 */
namespace OskelShared.Package.Rules;

public sealed class EnemyAttackingCondition : EnemyStateCondition, ITestedIn<ICharacterContext>
{
    /// <summary>
    /// With false, the condition also passes when the context has no battle, since the base then
    /// counts nobody as attacking.
    /// </summary>
    public bool EnemyAttacking;

    protected override bool Wanted => EnemyAttacking;
    protected override string Explanation => EnemyAttacking ? "Enemy attacking the team: {Result}" : "Enemy NOT attacking the team: {Result}";

    protected override bool Applies(ICharacterContext character) => character is INpcContext and IAttacker { Attacking: true };
}
