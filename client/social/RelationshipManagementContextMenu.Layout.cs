/*
 * Builds the context menu's column of buttons and fills the fields that Show later switches on and
 * off, so the layout has to run before Show.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Social;

public partial class RelationshipManagementContextMenu : ILayout<RelationshipManagementContextMenu>
{
    public static Element Layout(RelationshipManagementContextMenu v) => Ui.Column(
        Deed(v, "Add friend").As(out v.addFriendButton),
        Deed(v, "Accept request").As(out v.acceptRequestButton),
        Deed(v, "Decline request").As(out v.denyRequestButton),
        Deed(v, "Cancel request").As(out v.cancelRequestButton),
        Deed(v, "Remove friend").As(out v.removeFriendButton)
    ).Back(Look.CardToast).Padding(8, 8).With(out v.canvasGroup);

    /// <summary>
    /// Close is each button's own press action. It stops input before the fade starts, so a second
    /// press can't land while the menu disappears.
    /// </summary>
    private static Element<Button> Deed(RelationshipManagementContextMenu menu, string text) =>
        Ui.Button(menu.Close, Ui.Text(text, Look.Label).Padding(20, 0)).Size(240, 72).Heard();
}
