/*
 * Shows one party invitation as a friend's row, and passes accepting it or removing the friend to
 * the list that owns the row.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Social;

/// <summary>A friend's invitation, with the mission area where other rows show the level.</summary>
public class ReceivedInviteListItem : PlayerListItem, ILayout<ReceivedInviteListItem>
{
    private MissionInvitationDetail inviteDetail = null!;

    /// <summary>
    /// Null when the row has no list or one of another type; accepting then does nothing.
    /// </summary>
    public new ReceivedInvitesListHandler? ListHandler => base.ListHandler as ReceivedInvitesListHandler;

    public static Element Layout(ReceivedInviteListItem v) =>
        v.Card("run", v.ActionButton("Accept", v.OnAcceptInvitation, Look.Main).Name("AcceptInvite"), v.MenuButton());

    public void Setup(MissionInvitationDetail inviteDetail)
    {
        this.inviteDetail = inviteDetail;
        // An invitation holds no relationship detail, so one is built from its sender, shown as
        // online and as a friend.
        Setup(
            new() { TitlePlayerId = inviteDetail.FromTitlePlayerId, DisplayName = inviteDetail.FromDisplayName, OnlineStatus = PlayerOnlineStatus.Online },
            PlayerRelationshipType.Friends);
        // Has to come after the base Setup, so that the area's title replaces the level. Without
        // an area the text is emptied, so a pooled row doesn't keep the previous title.
        levelText.Text = inviteDetail.MissionArea?.Title ?? "";
    }

    public void OnAcceptInvitation() => ListHandler?.JoinWithInvite(inviteDetail).Forget();

    public void OnRemoveFriendButton() => Follow(ListHandler?.RemoveFriend(this));

    public override void OnOpenContextMenuButton()
    {
        base.OnOpenContextMenuButton();
        activeContextMenu!.removeFriendButton.OnClick.AddListener(OnRemoveFriendButton);
    }
}
