/*
 * Passes when the tested map element is the very object the map's player stands on; without a
 * player it fails.
 */
namespace OskelShared.Package.Rules;

public sealed class IsPlayerLocatedOnThisMapNodeCondition : Condition, ITestedOnMap
{
    protected internal override bool Test<C>(C context, int decisionId) =>
        context is IMapElementContext { MapContext.Player: { } player } && ReferenceEquals(player.CurrentElement, context);
}
