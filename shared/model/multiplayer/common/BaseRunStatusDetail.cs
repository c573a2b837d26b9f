/*
 * Derives completion and remaining time from the run's length and elapsed time, so neither is
 * stored or sent.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>The status of a run.</summary>
public abstract class BaseRunStatusDetail : BaseJsonObject
{
    /// <summary>In kilometres.</summary>
    public float GroupDistance { get; set; }
    public TimeSpan RunLength { get; set; }
    public TimeSpan TimeElapsed { get; set; }

    /// <summary>
    /// Reaching the exact length already counts as completed.
    /// </summary>
    [JsonIgnore] public bool RunCompleted => TimeElapsed >= RunLength;
    /// <summary>
    /// Stops at zero: 31 minutes into a 30-minute run gives zero, not minus one.
    /// </summary>
    [JsonIgnore] public TimeSpan TimeRemaining => RunCompleted ? TimeSpan.Zero : RunLength - TimeElapsed;
}
