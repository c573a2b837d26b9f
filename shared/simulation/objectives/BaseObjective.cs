using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>One timed part of a mission.</summary>
public abstract class BaseObjective : GameData, IGameDataAssetReferenceCached, IAuthoredCheck
{
    [JsonIgnore] public ObjectiveLayout Layout;
    [JsonIgnore] public bool DisplaysText;

    /// <summary>Shown above the message of an exposition or collection objective.</summary>
    [JsonIgnore] public string Heading = "";

    [JsonIgnore] public string Message = "";
    [JsonIgnore] public SpriteAssetReference? PortraitReference;

    /// <summary>Seconds that the timer on screen waits before it runs down.</summary>
    [JsonIgnore] public float TimerBufferTime;

    [Authored, JsonProperty] private double timeWindow;
    [JsonIgnore, ObjectiveTimeRemaining] public List<ITrigger> AlwaysTriggers = [];
    [JsonIgnore, ObjectiveTimeRemaining] public List<ITrigger> OnObjectiveStartTriggers = [];
    [JsonIgnore, ObjectiveTimeRemaining] public List<ITrigger> OnObjectiveCompletionTriggers = [];

    /// <summary>How long the objective lasts.</summary>
    [JsonIgnore]
    public TimeSpan TimeWindow
    {
        get => Durations.FromSeconds(timeWindow);
        set => timeWindow = value.TotalSeconds;
    }

    public virtual FrameTask ReleaseCached() => PortraitReference?.ReleaseCached() ?? FrameTask.CompletedTask;

    public abstract IObjectiveContext CreateNewContext(ICharacterContext contextOwner, TimeSpan waitTimeAfterObjective);

    public IEnumerable<string> Check()
    {
        foreach (var triggers in TriggerLists)
            if (!EnsureRemoveAllNPCTriggerIsLast(triggers, out var message))
                yield return message!;
    }

    /// <summary>Every list of triggers that the objective has.</summary>
    protected virtual IEnumerable<List<ITrigger>> TriggerLists => [AlwaysTriggers, OnObjectiveStartTriggers, OnObjectiveCompletionTriggers];

    /// <summary>The other triggers of an ending objective may still need its enemies.</summary>
    public static bool EnsureRemoveAllNPCTriggerIsLast(List<ITrigger>? triggers, out string? message)
    {
        var index = triggers?.FindIndex(trigger => trigger?.GetType() == typeof(RemoveAllNPCsTrigger)) ?? -1;
        var valid = index < 0 || index == triggers!.Count - 1;
        message = valid ? null : "RemoveAllNPCsTrigger must be the last element if used!";
        return valid;
    }
}
