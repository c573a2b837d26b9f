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

/// <summary>A store that the game can be installed from.</summary>
public class InstallPlatform
{
    public string PlatformName = "";

    /// <summary>The <see cref="IApp.PlatformCode"/> that this store serves.</summary>
    public int AssociatedPlatform;

    public string URL = "";
    public List<string> KnownInstallSourceAliases = [];
}
