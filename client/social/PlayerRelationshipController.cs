using Trailvex.Client.Host;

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
