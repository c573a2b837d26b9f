using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

/// <summary>The line with the backend environment and the player's id, which players quote to support.</summary>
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
