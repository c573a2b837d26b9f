using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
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

namespace Trailvex.Client.Host;

/// <summary>The phases of the start-up, in their order.</summary>
public enum BootstrappingOperationPhase
{
    Login = 0,
    PostLogin = 1,
    GameData = 2,
    Initalizers = 3,
    Sound = 4,
    Regular = 5,
    SceneLoad = 6,
    ScenePreperation = 7,
    SceneSwitch = 8,
    Last = 99999,
}
