/*
 * Hands on the whole event-task context, wrapped as a value, instead of one of its numbers; the
 * cast requires such a context.
 */
namespace OskelShared.Package.Rules;

[VantleDropdownPath("Game Event/Tasks/Current", "This Event-Task Context")]
public sealed class ThisGameEventTaskContextValue : ComputedValue, IProvidedIn<IEternalGameEventTaskContext, GameEventTaskContextValue>
{
    public override string DescribeValue => "ThisGameEventTask";

    protected internal override IValue Provide<C>(C context) => new GameEventTaskContextValue((IEternalGameEventTaskContext)context);
}
