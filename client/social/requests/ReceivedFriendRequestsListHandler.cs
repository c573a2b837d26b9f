using Trailvex.Client.UI;

namespace Trailvex.Client.Social;

/// <summary>The friend requests that wait for the player's answer. The last answer hides the list.</summary>
public class ReceivedFriendRequestsListHandler : FriendRequestsListHandler
{
    internal Action? onEmptied;

    protected override uint PageSize => PlayerRelationshipController.ReceivedFriendRequestsPageSize;

    public override void Despawn(ListItem entity)
    {
        base.Despawn(entity);
        if (AllEntries.Count > 0)
            return;
        Hide().Forget();
        onEmptied?.Invoke();
    }

    protected override FrameTask<PlayerRelationshipsResponse> ListRequests(uint page, bool refresh) =>
        PlayerRelationshipController.ListReceivedFriendshipRequests(page, refresh);
}
