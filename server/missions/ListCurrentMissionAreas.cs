namespace Trailvex.Server;

[CloudFunction("ListCurrentMissionAreas")]
internal sealed class ListCurrentMissionAreas : ICloudFunction<NoRequest, MissionAreaSchedule>
{
    public FrameTask<MissionAreaSchedule> Run(Call call, NoRequest request) => FrameTask<MissionAreaSchedule>.FromResult(call.World.Missions.Current());
}
