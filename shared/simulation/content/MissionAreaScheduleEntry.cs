using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

public class MissionAreaScheduleEntry : BaseJsonObject
{
    public string? MissionAreaId { get; set; }
    public string? MissionAreaScheduleSlotId { get; set; }
    public DateTimeOffset NextRefreshTimeUtc { get; set; }

    private MissionArea? missionArea;

    [JsonIgnore]
    public MissionArea? MissionArea
    {
        get
        {
            if (missionArea?.Id != MissionAreaId || missionArea is null)
                missionArea = SharedGameDataControllerProvider.Instance.Get<MissionArea>(MissionAreaId);
            return missionArea;
        }
        set
        {
            missionArea = value;
            MissionAreaId = value?.Id;
        }
    }

    [JsonIgnore]
    public MissionAreaScheduleSlot? MissionAreaScheduleSlot =>
        SharedGameDataControllerProvider.Instance.Get<MissionAreaScheduleSlot>(MissionAreaScheduleSlotId);
}
