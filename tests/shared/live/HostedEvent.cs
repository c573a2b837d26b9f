/*
 * Lets tests run a live event in memory by adding tasks itself and completing at once. The
 * constructor sets content, owner and context id before adding the default tasks, because adding a
 * task fires a trigger that may use them.
 */
namespace OskelShared.Tests;

/// <summary>A live event as the service holds it, with its default tasks.</summary>
internal sealed class HostedEvent : GameEventDetail
{
    /// <summary>
    /// Counts up without reuse, so a context id stays unique even after tasks are removed.
    /// </summary>
    private int nextTask;

    public HostedEvent(string contentPath, PersistentPlayer player)
    {
        ContentId = GameContent.Store.Get<GameEvent>(contentPath).Id;
        Owner = player.Context;
        ContextId = contentPath;
        foreach (var entry in Content.DefaultTasks)
            AddTask(entry.GameEventTask!, null).GetAwaiter().GetResult();
    }

    public new GameEvent Content => base.Content!;

    public override FrameTask<IEternalGameEventTaskContext?> AddTask(GameEventTask task, List<VariableValuePair>? overrideInitialVariables)
    {
        var added = new GameEventTaskDetail { ContextId = $"task {++nextTask}", ContentId = task.Id, EventDetail = this };
        // Overrides follow the initial values so that they are applied last.
        added.SetValues([.. task.InitialVariables.Select(pair => new VariableValuePair(pair.Variable, pair.InitialValue)), .. overrideInitialVariables ?? []]);
        // The task joins the list before its trigger fires, so the trigger can already find it in
        // the event.
        Tasks = [.. Tasks, added];
        task.AfterEventTaskAddedTrigger?.Fire(added);
        return FrameTask<IEternalGameEventTaskContext?>.FromResult(added);
    }

    /// <summary>Fires the selected trigger of the event, then that of each task.</summary>
    public void Happens(Func<GameEvent, ITrigger<IEternalGameEventContext>?> ofEvent, Func<GameEventTask, ITrigger<IEternalGameEventTaskContext>?> ofTask)
    {
        ofEvent(Content)?.Fire(this);
        // The copy is made after the event's trigger, so tasks added by it take part, and tasks
        // may be added or removed during the loop.
        foreach (var task in Tasks.ToList())
            ofTask(task.Content!)?.Fire(task);
    }

    public int Read(string variable) => ((INumericValue)GetValue(GameContent.Store.Get<VariableDefinition>("variables/" + variable))!).AsInt();
}
