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

/// <summary>The list of missions to choose from.</summary>
public class MissionAreasListHandler
{
    /// <summary>The special lobby in progress.</summary>
    public enum ESpecializedLobbyState
    {
        None = 0,
        NormalFTUE = 1,
        FTUEPaceCalibration = 2,
        FTUEPaceTesting = 3,
        IndoorModeTesting = 4,
    }
}
