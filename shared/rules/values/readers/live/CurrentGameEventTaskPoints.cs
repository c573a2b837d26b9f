/*
 * Wraps the context's own Points as an integer; the cast requires the context itself to be an
 * event-task context.
 */
namespace OskelShared.Package.Rules;

[VantleDropdownPath("Game Event/Tasks/Current", "Current Event-Task Points")]
public sealed class CurrentGameEventTaskPoints : ComputedValue, INumberIn<IEternalGameEventTaskContext>
{
    public override string DescribeValue => "CurrentPoints(ThisGameEventTask)";

    protected internal override IValue Provide<C>(C context) => new IntValue(((IEternalGameEventTaskContext)context).Points);
}
