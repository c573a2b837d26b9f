/*
 * Opens the friendship menu on another player's profile, sends the chosen change and shows the
 * result. The menu is built anew from playerDetails at each opening, and its button handlers run
 * through Change, which writes the reply back into those details. While a reply is pending,
 * isChangingRelationship keeps the menu from opening. ShowRelationship, which SetDisplay calls
 * too, decides what is visible.
 */
using Trailvex.Client.Social;

namespace Trailvex.Client.PlayerScreens;

// The friendship menu and online status on another player's profile.
public partial class ProfilePV
{
    internal SceneObject contextMenuButton = null!;
    internal RelationshipManagementContextMenu contextMenuPrefab = null!;

    /// <summary>The context menu's parent, drawn over the rest of the screen.</summary>
    internal RectTransform contextMenuPlace = null!;

    internal SceneObject onlineStatusSection = null!;
    internal Shape onlineStatusImage = null!;
    internal Label onlineStatusText = null!;

    /// <summary>
    /// Passed by reference to Remove, so that closing the menu can also clear the field.
    /// </summary>
    private RelationshipManagementContextMenu? activeContextMenu;
    private bool isChangingRelationship;

    public void OnOpenContextMenuButton()
    {
        // Closing comes before the check, so a press during a pending change still removes an old
        // menu but opens no new one.
        CloseContextMenu();
        if (playerDetails is not { } details || isChangingRelationship) // the menu's options would be stale
            return;
        var menu = activeContextMenu = SceneObject.Instantiate(contextMenuPrefab, contextMenuPlace);
        menu.Bind(OnSendFriendRequestButton, OnCancelFriendRequestButton, OnAcceptFriendRequestButton, OnDenyFriendRequestButton, OnRemoveFriendButton);
        menu.Show(details.RelationshipType, details.TheyStartedRelationship);
    }

    public void OnSendFriendRequestButton() => Change(PlayerRelationshipController.SendFriendshipRequest).Forget();
    public void OnCancelFriendRequestButton() => Change(PlayerRelationshipController.CancelFriendshipRequest).Forget();
    public void OnAcceptFriendRequestButton() => Change(PlayerRelationshipController.AcceptFriendshipRequest).Forget();
    public void OnDenyFriendRequestButton() => Change(PlayerRelationshipController.DenyFriendshipRequest).Forget();
    /// <summary>
    /// Removal also needs the display name, so a lambda fits it to the one-argument form that
    /// Change takes.
    /// </summary>
    public void OnRemoveFriendButton() => Change(id => PlayerRelationshipController.RemoveFriendshipWithPlayer(id, playerDetails!.DisplayName)).Forget();

    private void CloseContextMenu() => RelationshipManagementContextMenu.Remove(ref activeContextMenu);

    /// <summary>Sends a relationship change and stores its result, so that the next menu offers the right options.</summary>
    private async FrameTask Change(Func<string, FrameTask<PlayerRelationshipResponse?>> change)
    {
        // SetDisplay may replace playerDetails during the await; the local variable keeps the
        // reply with the player it was requested for.
        var details = playerDetails!;
        isChangingRelationship = true;
        try
        {
            // A null reply leaves the stored relationship as it was and skips the redraw, but the
            // finally block still runs.
            if (await change(details.TitlePlayerId!) is not { } now)
                return;
            (details.RelationshipType, details.TheyStartedRelationship) = (now.RelationshipType, false);
        }
        finally
        {
            // Being in finally, this also runs after an exception; otherwise the menu would stay
            // blocked.
            isChangingRelationship = false;
        }
        // If another profile has been set in the meantime, its display is left alone.
        if (details == playerDetails)
            ShowRelationship();
    }

    private void ShowRelationship()
    {
        // Null both on the local player's own profile and when there is no profile, so either case
        // hides the button and the status. The comparison with Friends below is then false.
        var stranger = isLocalPlayer ? null : playerDetails;
        contextMenuButton.SetActive(stranger != null);
        onlineStatusSection.SetActive(stranger?.RelationshipType == PlayerRelationshipType.Friends);
        if (stranger == null)
            return;
        // Only the fill changes; the rest of the style set in Layout is kept.
        onlineStatusImage.Style = onlineStatusImage.Style with { Fill = PlayerRelationshipController.GetOnlineStatusColor(stranger.OnlineStatus) };
        onlineStatusText.Text = PlayerRelationshipController.GetOnlineStatusText(stranger.OnlineStatus);
    }
}
