/*
 * Ties a mission area on offer to its slot and to the time it is replaced. The JSON carries the
 * ids, not the content objects, which are looked up from them.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

public class MissionAreaScheduleEntry : BaseJsonObject
{
    /// <summary>
    /// Backs both MissionAreaId and MissionArea, so there is no second field to keep in step.
    /// </summary>
    private ContentLink<MissionArea> missionArea;

    public string? MissionAreaId
    {
        get => missionArea.Id;
        set => missionArea.Id = value;
    }

    public string? MissionAreaScheduleSlotId { get; set; }
    public DateTimeOffset NextRefreshTimeUtc { get; set; }

    [JsonIgnore]
    public MissionArea? MissionArea
    {
        get => missionArea.Content;
        set => missionArea.Content = value;
    }

    [JsonIgnore]
    public MissionAreaScheduleSlot? MissionAreaScheduleSlot =>
        SharedGameDataControllerProvider.Instance.Get<MissionAreaScheduleSlot>(MissionAreaScheduleSlotId);
}
