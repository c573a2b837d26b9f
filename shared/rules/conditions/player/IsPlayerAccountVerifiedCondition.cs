/*
 * Reads the verified flag of the context's player, who must exist.
 */
namespace OskelShared.Package.Rules;

public sealed class IsPlayerAccountVerifiedCondition : Condition, ITestedInPlayersLife, ITestedOnMap
{
    protected internal override bool Test<C>(C context, int decisionId) => ContextOwners.PlayerOf(context)!.PlayerVerified;
}
