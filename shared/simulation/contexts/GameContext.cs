/*
 * Holds the state that one match shares: top-level characters, global effects, variables and
 * running tasks. Adding a character links it to this game, and removing it clears the link.
 * Derived classes supply the frame update, the broadcast and the singleton lookup, and work on the
 * protected lists directly. The match id has to be set before it is read, whereas a variable can
 * be read at any time and falls back to its starting value.
 */
namespace OskelShared.Package.Simulation;

/// <summary>Keeps the characters, effects, variables and tasks of one match.</summary>
public abstract class GameContext(IMissionObjectiveLogService? objectiveLog, IGameTaskManagementService? gameTaskManager) : IGameContext
{
    private readonly VariableStore dynamicValues = new();
    /// <summary>
    /// Null until the id is set, which is how the property detects both an early read and a second
    /// write.
    /// </summary>
    private string? gameMatchId;

    protected List<ICharacterContext> GameCharacters { get; } = [];
    protected List<IEffectContext> GameEffects { get; } = [];
    /// <summary>
    /// Without a service from the caller, the context makes a queue of its own.
    /// </summary>
    protected IGameTaskManagementService GameTaskManager { get; } = gameTaskManager ?? new GameTaskManagementService();

    public string MatchId
    {
        get => gameMatchId ?? throw new InvalidOperationException("A match id must be set onto this game context before it can be accessed.");
        set
        {
            // Checked before the value is, so a second write throws even when it repeats the same
            // id.
            if (gameMatchId is not null)
                throw new InvalidOperationException("The match id has already been set for this game context and can only be set once!");
            if (string.IsNullOrWhiteSpace(value))
                throw new ArgumentException("Match id cannot be null or empty.");
            // Surrounding spaces are cut, so " m1 " is read back as "m1".
            gameMatchId = value.Trim();
        }
    }

    public abstract IEternalContext? EternalContext { get; set; }
    public IMissionObjectiveLogService? ObjectiveLog { get; set; } = objectiveLog;
    public DateTimeOffset StartTime { get; set; }
    public DateTimeOffset EndTime { get; set; }
    public TimeSpan TimeRemaining => EndTime - StartTime;
    public List<ICharacterContext> Characters => [.. GameCharacters];

    public void AddCharacter(ICharacterContext character)
    {
        ArgumentNullException.ThrowIfNull(character);
        GameCharacters.Add(character);
        // Makes the newcomer count as changed until ResetDirty is called on it.
        character.Dirty = true;
        // A top-level character has no owner, so an earlier one is cleared before the character
        // joins this game.
        character.SetOwner(null);
        character.SetGameContext(this);
    }

    public void RemoveCharacter(ICharacterContext character)
    {
        GameCharacters.Remove(character);
        character.SetOwner(null);
        character.SetGameContext(null);
    }

    public abstract void BroadcastMessage<Tmessage>(Tmessage message) where Tmessage : BaseJsonObject;

    /// <summary>
    /// Each top-level character's send is started before the first is awaited. The returned task
    /// fails with the first failing send in list order.
    /// </summary>
    protected FrameTask SendToAll<Tmessage>(Tmessage message) where Tmessage : BaseJsonObject =>
        Relay.ToAll(GameCharacters, character => character.SendMessage(message));

    /// <summary>Starts the effect. An effect that creates no context is ignored.</summary>
    public void AddEffect(WorldEffect effect)
    {
        ArgumentNullException.ThrowIfNull(effect, "effectCtx");
        if (effect.CreateNewContext() is { } effectCtx)
            AddEffectContext(effectCtx);
    }

    public void AddEffectContext(IEffectContext effectCtx)
    {
        ArgumentNullException.ThrowIfNull(effectCtx);
        GameEffects.Add(effectCtx);
    }

    public void RemoveEffect(WorldEffect effect)
    {
        // Takes out one context only: an effect that was added twice stays active once.
        if (GameEffects.Find(effectCtx => effectCtx.BaseEffect == effect) is { } found)
            RemoveEffectContext(found);
    }

    public void RemoveEffectContext(IEffectContext effectCtx) => GameEffects.RemoveSame(effectCtx);

    /// <summary>
    /// Also true for an effect whose type derives from Teffect.
    /// </summary>
    public bool ContainsEffect<Teffect>() where Teffect : Effect => GameEffects.Exists(effectCtx => effectCtx.BaseEffect is Teffect);

    public void RegisterTask(Task task, string? description) => GameTaskManager.RegisterTask(task, description);

    public Task CompleteAllRegisteredTasks() => GameTaskManager.CompleteAllRemainingTasks();

    public abstract void Update(TimeSpan elapsedTime);

    /// <summary>
    /// A frame that is already applying effects in BattleGameContext finishes its own copy of the
    /// list; the next frame finds none of them.
    /// </summary>
    public void CancelAllEffects()
    {
        lock (GameEffects)
            GameEffects.Clear();
    }

    public abstract CharacterContextValue? GetSingletonCharacterForSubject(Subject subject);

    public IValue? GetValue(VariableDefinition variableDefinition) => dynamicValues[variableDefinition];

    public void SetValue(VariableDefinition variableDefinition, IValue? value) => dynamicValues[variableDefinition] = value;

    /// <summary>
    /// Null changes nothing. Pairs are applied in order, so 5 and then 7 for the same variable
    /// leaves 7, and a pair with a null value returns its variable to the starting value.
    /// </summary>
    public void SetValues(List<VariableValuePair>? variableValues)
    {
        foreach (var pair in variableValues ?? [])
            SetValue(pair.Variable!, pair.Value);
    }
}
