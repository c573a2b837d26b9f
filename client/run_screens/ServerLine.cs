using Trailvex.Client.Host;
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
