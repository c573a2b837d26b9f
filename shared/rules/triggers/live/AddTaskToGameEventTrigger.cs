namespace OskelShared.Package.Rules;

/// <summary>Adds a task to a live event and can keep the new task in a variable.</summary>
public class AddTaskToGameEventTrigger : Trigger, IFiredIn<IEternalGameEventContext>, IFiredIn<IEternalGameEventTaskContext>
{
    [DynamicContext, ValueType(typeof(GameEventTaskEntryWithVariableOverridesValue)), ValueType(typeof(GameEventTaskValue))]
    public IValue? TaskToAdd;
    public EternalVariableDefinition? ContextVariable;

    /// <summary>Doesn't await the new task; the variable is set once it has been added.</summary>
    protected internal override void Fire<C>(C context) => AddAsync(context, TaskToAdd.ProvideIn(context)).RaiseOrForget();

    protected internal override async FrameTask FireAsync<C>(C context) => await AddAsync(context, await TaskToAdd.ProvideInAsync(context));

    /// <summary>The new task; null when the value names no task or the event adds none.</summary>
    public static async FrameTask<IEternalGameEventTaskContext?> CreateAndAddTask(IValue? taskValue, IEternalGameEventContext gameEventCtx) => taskValue switch
    {
        GameEventTaskValue { TheValue: { } task } => await gameEventCtx.AddTask(task, null),
        GameEventTaskEntryWithVariableOverridesValue { Value: { GameEventTask: { } task } entry } =>
            await gameEventCtx.AddTask(task, OverridesOf(entry)),
        _ => null,
    };

    /// <summary>A variable of the event is kept there, also when a task adds the task.</summary>
    public void SetGameEventVariableWithContextValue(IVariableContext context, IEternalGameEventTaskContext? newTaskCtx)
    {
        if (ContextVariable is null)
            return;
        var holder = ContextVariable is GameEventVariableDefinition ? ContextOwners.EventOf(context)! : context;
        holder.SetValue(ContextVariable, new GameEventTaskContextValue(newTaskCtx));
    }

    private async FrameTask AddAsync(object context, IValue? taskValue) =>
        SetGameEventVariableWithContextValue((IVariableContext)context, await CreateAndAddTask(taskValue, ContextOwners.EventOf(context)!));

    private static List<VariableValuePair>? OverridesOf(GameEventTaskEntryWithVariableOverrides entry) =>
        entry.OverrideGameEventTaskVariables?.Variables?
            .Select(pair => new VariableValuePair(pair.CurrentVariable, pair.Value)).ToList();
}
