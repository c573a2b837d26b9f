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

/// <summary>A row that names a player.</summary>
public class PlayerListItem : PoolableSceneObject
{
    internal Label? playerNameValue;

    public string PlayerId { get; set; } = "";
    public PooledPlayerListHandler? ListHandler { get; set; }

    public string PlayerName
    {
        get;
        set
        {
            field = value;
            if (playerNameValue.Exists())
                playerNameValue.Text = Label.Escape(value);
        }
    } = "";

    /// <summary>Whether this is who plays here.</summary>
    public bool IsMe => PlayerId.Length > 0 && PlayerId == AuthenticationManagementController.Instance.TitlePlayerId;
}
