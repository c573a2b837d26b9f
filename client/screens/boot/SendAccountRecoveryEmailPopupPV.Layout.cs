/*
 * Builds the popup that asks for the address to send a reset link to. It also adds the pusher for
 * the confirmation panel, which Send uses after the request succeeds.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Template("ui/SendAccountRecoveryEmail")]
public partial class SendAccountRecoveryEmailPopupPV : ILayout<SendAccountRecoveryEmailPopupPV>
{
    public static Element Layout(SendAccountRecoveryEmailPopupPV v)
    {
        var popup = v.Popup(
            Ui.Text("Forgot your password?", Look.Title),
            Ui.Text("We'll send you a link to choose a new one.", Look.Body),
            v.EmailField(),
            v.Submit("Send the link"),
            Parts.TextButton("Cancel", () => v.ThisPanelPopper.Pop()).OnBackKey().As(out v.CancelButton));
        v.SuccessPanelPusher = popup.Object.AddPusher(StackName.Boot, BootPanels.AccountRecoveryEmailSent);
        return popup;
    }
}
