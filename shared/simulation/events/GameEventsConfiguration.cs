using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>Content that says what happens when its context raises an event.</summary>
public abstract class GameEventsConfiguration : GameData
{
    [Authored, JsonProperty] private List<EventAndSubjectActions>? configuredEvents = [];

    /// <summary>The subject for the context created from this content.</summary>
    [JsonIgnore] public abstract Subject SelfSubject { get; }

    /// <summary>The kind of context that this content becomes.</summary>
    [JsonIgnore] public abstract Type ContextType { get; }

    /// <summary>The subjects that this content introduces for others.</summary>
    [JsonIgnore] public abstract List<Subject> GlobalSubjects { get; }

    /// <summary>The subjects that others have introduced.</summary>
    [JsonIgnore] public abstract List<Subject> InheritedGlobalSubjects { get; }

    [JsonIgnore]
    public virtual List<GlobalSingletonCharacter>? SingletonCharacters
    {
        get => null;
        set { }
    }

    [JsonIgnore]
    public virtual List<EventAndSubjectActions>? ConfiguredEvents
    {
        get => configuredEvents;
        set => configuredEvents = value;
    }

    /// <summary>One of each kind of event that the context can raise.</summary>
    [JsonIgnore] public abstract List<BaseGameEvent> AvailableEvents { get; }

    /// <summary>Every subject that the events of this content may name, each once.</summary>
    [JsonIgnore]
    public List<Subject> AllSubjects
    {
        get
        {
            List<Subject> subjects = [];
            foreach (var subject in new[] { SelfSubject }.Concat(GlobalSubjects ?? []).Concat(InheritedGlobalSubjects ?? []))
                if (subject is not null && !subjects.Contains(subject))
                    subjects.Add(subject);
            return subjects;
        }
    }
}
