using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>A task of a player's live event. Once the event no longer has the task, the value stays empty.</summary>
[ConcreteValueType]
public sealed class GameEventTaskContextValue : ConcreteValue<GameEventTaskContextValue>
{
    private IEternalGameEventTaskContext? value;

    public GameEventTaskContextValue() { }
    public GameEventTaskContextValue(IEternalGameEventTaskContext? taskContext) => value = taskContext;

    [JsonIgnore]
    public IEternalGameEventTaskContext? Value
    {
        get
        {
            if (value != null && value.Event?.GetTask(value.ContextId ?? "") == null)
                value = null;
            return value;
        }
    }

    public override string DescribeValue => "<Game Event Task Instance>";
    public override bool IsEqualTo(IValue? other) => other is GameEventTaskContextValue task && ReferenceEquals(Value, task.Value);
}
