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

/// <summary>How the connection to a match or party server is doing.</summary>
public enum ServerConnectionHealth
{
    None = 0,
    EstablishingConnection = 10,
    Healthy = 20,
    /// <summary>Found dead or silent; a reconnect is under way.</summary>
    Unhealthy = 30,
    /// <summary>The channel was disconnected while it was not healthy.</summary>
    UnhealthyCancelled = 40,
    Failed = 50,
    /// <summary>The server refused the player or the match.</summary>
    Unauthorized = 60,
}
