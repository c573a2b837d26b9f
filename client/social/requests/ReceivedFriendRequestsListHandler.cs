namespace Trailvex.Client.Social;

/// <summary>The friend requests that wait for the player's answer.</summary>
public class ReceivedFriendRequestsListHandler : FriendRequestsListHandler
{
    protected override uint PageSize => PlayerRelationshipController.ReceivedFriendRequestsPageSize;

    protected override FrameTask<PlayerRelationshipsResponse> ListRequests(uint page, bool refresh) =>
        PlayerRelationshipController.ListReceivedFriendshipRequests(page, refresh);
}
