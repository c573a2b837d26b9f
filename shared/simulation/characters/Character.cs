using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>The definition of a battle character.</summary>
[CharacterContext]
public abstract class Character : GameEventsConfiguration
{
    [Authored] private readonly Subject SelfSubjectInstance = new() { Type = SubjectType.Self, Name = "Self" };

    /// <summary>The game mode whose subjects this character's events may name.</summary>
    [JsonIgnore] public GameMode? Gamemode;

    public bool DespawnOnZeroHealth;
    [NumericValue] public IValue? StartingHealth;
    public List<VariableValuePair> InitialVariablesList = [];

    public override Subject SelfSubject
    {
        get
        {
            SelfSubjectInstance.Identity = Id;
            return SelfSubjectInstance;
        }
    }

    public override Type ContextType => typeof(ICharacterContext);
    public override List<Subject> GlobalSubjects => [];
    public override List<Subject> InheritedGlobalSubjects => Gamemode is null ? [Subject.GameContext] : Gamemode.AllSubjects;
    public override List<BaseGameEvent> AvailableEvents => [new CharacteraAlwaysEvent(), new OnCharacterSpawnEvent(), new OnCharacterDespawnEvent()];

    /// <summary>Creates the character's context, not yet added to a battle.</summary>
    public abstract ICharacterContext CreateNewContext(IGameContext? gameContext);
}
