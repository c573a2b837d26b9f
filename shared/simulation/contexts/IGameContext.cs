namespace OskelShared.Package.Simulation;

/// <summary>The root of one battle: its characters, its effects on everybody, its variables and its services.</summary>
public interface IGameContext : IVariableContext
{
    /// <summary>Can be set only once, and must be set before it is read.</summary>
    string MatchId { get; set; }

    IEternalContext? EternalContext { get; }
    IMissionObjectiveLogService? ObjectiveLog { get; }
    DateTimeOffset StartTime { get; }
    DateTimeOffset EndTime { get; }
    TimeSpan TimeRemaining { get; }

    /// <summary>A copy of the top-level characters; the members of a team are found through their team.</summary>
    List<ICharacterContext> Characters { get; }

    void AddCharacter(ICharacterContext character);
    void RemoveCharacter(ICharacterContext character);

    /// <summary>Starts sending to every character and returns at once.</summary>
    void BroadcastMessage<Tmessage>(Tmessage message) where Tmessage : BaseJsonObject;

    void AddEffect(WorldEffect effect);
    void AddEffectContext(IEffectContext effectCtx);
    void RemoveEffect(WorldEffect effect);
    void RemoveEffectContext(IEffectContext effectCtx);
    bool ContainsEffect<Teffect>() where Teffect : Effect;

    /// <summary>Registers a running task that no frame awaits.</summary>
    void RegisterTask(Task task, string? description);

    Task CompleteAllRegisteredTasks();

    /// <summary>Advances everything in the battle by one frame.</summary>
    void Update(TimeSpan elapsedTime);

    void CancelAllEffects();
    CharacterContextValue? GetSingletonCharacterForSubject(Subject subject);
}
