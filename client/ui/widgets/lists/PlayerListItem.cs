using Trailvex.Client.Player;

namespace Trailvex.Client.UI;

/// <summary>A row that shows a player's name.</summary>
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

    /// <summary>Whether the row is the local player's.</summary>
    public bool IsMe => PlayerId.Length > 0 && PlayerId == AuthenticationManagementController.Instance.TitlePlayerId;
}
