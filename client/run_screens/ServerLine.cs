using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

/// <summary>Which service the game talks to, and as whom. Players quote it when they ask for help.</summary>
public static class ServerLine
{
    public static string Text
    {
        get
        {
            var player = OskelPlayerPrefs.LastPlayerTitleID;
            return $"Server: {(BootstrapperController.Instance.IsUsingProd ? "PROD" : "DEV")} {(player.Length > 0 ? "ID: " + player : "")}";
        }
    }
}
