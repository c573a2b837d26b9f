/*
 * Evaluates Amount against a barricade or stronghold node and applies it to the node's health,
 * with FireAsync awaiting only the evaluation, since the change itself is synchronous.
 */
namespace OskelShared.Package.Rules;

/// <summary>Changes the health of an obstacle on the map.</summary>
public class UpdateObstacleHealthTrigger : Trigger, IFiredIn<IMapBarricadeNodeContext>, IFiredIn<IMapStrongholdNodeContext>
{
    public HealthChangeType ChangeType;
    [DynamicContext, NumericValue] public IValue? Amount;

    protected internal override void Fire<C>(C context) =>
        InternalUpdateMapNodeHealth((IMapObstacleNodeContext)context, ((INumericValue)Amount.ProvideIn(context)!).AsInt());

    protected internal override async FrameTask FireAsync<C>(C context) =>
        InternalUpdateMapNodeHealth((IMapObstacleNodeContext)context, ((INumericValue)(await Amount.ProvideInAsync(context))!).AsInt());

    public void InternalUpdateMapNodeHealth(IMapObstacleNodeContext context, int amount)
    {
        switch (ChangeType)
        {
            case HealthChangeType.Add:
                context.AddHealth(amount);
                break;
            case HealthChangeType.Subtract:
                // Subtraction adds the negated amount: 25 becomes -25, and an Amount of -10 adds
                // 10.
                context.AddHealth(-amount);
                break;
            default:
                context.SetHealth(amount);
                break;
        }
    }

    /// <summary>
    /// Inside this class the name means this nested enum, which hides the one of the same name in
    /// the namespace.
    /// </summary>
    public enum HealthChangeType { Set, Add, Subtract }
}
