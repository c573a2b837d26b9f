using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Player;

/// <summary>The backend, as far as rules on the client may see it: its players are the service's matter.</summary>
public class ClientEternalContext : GameController<ClientEternalContext>, IEternalContext
{
    public string TitleId => PlayFabSettings.TitleId;

    public FrameTask<IEternalPlayerContext?> GetPlayerForSessionTicket(string sessionTicket) => throw new NotImplementedException();
    public FrameTask<IEternalPlayerContext?> GetPlayerForTitlePlayerId(string titlePlayerId) => throw new NotImplementedException("Not implemented yet.");
    public FrameTask<IEternalPlayerContext?> GetPlayerForMasterAccountId(string masterAccountId) => throw new NotImplementedException();
    public FrameTask<IEternalPlayerContext?> GetPlayerForMasterAndTitlePlayerIds(string masterAccountId, string titlePlayerId) => throw new NotImplementedException();
    public FrameTask<MissionAreaSchedule?> GetCurrentMissionAreaSchedule() => throw new NotImplementedException();
}
