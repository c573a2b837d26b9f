/*
 * Lays out a friend's row with a menu button and passes the removal chosen in that menu to the
 * FriendsView that owns the row.
 */
namespace Trailvex.Client.Social;

/// <summary>A friend's row. Its context menu can remove the friend.</summary>
public class FriendsListItem : PlayerListItem, ILayout<FriendsListItem>
{
    public new FriendsView? ListHandler => base.ListHandler as FriendsView;

    public static Element Layout(FriendsListItem v) => v.Card(null, v.MenuButton());

    public override void OnOpenContextMenuButton()
    {
        base.OnOpenContextMenuButton();
        // The base call has to come first, as activeContextMenu is read here. The menu destroys
        // itself after closing, and this listener goes with it.
        activeContextMenu!.removeFriendButton.OnClick.AddListener(OnRemoveFriendButton);
    }

    public void OnRemoveFriendButton() => Follow(ListHandler?.RemoveFriend(this));
}
