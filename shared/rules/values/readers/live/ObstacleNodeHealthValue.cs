/*
 * Wraps the node's present Health as an integer; one cast to IMapObstacleNodeContext serves both
 * barricade and stronghold contexts.
 */
namespace OskelShared.Package.Rules;

[VantleDropdownPath("Maps/Nodes/Current", "Obstacle Current Health")]
public sealed class ObstacleNodeHealthValue : ComputedValue, INumberIn<IMapBarricadeNodeContext>, INumberIn<IMapStrongholdNodeContext>
{
    public override string DescribeValue => "Health(This Node)";

    protected internal override IValue Provide<C>(C context) => new IntValue(((IMapObstacleNodeContext)context).Health);
}
