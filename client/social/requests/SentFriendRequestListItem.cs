namespace Trailvex.Client.Social;

/// <summary>A request of the player's own. Its menu cancels it.</summary>
public class SentFriendRequestListItem : PlayerListItem, ILayout<SentFriendRequestListItem>
{
    public new SentFriendRequestsListHandler? ListHandler => base.ListHandler as SentFriendRequestsListHandler;

    public static Element Layout(SentFriendRequestListItem v) => v.Card(null, v.MenuButton());

    public override void OnOpenContextMenuButton()
    {
        base.OnOpenContextMenuButton();
        activeContextMenu!.cancelRequestButton.OnClick.AddListener(OnCancelFriendRequestButton);
    }

    public void OnCancelFriendRequestButton() =>
        Follow(ListHandler?.DespawnOnSuccess(this, PlayerRelationshipController.CancelFriendshipRequest, PlayerRelationshipType.None, failureFormat: null));
}
