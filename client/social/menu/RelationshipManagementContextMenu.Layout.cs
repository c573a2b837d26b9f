/*
 * Lays out the menu as a column of action entries with an oversized backdrop that closes it when
 * clicked. Each entry's own handler only closes the menu; the owner adds the actual relationship
 * change to the button stored in the matching field. Show then activates the friendship entries
 * that suit the relationship.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Social;

public partial class RelationshipManagementContextMenu : ILayout<RelationshipManagementContextMenu>
{
    /// <summary>Far enough to cover the screen from anywhere on it.</summary>
    private const float BackdropReach = -2000;

    /// <summary>
    /// Show does not touch the two block entries, so they start inactive and stay hidden unless an
    /// owner activates them. The canvas group belongs to the whole column, so Fade also switches
    /// input for the backdrop.
    /// </summary>
    public static Element Layout(RelationshipManagementContextMenu v) => Ui.Column(
        Ui.Layer().OnClick(v.Close).Name("Backdrop").Fill(BackdropReach, BackdropReach, BackdropReach, BackdropReach),
        Entry("join-team", "Add friend", Palette.Paper, v.OnSendFriendRequestButton).Name("AddFriendButton").As(out v.addFriendButton),
        Entry("check", "Accept request", Palette.Mint, v.OnAcceptFriendRequestButton).Name("AcceptFriendRequestButton").As(out v.acceptRequestButton),
        Entry("close", "Decline request", Palette.BerrySoft, v.OnDenyFriendRequestButton).Name("DenyFriendRequestButton").As(out v.denyRequestButton),
        Entry("close", "Cancel request", Palette.BerrySoft, v.OnCancelFriendRequestButton).Name("CancelRequestButton").As(out v.cancelRequestButton),
        Entry("close", "Remove friend", Palette.BerrySoft, v.OnRemoveFriendButton).Name("RemoveFriendButton").As(out v.removeFriendButton),
        Entry("hide", "Block", Palette.BerrySoft, v.OnBlockPlayerButton).Name("BlockButton").As(out v.blockButton).Inactive(),
        Entry("eye", "Unblock", Palette.Paper, v.OnUnblockPlayerButton).Name("UnblockButton").As(out v.unblockButton).Inactive()
    ).Back(Look.NightToast with { Border = Palette.PineLight, BorderWidth = 2 }).Padding(8, 8).Size(264, 0).Place(Align.TopRight).With(out v.canvasGroup);

    /// <summary>
    /// Returns the typed button so that the layout can still name it, store it in a field or
    /// deactivate it.
    /// </summary>
    private static Element<Button> Entry(string icon, string text, Color color, Action onClick) => Ui.Button(
        onClick,
        Ui.Row(Parts.Icon(icon, color), Ui.Text(text, Look.Label.On(color))).AlignTo(Align.Left).Gap(14).Padding(18, 0)
    ).Size(0, 72).Heard();
}
