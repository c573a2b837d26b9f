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

/// <summary>Which backend the game talks to; filled by the program before the first call.</summary>
public static class PlayFabSettings
{
    /// <summary>The title id in use.</summary>
    public static string TitleId { get; set; } = "";

    /// <summary>Opens the operations of <see cref="PlayFabAdminAPI"/> to a developer's tools.</summary>
    public static string? DeveloperSecretKey { get; set; }

    /// <summary>Carries the calls; tests put a backend of their own in its place.</summary>
    public static IBackendTransport Transport { get; set; } = new NoBackend();
}
