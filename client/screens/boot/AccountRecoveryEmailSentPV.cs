namespace Trailvex.Client;

/// <summary>Tells that the mail with the link to a new password is on its way.</summary>
[Template("ui/AccountRecoveryEmailSent")]
public class AccountRecoveryEmailSentPV : PanelView, ILayout<AccountRecoveryEmailSentPV>
{
    public static Element Layout(AccountRecoveryEmailSentPV v)
    {
        PanelPopper popper = null!;
        var popup = Parts.Popup(
            Ui.Text("Look into your mail", Look.Title),
            Ui.Text("If the address has an account, a link is on its way. Choose a new password there, then log in with it.", Look.Body),
            Parts.Button("Got it", () => popper.Pop(), Look.Main));
        popper = popup.Object.AddPopper("Boot");
        return popup;
    }
}
