using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>The mission areas on offer.</summary>
public class MissionAreaSchedule : BaseJsonObject
{
    public List<MissionAreaScheduleEntry>? CurrentMissionAreas { get; set; }

    /// <summary>When the first area is replaced; in the distant past when there is no area.</summary>
    [JsonIgnore]
    public DateTimeOffset NextRefreshTimeUtc => CurrentMissionAreas is { Count: > 0 }
        ? CurrentMissionAreas.MinBy(entry => entry.NextRefreshTimeUtc.ToUnixTimeMilliseconds())!.NextRefreshTimeUtc
        : DateTimeOffset.MinValue;
}
