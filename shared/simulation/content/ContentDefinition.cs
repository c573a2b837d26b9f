using log4net;
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>A mission: the script of one run.</summary>
public class ContentDefinition : GameEventsConfiguration, IGameDataAssetReferenceCached, IAuthoredCheck
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ContentDefinition));
    private static SceneObject? wwiseGlobalObject;

    public string Title = "";
    [JsonIgnore] public List<RunGraphAssetReference> GraphReferences = [];

    /// <summary>Labels of the sound markers that passed since the graphs last ran.</summary>
    [JsonIgnore, NotAuthored] public HashSet<string> EventsToProcess = [];
    public bool RandomlyPlayable = true;

    /// <summary>Seconds until the first objective.</summary>
    [JsonIgnore] public float SpawnAtTime;
    public MissionGlobalVariables InitialVariables = new();
    public ContentDefinitionObjectiveEntry? IntroObjectiveEntry;

    /// <summary>In play order; a long run starts over.</summary>
    public List<IContentDefinitionObjectiveEntry> ObjectiveEntries = [];
    public ContentDefinitionObjectiveEntry? OutroObjectiveEntry;

    /// <summary>The object that global sounds are posted on.</summary>
    public static SceneObject? WwiseGlobalObject =>
        wwiseGlobalObject.Exists() ? wwiseGlobalObject : wwiseGlobalObject = SceneObject.FindByTag("WwiseGlobal");

    [JsonIgnore] public TimeSpan StartTimeSpan => Durations.FromSeconds(SpawnAtTime);

    [JsonIgnore] public override Subject SelfSubject => Subject.GameContext;
    [JsonIgnore] public override Type ContextType => typeof(IGameContext);
    [JsonIgnore] public override List<Subject> GlobalSubjects => [];
    [JsonIgnore] public override List<Subject> InheritedGlobalSubjects => [];
    [JsonIgnore] public override List<BaseGameEvent> AvailableEvents => [];

    /// <summary>A mission configures no events of its own.</summary>
    [JsonIgnore]
    public override List<EventAndSubjectActions>? ConfiguredEvents
    {
        get => null;
        set { }
    }

    [JsonIgnore]
    public virtual GameMode? Gamemode
    {
        get => null;
        set { }
    }

    public virtual FrameTask ReleaseCached() =>
        FrameTask.WhenAll(GraphReferences.Select(reference => reference.ReleaseCached()));

    public IEnumerable<string> Check()
    {
        if (IntroObjectiveEntry is null)
            yield return "A mission begins with an intro.";
        if (ObjectiveEntries.Count == 0)
            yield return "A mission needs objectives.";
    }

    /// <summary>The sound engine's callback for everything that is posted during the run.</summary>
    public void WwiseEvent(object? cookie, SoundCallbacks callbackType, SoundCallbackInfo? callbackInfo)
    {
        if (callbackType.HasFlag(SoundCallbacks.AK_Marker) && callbackInfo?.Label is { } label)
            EventsToProcess.Add(label);
        else
            log.Warn("[<b>ContentDefinition</b>] Got a callback with invalid info! Not caching for processing...");
    }
}
