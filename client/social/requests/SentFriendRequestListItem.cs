/*
 * Draws a row that has only a menu button; the menu's cancel entry goes through the list handler's
 * DespawnOnSuccess, and Follow receives the task together with a check for a request that was
 * accepted.
 */
namespace Trailvex.Client.Social;

/// <summary>A friend request that the player has sent. Its context menu can cancel it.</summary>
public class SentFriendRequestListItem : PlayerListItem, ILayout<SentFriendRequestListItem>
{
    public new SentFriendRequestsListHandler? ListHandler => base.ListHandler as SentFriendRequestsListHandler;

    public static Element Layout(SentFriendRequestListItem v) => v.Card(null, v.MenuButton());

    public override void OnOpenContextMenuButton()
    {
        base.OnOpenContextMenuButton();
        activeContextMenu!.cancelRequestButton.OnClick.AddListener(OnCancelFriendRequestButton);
    }

    public void OnCancelFriendRequestButton() => Follow(
        ListHandler?.DespawnOnSuccess(this, PlayerRelationshipController.CancelFriendshipRequest, PlayerRelationshipType.None, failureFormat: null),
        DespawnIfAccepted);

    /// <summary>
    /// Handed to Follow as the follow-up to a cancel attempt. If the relationship reads Friends,
    /// there is no open request left to list, so the row goes.
    /// </summary>
    private void DespawnIfAccepted()
    {
        if (RelationshipType == PlayerRelationshipType.Friends)
            ListHandler!.Despawn(this);
    }
}
