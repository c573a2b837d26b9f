using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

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
