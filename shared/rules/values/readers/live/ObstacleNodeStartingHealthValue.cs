/*
 * Wraps the node's StartingHealth, not its present Health, through the obstacle interface by which
 * barricade and stronghold contexts are both read.
 */
namespace OskelShared.Package.Rules;

[VantleDropdownPath("Maps/Nodes/Current", "Obstacle Initial Health")]
public sealed class ObstacleNodeStartingHealthValue : ComputedValue, INumberIn<IMapBarricadeNodeContext>, INumberIn<IMapStrongholdNodeContext>
{
    public override string DescribeValue => "StartingHealth(This Node)";

    protected internal override IValue Provide<C>(C context) => new IntValue(((IMapObstacleNodeContext)context).StartingHealth);
}
