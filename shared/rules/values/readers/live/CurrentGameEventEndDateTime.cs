/*
 * Wraps the end time of the context's game event in a DateTimeUtcValue; the context must lead to
 * an event, since the result of EventOf is used without a null test.
 */
namespace OskelShared.Package.Rules;

[VantleDropdownPath("Game Event/Current", "UTC DateTime End Of Current Event")]
public sealed class CurrentGameEventEndDateTime : ComputedValue,
    INumberIn<IEternalGameEventContext>,
    INumberIn<IEternalGameEventTaskContext>,
    IValue<IEternalGameEventContext, DateTimeUtcValue>,
    IValue<IEternalGameEventTaskContext, DateTimeUtcValue>
{
    public override string DescribeValue => "EndTimeOf(ThisGameEvent)";

    protected internal override IValue Provide<C>(C context) => new DateTimeUtcValue(ContextOwners.EventOf(context)!.EndTimeUtc);
}
