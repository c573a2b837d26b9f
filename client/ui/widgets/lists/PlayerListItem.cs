using Trailvex.Client.Player;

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
