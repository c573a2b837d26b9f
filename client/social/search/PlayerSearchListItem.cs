/*
 * Ties one search hit to the buttons that act on it. Setup stores the hit and picks the visible
 * buttons, and each handler passes the row to PlayerSearchView and the resulting task to Follow.
 * Sending, cancelling and removing also give Follow the ShowButtons callback, so the row can match
 * the relationship again. The context menu is bound to the same handlers, plus the one that
 * removes a friend.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Social;

/// <summary>A search result, with the buttons that apply to the relationship with that player.</summary>
public class PlayerSearchListItem : PlayerListItem, ILayout<PlayerSearchListItem>
{
    internal Button addFriendButton = null!;
    internal Button cancelRequestButton = null!;
    internal Button acceptRequestButton = null!;
    internal Button denyRequestButton = null!;

    public FindPlayerByDisplayNameRelationshipResponse? FindPlayerResponse { get; private set; }

    public new PlayerSearchView? ListHandler => base.ListHandler as PlayerSearchView;

    public static Element Layout(PlayerSearchListItem v) => v.Card(
        null,
        v.ActionButton("Add", v.OnSendFriendRequestButton, Look.Main).Name("AddFriend").As(out v.addFriendButton),
        v.ActionButton("Cancel", v.OnCancelFriendRequestButton, Look.QuietOnCard).Name("CancelRequest").As(out v.cancelRequestButton),
        v.AcceptButton(v.OnAcceptFriendRequestButton).As(out v.acceptRequestButton).Inactive(),
        v.DenyButton(v.OnDenyFriendRequestButton).As(out v.denyRequestButton).Inactive(),
        v.MenuButton());

    /// <summary>
    /// ShowButtons comes last because it reads both the relationship type and FindPlayerResponse;
    /// called earlier, a row would be judged by a missing or previous response.
    /// </summary>
    public void Setup(FindPlayerByDisplayNameRelationshipResponse response)
    {
        Setup(response, response.RelationshipType);
        FindPlayerResponse = response;
        ShowButtons();
    }

    public void OnSendFriendRequestButton()
    {
        // Hidden at once, so that the button can't be pressed again while the request runs.
        // ShowButtons later sets its visibility from the relationship, which brings it back if
        // that is still None.
        addFriendButton.SceneObject.SetActive(false);
        Follow(ListHandler?.SendFriendRequest(this), ShowButtons);
    }

    public void OnCancelFriendRequestButton()
    {
        cancelRequestButton.SceneObject.SetActive(false);
        Follow(ListHandler?.CancelFriendRequest(this), ShowButtons);
    }

    public void OnAcceptFriendRequestButton() => Follow(ListHandler?.AcceptFriendRequest(this));
    public void OnDenyFriendRequestButton() => Follow(ListHandler?.DenyFriendRequest(this));
    public void OnRemoveFriendButton() => Follow(ListHandler?.RemoveFriend(this), ShowButtons);

    public override void OnOpenContextMenuButton()
    {
        base.OnOpenContextMenuButton();
        var menu = activeContextMenu!;
        menu.Bind(OnSendFriendRequestButton, OnCancelFriendRequestButton, OnAcceptFriendRequestButton, OnDenyFriendRequestButton, OnRemoveFriendButton);
    }

    /// <summary>
    /// At most one of the two buttons is visible. None shows only add; a FriendRequest the player
    /// started shows only cancel; a FriendRequest with StartedByOtherPlayer true, or Friends, shows
    /// neither.
    /// </summary>
    private void ShowButtons()
    {
        addFriendButton.SceneObject.SetActive(RelationshipType == PlayerRelationshipType.None);
        // The response is read only when the type is FriendRequest, because the && stops before it
        // otherwise.
        cancelRequestButton.SceneObject.SetActive(RelationshipType == PlayerRelationshipType.FriendRequest && !FindPlayerResponse!.StartedByOtherPlayer);
    }
}
