namespace Trailvex.Client.Social;

/// <summary>The player's own friend requests that are still open.</summary>
public class SentFriendRequestsListHandler : FriendRequestsListHandler
{
    protected override uint PageSize => PlayerRelationshipController.SentFriendRequestsPageSize;

    protected override FrameTask<PlayerRelationshipsResponse> ListRequests(uint page, bool refresh) =>
        PlayerRelationshipController.ListSentFriendshipRequests(page, refresh);
}
