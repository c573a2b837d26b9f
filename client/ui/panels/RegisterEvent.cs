using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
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
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>The moment at which a component of the panel system acts by itself.</summary>
public enum RegisterEvent
{
    Awake = 0,
    Start = 1,
    OnEnable = 2,

    /// <summary>Never by itself.</summary>
    Manual = 3,

    /// <summary>While the host prepares the world's user interface.</summary>
    UIManager = 4,
}
