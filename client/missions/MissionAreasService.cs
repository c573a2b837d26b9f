using Trailvex.Client.Host;

namespace Trailvex.Client.Missions;

/// <summary>Asks the backend which missions are open.</summary>
public class MissionAreasService : GameService<MissionAreasService>
{
    /// <exception cref="RequestErrorException">The request fails.</exception>
    public FrameTask<MissionAreaSchedule> ListCurrentMissionAreas() => CallFunction(MissionAreaFunctions.ListCurrentMissionAreas);
}
