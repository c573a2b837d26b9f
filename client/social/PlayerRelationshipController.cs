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
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Social;

/// <summary>How the player stands to others.</summary>
public partial class PlayerRelationshipController : GameController<PlayerRelationshipController>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PlayerRelationshipController));

    // One for each online status.
    [Authored] private Color[] onlineStatusColors = [];
    [Authored] private string[] onlineStatusTexts = [];

    public static Color GetOnlineStatusColor(PlayerOnlineStatus status) => Instance.onlineStatusColors[(int)status];
    public static string GetOnlineStatusText(PlayerOnlineStatus status) => Instance.onlineStatusTexts[(int)status];
}
