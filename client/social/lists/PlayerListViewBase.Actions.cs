namespace Trailvex.Client.Social;

// The relationship changes that a row can make. Each returns the controller's response.
public abstract partial class PlayerListViewBase
{
    private static readonly TimeSpan doubleClickTime = TimeSpan.FromSeconds(0.35);

    private DateTimeOffset lastPress;

    public virtual FrameTask<PlayerRelationshipResponse?> SendFriendRequest(PlayerListItem item) =>
        PlayerRelationshipController.SendFriendshipRequest(item.PlayerId);

    public virtual FrameTask<PlayerRelationshipResponse?> CancelFriendRequest(PlayerListItem item) =>
        PlayerRelationshipController.CancelFriendshipRequest(item.PlayerId);

    public virtual FrameTask<PlayerRelationshipResponse?> AcceptFriendRequest(PlayerListItem item) =>
        DespawnOnSuccess(item, PlayerRelationshipController.AcceptFriendshipRequest, PlayerRelationshipType.Friends, "Failed to accept friend request: {0}");

    public virtual FrameTask<PlayerRelationshipResponse?> DenyFriendRequest(PlayerListItem item) =>
        DespawnOnSuccess(item, PlayerRelationshipController.DenyFriendshipRequest, PlayerRelationshipType.None, "Failed to deny friend request: {0}");

    public virtual FrameTask<PlayerRelationshipResponse?> RemoveFriend(PlayerListItem item) => DespawnOnSuccess(
        item,
        playerId => PlayerRelationshipController.RemoveFriendshipWithPlayer(playerId, item.RelationshipDetail.DisplayName),
        PlayerRelationshipType.None,
        "Failed to remove friend: {0}");

    public virtual FrameTask<PlayerRelationshipResponse?> BlockPlayer(PlayerListItem item) => PlayerRelationshipController.AddPlayerToBlockList(item.PlayerId);

    public virtual FrameTask<PlayerRelationshipResponse?> UnblockPlayer(PlayerListItem item) =>
        PlayerRelationshipController.RemovePlayerFromBlockList(item.PlayerId);

    /// <summary>
    /// Runs a row's action unless it is the second click of a double click: the first may have moved another button or row under the pointer.
    /// </summary>
    internal void Press(Action action)
    {
        if ((Time.UtcNow - lastPress).Duration() < doubleClickTime)
            return;
        RecordPress();
        action();
    }

    internal void RecordPress() => lastPress = Time.UtcNow;

    /// <summary>Hides the row during the request, then despawns it if the response has the expected type, or shows it again.</summary>
    /// <param name="failureFormat">The log line of a failure, with the player id as {0}; null logs nothing.</param>
    internal async FrameTask<PlayerRelationshipResponse?> DespawnOnSuccess(
        PlayerListItem item, Func<string, FrameTask<PlayerRelationshipResponse?>> change, PlayerRelationshipType expected, string? failureFormat)
    {
        var playerId = item.PlayerId;
        item.SceneObject.SetActive(false);
        try
        {
            var response = await change(playerId);
            if (response?.RelationshipType != expected)
            {
                if (failureFormat != null)
                    log.ErrorFormat(failureFormat, playerId);
            }
            else if (item.Shows(playerId))
            {
                item.RelationshipType = expected;
                Despawn(item);
            }
            return response;
        }
        finally
        {
            if (item.Shows(playerId))
                item.SceneObject.SetActive(true);
        }
    }
}
