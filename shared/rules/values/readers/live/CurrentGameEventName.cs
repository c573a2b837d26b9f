/*
 * Evaluates the Name of the context's game event, synchronously or asynchronously, with the event
 * itself as the context, so that in a task the name is resolved against the event and not against
 * the task.
 */
namespace OskelShared.Package.Rules;

[VantleDropdownPath("Game Event/Current", "Name of Current Game Event")]
public sealed class CurrentGameEventName : ComputedValue,
    IProvidedIn<IEternalGameEventContext, ITextValue>,
    IProvidedIn<IEternalGameEventTaskContext, ITextValue>
{
    public override string DescribeValue => "NameOf(ThisGameEvent)";

    protected internal override IValue? Provide<C>(C context)
    {
        var gameEvent = ContextOwners.EventOf(context)!;
        return gameEvent.TheGameEvent!.Name.ProvideIn(gameEvent);
    }

    protected internal override ValueTask<IValue?> ProvideAsync<C>(C context)
    {
        var gameEvent = ContextOwners.EventOf(context)!;
        return gameEvent.TheGameEvent!.Name.ProvideInAsync(gameEvent);
    }
}
