/*
 * Draws a row with deny, accept and menu buttons; the row's buttons and the context menu's entries
 * run the same two handlers, which hand this row to the list handler and give the resulting task
 * to Follow.
 */
namespace Trailvex.Client.Social;

/// <summary>A request to accept or decline.</summary>
public class ReceivedFriendRequestListItem : PlayerListItem, ILayout<ReceivedFriendRequestListItem>
{
    public new ReceivedFriendRequestsListHandler? ListHandler => base.ListHandler as ReceivedFriendRequestsListHandler;

    public static Element Layout(ReceivedFriendRequestListItem v) =>
        v.Card(null, v.DenyButton(v.OnDenyFriendRequestButton), v.AcceptButton(v.OnAcceptFriendRequestButton), v.MenuButton());

    public void OnAcceptFriendRequestButton() => Follow(ListHandler?.AcceptFriendRequest(this));
    public void OnDenyFriendRequestButton() => Follow(ListHandler?.DenyFriendRequest(this));

    public override void OnOpenContextMenuButton()
    {
        base.OnOpenContextMenuButton();
        // The base call has to come first, since activeContextMenu is used here without a null
        // check.
        activeContextMenu!.acceptRequestButton.OnClick.AddListener(OnAcceptFriendRequestButton);
        activeContextMenu.denyRequestButton.OnClick.AddListener(OnDenyFriendRequestButton);
    }
}
