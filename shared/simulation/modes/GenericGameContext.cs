/*
 * Builds a match in its constructor from two configurations, the game mode and the mission.
 * Singleton characters are created first and kept by identity, then the configured events are
 * loaded against them, and last the characters are spawned together. Afterwards the dictionary
 * answers lookups by subject, and the three trigger slots are ready for the host.
 */
namespace OskelShared.Package.Simulation;

/// <summary>
/// A match made from a game mode and a mission, with their singleton characters and configured events.
/// Its host drives it: it fires the three slots and advances the match itself.
/// </summary>
public class GenericGameContext : GameContext
{
    private readonly Dictionary<string, ICharacterContext> globalSingletonCharacters = [];

    public GenericGameContext(
        IGameTaskManagementService? gameTaskManager, IMissionObjectiveLogService? objectiveLog, GameMode gameMode, ContentDefinition contentDefinition)
        : base(objectiveLog, gameTaskManager)
    {
        // The mode goes first because the first character with an identity wins: a mission that
        // lists the same one reuses the mode's.
        LoadGlobalSingletonCharacters(gameMode);
        LoadGlobalSingletonCharacters(contentDefinition);
        // Both sets of characters must exist by now, as an event of the mode may name a singleton
        // of the mission.
        LoadEventsAndActions(gameMode);
        LoadEventsAndActions(contentDefinition);
        // Spawning comes last: a singleton's own events may name the others, and the mode's may wait for its creation.
        CharacterContext.SpawnTogether([.. globalSingletonCharacters.Values.Cast<CharacterContext>()], this);
    }

    public ITrigger<IGameContext>? Always { get; internal set; }
    public ITrigger<IGameContext>? GameStart { get; internal set; }
    public ITrigger<IGameContext>? GameEnd { get; internal set; }

    public override IEternalContext? EternalContext
    {
        get => throw new NotImplementedException("A match of a game mode has no backend of its own.");
        set => throw new NotImplementedException("A match of a game mode has no backend of its own.");
    }

    public override void Update(TimeSpan elapsedTime) => throw new NotImplementedException("The host of the match advances it.");

    /// <summary>
    /// Looks at the identity only, not at the subject's type, and gives null for an unknown one.
    /// </summary>
    public override CharacterContextValue? GetSingletonCharacterForSubject(Subject subject) =>
        globalSingletonCharacters.TryGetValue(subject.Identity ?? "", out var character) ? new CharacterContextValue(character) : null;

    /// <summary>
    /// Returns without waiting for the send; a caller that must wait uses
    /// BroadcastMessageToAllAsync.
    /// </summary>
    public override void BroadcastMessage<Tmessage>(Tmessage message) =>
        RegisterTask(BroadcastMessageToAllAsync(message).AsTask(), $"Broadcast a {typeof(Tmessage).Name} message to all players.");

    public FrameTask BroadcastMessageToAllAsync<Tmessage>(Tmessage message) where Tmessage : BaseJsonObject => SendToAll(message);

    private void LoadGlobalSingletonCharacters(GameEventsConfiguration config)
    {
        foreach (var singleton in config.SingletonCharacters ?? [])
        {
            // Each singleton must have its Character set: both the identity and the new context
            // come from it.
            var identity = singleton.Subject.Identity!;
            if (!globalSingletonCharacters.ContainsKey(identity))
                globalSingletonCharacters.Add(identity, singleton.Character!.CreateNewContext(this));
        }
    }

    private void LoadEventsAndActions(GameEventsConfiguration config)
    {
        foreach (var entry in config.ConfiguredEvents ?? [])
            ConfiguredEventLoader.LoadEventActions(entry, FindSubject);
    }

    /// <summary>
    /// An unknown singleton throws KeyNotFoundException while the match is built; a subject of
    /// another type means the match itself.
    /// </summary>
    private object FindSubject(Subject subject) => subject.Type == SubjectType.Singleton ? globalSingletonCharacters[subject.Identity ?? ""] : this;
}
