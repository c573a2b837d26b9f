/*
 * Tracks the state, time and values of an objective, and links it to its authored content. JSON
 * carries the ID, while the content itself is left out and reached through the link.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>The status of an objective.</summary>
public abstract class BaseObjectiveDetail : BaseJsonObject
{
    /// <summary>
    /// Backs both ObjectiveID and BaseObjective, so the two can't be stored separately.
    /// </summary>
    private ContentLink<BaseObjective> objective;

    public ObjectiveState State { get; set; }
    public TimeSpan TotalElapsedTime { get; set; }

    public string? ObjectiveID
    {
        get => objective.Id;
        set => objective.Id = value;
    }

    public IValue? MissionPointsValue { get; set; }
    public IValue? EnemyExplodedValue { get; set; }

    public bool IsCompleted => State == ObjectiveState.Completed;
    /// <summary>
    /// A missed time window is a state of its own, so comparing State with Failed alone would
    /// overlook it.
    /// </summary>
    public bool IsFailed => State is ObjectiveState.Failed or ObjectiveState.FailedTimeWindow;

    [JsonIgnore] public BaseObjective? BaseObjective => objective.Content;
}
