/*
 * Holds the ids, name, start time and variables of a player's event or task, and looks up its
 * content by ContentId. SetValue and GetValue mirror each other: a task goes into the store as its
 * context id and comes back through FindTask, which the subclass supplies. Other values pass to
 * the container unchanged. The notification methods are virtual and return a completed task, so a
 * subclass overrides only those it needs.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.GameEvents;

/// <summary>The common base of a player's event and its tasks. The backend counts the player's actions, so the notifications do nothing here.</summary>
public abstract class GameEventCommonDetails<T> : IVariableContext where T : GameData
{
    /// <summary>
    /// The obsolete map and the container are separate stores; GetValue and SetValue use only the
    /// container.
    /// </summary>
    private Dictionary<string, object?>? variableValues;
    private SerializableValueContainer? variablesData;

    /// <summary>The id of the player's instance.</summary>
    public string ContextId { get; set; } = "";
    public string ContentId { get; set; } = "";
    public string? Name { get; set; }
    public DateTimeOffset StartTimeUtc { get; set; }

    [Obsolete("Use VariablesData instead from now on.")]
    public Dictionary<string, object?> VariableValues { get => variableValues ??= []; set => variableValues = value; }
    /// <summary>
    /// Created at the first read and then kept, so reads and writes reach the same container;
    /// setting null starts an empty one.
    /// </summary>
    public SerializableValueContainer VariablesData { get => variablesData ??= new SerializableValueContainer(); set => variablesData = value; }

    /// <summary>
    /// Looked up again at each read, so it follows a change of ContentId.
    /// </summary>
    [JsonIgnore]
    public T? Content => SharedGameDataControllerProvider.Instance.Get<T>(ContentId);

    /// <summary>The event's task with that context id, or null.</summary>
    protected abstract IEternalGameEventTaskContext? FindTask(string contextId);

    /// <summary>
    /// A stored context id is plain text, so the type of the starting value shows that it means a
    /// task. With "a1" stored, the result wraps FindTask("a1"), or null if no task matches; with
    /// nothing stored, the container's own Read decides.
    /// </summary>
    public virtual IValue? GetValue(VariableDefinition variableDefinition) =>
        variableDefinition.StartingValue is GameEventTaskContextValue && VariablesData.StringValues.GetValueOrDefault(variableDefinition.Id) is { } contextId
            ? new GameEventTaskContextValue(FindTask(contextId))
            : VariablesData.Read(variableDefinition);

    public virtual void SetValue(VariableDefinition variableDefinition, IValue? value)
    {
        // A task is stored in its event, so the variable stores only its context id.
        if (value is GameEventTaskContextValue task)
            value = task.Value is { } context ? new StringValue(context.ContextId) : null;

        // A task value without a context arrives here as null, and any other value as it was
        // given.
        VariablesData.Store(variableDefinition, value);
    }

    /// <summary>
    /// SetNamed is an extension method, so the call needs the explicit "this".
    /// </summary>
    public virtual void SetValues(List<VariableValuePair>? variableValues) => this.SetNamed(variableValues);

    public virtual FrameTask OnMissionStarted() => FrameTask.CompletedTask;
    public virtual FrameTask OnMissionCompleted() => FrameTask.CompletedTask;
    public virtual FrameTask OnEnemyDefeated() => FrameTask.CompletedTask;
    public virtual FrameTask OnSkillDealtDamage() => FrameTask.CompletedTask;
    public virtual FrameTask OnSkillHeal() => FrameTask.CompletedTask;
    public virtual FrameTask OnSkillBlockDamage() => FrameTask.CompletedTask;
    public virtual FrameTask OnSkillActivated() => FrameTask.CompletedTask;
    public virtual FrameTask OnPlayerLevelUp() => FrameTask.CompletedTask;
    public virtual FrameTask OnPlayerExpEarned() => FrameTask.CompletedTask;
    public virtual FrameTask OnGearUpgraded() => FrameTask.CompletedTask;
    public virtual FrameTask OnGearExpEarned() => FrameTask.CompletedTask;
    public virtual FrameTask OnPlayerLogin() => FrameTask.CompletedTask;
    public virtual FrameTask OnPlayerStepsCounted() => FrameTask.CompletedTask;
    public virtual FrameTask OnDistanceTraveled() => FrameTask.CompletedTask;
}
