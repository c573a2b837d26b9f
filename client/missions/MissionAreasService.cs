using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

/// <summary>Asks the backend which missions are open.</summary>
public class MissionAreasService : GameService<MissionAreasService>
{
    /// <exception cref="RequestErrorException">The backend refuses.</exception>
    public FrameTask<MissionAreaSchedule> ListCurrentMissionAreas() => CallFunction(MissionAreaFunctions.ListCurrentMissionAreas);
}
