/*
 * Finds a custom action of the live event by its id and fires that action's trigger in the event's
 * context. The parameters are evaluated first and pushed onto CustomActionParameters, then popped
 * in a finally block, so the stack is restored even when the trigger throws. FireAsync takes the
 * same steps but awaits the values and the trigger. An unknown id, or an action without a trigger,
 * does nothing.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>Runs one of the event's custom actions.</summary>
[EternalGameEventContext]
public class ExecuteGameEventCustomActionTrigger : ITrigger<IEternalGameEventContext>
{
    public string CustomActionId = "";
    [DynamicValueType, EternalGameEventContext] public List<ParameterInput> Parameters = [];

    public void Fire(IEternalGameEventContext context)
    {
        if (FindCustomAction(context)?.Trigger is not { } trigger)
            return;

        // Stays outside the try: if evaluating a parameter throws, nothing has been pushed, and a
        // pop would take the parameters of an enclosing action.
        StackParameters(context);
        try
        {
            trigger.Fire(context);
        }
        finally
        {
            CustomActionParameters.UnstackParameters();
        }
    }

    public async FrameTask FireAsync(IEternalGameEventContext context)
    {
        if (FindCustomAction(context)?.Trigger is not { } trigger)
            return;

        // Pushed here and not in an awaited helper: the parameters are async-local and would not flow back.
        CustomActionParameters.StackParameters(await SetupParametersAsync(context));
        try
        {
            await trigger.FireAsync(context);
        }
        finally
        {
            CustomActionParameters.UnstackParameters();
        }
    }

    /// <summary>
    /// The first action with exactly this id wins; null when none matches or the event has no
    /// actions.
    /// </summary>
    public GameEventCustomAction? FindCustomAction(IEternalGameEventContext context) =>
        context.TheGameEvent?.CustomActions?.Find(action => action.ActionId == CustomActionId);

    /// <summary>The parameters are evaluated before the action runs.</summary>
    public void StackParameters(IEternalGameEventContext context) => CustomActionParameters.StackParameters(
        [.. (Parameters ?? []).Select(input => (input.ParameterName, (IConcreteValue?)input.Value?.ProvideValue(context)))]);

    /// <summary>
    /// Awaits the values one by one in list order. An input without a value keeps its place with
    /// null, so its name is still passed on.
    /// </summary>
    private async FrameTask<(string, IConcreteValue?)[]> SetupParametersAsync(IEternalGameEventContext context)
    {
        var provided = new List<(string, IConcreteValue?)>();
        foreach (var input in Parameters ?? [])
            provided.Add((input.ParameterName, (IConcreteValue?)(input.Value is { } value ? await value.ProvideValueAsync(context) : null)));
        return [.. provided];
    }

    public class ParameterInput
    {
        public string ParameterName = "";
        [JsonIgnore, EternalGameEventContext] public IValue? ParameterValue;

        /// <summary>
        /// Throws an invalid-cast exception for a value that doesn't support a live event's
        /// context.
        /// </summary>
        [JsonIgnore, SkipContextAttributeProcessing]
        public IValue<IEternalGameEventContext>? Value => (IValue<IEternalGameEventContext>?)ParameterValue;
    }
}
