/*
 * Passes when the battle's having or lacking an EnemyNpcContext matches EnemyIsPresent; the base
 * class does the search and the comparison.
 */
namespace OskelShared.Package.Rules;

public sealed class EnemyPresentCondition : EnemyStateCondition, ITestedIn<ICharacterContext>
{
    public bool EnemyIsPresent;

    protected override bool Wanted => EnemyIsPresent;
    protected override string Explanation => EnemyIsPresent ? "Enemy present: {Result}" : "Enemy absent: {Result}";

    /// <summary>
    /// The type alone decides, so an enemy counts whatever its health.
    /// </summary>
    protected override bool Applies(ICharacterContext character) => character is EnemyNpcContext;
}
