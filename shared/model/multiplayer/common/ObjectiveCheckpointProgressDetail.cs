/*
 * Tracks progress towards a checkpoint and keeps the amount between 0 and the maximum.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>How near the next checkpoint is.</summary>
public class ObjectiveCheckpointProgressDetail : BaseJsonObject
{
    public float ProgressAmount
    {
        // The upper limit is applied on reading, so the two properties can be set in either order.
        // An amount of 12 with a maximum of 10 reads as 10, and as 12 once the maximum is 15.
        get => Math.Min(field, ProgressMax);
        set => field = Math.Max(0, value);
    }

    public float ProgressMax
    {
        get;
        set => field = Math.Max(0, value);
    }

    [JsonIgnore] public float ProgressAmountRemaining => Math.Max(0, ProgressMax - ProgressAmount);

    /// <summary>From 0 to 1.</summary>
    [JsonIgnore] public float Progress => ProgressMax <= 0 ? 1 : ProgressAmount / ProgressMax;
}
