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

        // Stacked here and not in a method that is awaited: the parameters live in this flow and those it starts.
        CustomActionParameters.StackParameters(await ProvideParametersAsync(context));
        try
        {
            await trigger.FireAsync(context);
        }
        finally
        {
            CustomActionParameters.UnstackParameters();
        }
    }

    public GameEventCustomAction? FindCustomAction(IEternalGameEventContext context) =>
        context.TheGameEvent?.CustomActions?.Find(action => action.ActionId == CustomActionId);

    /// <summary>The parameters see the event as it is before the action.</summary>
    public void StackParameters(IEternalGameEventContext context) => CustomActionParameters.StackParameters(
        [.. (Parameters ?? []).Select(input => (input.ParameterName, (IConcreteValue?)input.Value?.ProvideValue(context)))]);

    private async FrameTask<(string, IConcreteValue?)[]> ProvideParametersAsync(IEternalGameEventContext context)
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

        [JsonIgnore, SkipContextAttributeProcessing]
        public IValue<IEternalGameEventContext>? Value => (IValue<IEternalGameEventContext>?)ParameterValue;
    }
}
