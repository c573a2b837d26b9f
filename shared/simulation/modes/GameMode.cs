/*
 * Describes a match's settings, its singleton characters and the events that its configuration may
 * use. GenericGameContext reads the characters and configured events from it when a match is
 * built.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>A kind of match.</summary>
public class GameMode : GameEventsConfiguration
{
    public string Title = "";
    public int MaxPlayers = 3;
    public int LobbyDurationSeconds = 10;
    public double LobbyTicksPerSecond;
    [JsonIgnore] public List<GlobalSingletonCharacter> GlobalCharacters = [];

    public static List<BaseGameEvent> GameModeEvents => [new GameStartEvent(), new GameEndEvent(), new AlwaysEvent()];

    [JsonIgnore] public override Subject SelfSubject => Subject.GameContext;
    [JsonIgnore] public override Type ContextType => typeof(IGameContext);
    /// <summary>
    /// Reading character.Subject also refreshes its identity from the character's current id.
    /// </summary>
    [JsonIgnore] public override List<Subject> GlobalSubjects => GlobalCharacters.ConvertAll(character => character.Subject);
    [JsonIgnore] public override List<Subject> InheritedGlobalSubjects => [];
    [JsonIgnore] public override List<BaseGameEvent> AvailableEvents => GameModeEvents;

    [JsonIgnore]
    public override List<GlobalSingletonCharacter>? SingletonCharacters
    {
        get => GlobalCharacters;
        // Null becomes an empty list, since GlobalSubjects calls ConvertAll on it without a check.
        set => GlobalCharacters = value ?? [];
    }
}
