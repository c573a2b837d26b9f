/*
 * Gives a friend's row an invite button whose press goes to SendInvitesView.SendInvite, and does
 * nothing when the row has no such list.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Social;

/// <summary>A friend who can be invited to the party.</summary>
public class SendInviteListItem : PlayerListItem, ILayout<SendInviteListItem>
{
    public new SendInvitesView? ListHandler => base.ListHandler as SendInvitesView;

    public static Element Layout(SendInviteListItem v) => v.Card(null, v.ActionButton("Invite", v.OnSendInviteButton, Look.Main).Name("SendInvite"));

    public void OnSendInviteButton() => ListHandler?.SendInvite(this).Forget();
}
