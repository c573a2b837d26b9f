/*
 * Reads the registered flag of the context's player, who must exist.
 */
namespace OskelShared.Package.Rules;

public sealed class IsPlayerAccountRegisteredCondition : Condition, ITestedInPlayersLife, ITestedOnMap
{
    protected internal override bool Test<C>(C context, int decisionId) => ContextOwners.PlayerOf(context)!.PlayerRegistered;
}
