namespace Trailvex.Client;

/// <summary>Asks the backend which missions are open.</summary>
public class MissionAreasService : GameService<MissionAreasService>
{
    /// <exception cref="RequestErrorException">The backend refuses.</exception>
    public FrameTask<MissionAreaSchedule> ListCurrentMissionAreas() => CallFunction(MissionAreaFunctions.ListCurrentMissionAreas);
}
