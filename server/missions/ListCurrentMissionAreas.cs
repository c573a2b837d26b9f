/*
 * Returns the areas on offer; asking also advances and stores the rotation when a turn has ended.
 */
namespace Trailvex.Server;

internal sealed class ListCurrentMissionAreas() : PlayerFunction<NoRequest, MissionAreaSchedule>(MissionAreaFunctions.ListCurrentMissionAreas)
{
    public override FrameTask<MissionAreaSchedule> Run(Call call, NoRequest request) =>
        FrameTask<MissionAreaSchedule>.FromResult(call.World.Missions.Current());
}
