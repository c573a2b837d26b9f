/*
 * Wraps the Score of the event that EventOf finds, so an event context and an event-task context
 * both report the event's score.
 */
namespace OskelShared.Package.Rules;

[VantleDropdownPath("Game Event/Current", "Current Event Score")]
public sealed class CurrentGameEventScore : ComputedValue, INumberIn<IEternalGameEventContext>, INumberIn<IEternalGameEventTaskContext>
{
    public override string DescribeValue => "CurrentScore(ThisGameEvent)";

    protected internal override IValue Provide<C>(C context) => new IntValue(ContextOwners.EventOf(context)!.Score);
}
