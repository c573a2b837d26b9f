/*
 * Builds a fixed notice on the boot stack. The view receives no data, so its text can't say
 * whether the address has an account.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>Confirms that the password reset e-mail was sent.</summary>
[Template("ui/AccountRecoveryEmailSent")]
public class AccountRecoveryEmailSentPV : PanelView, ILayout<AccountRecoveryEmailSentPV>
{
    public static Element Layout(AccountRecoveryEmailSentPV v) => Parts.Notice(
        StackName.Boot,
        "Check your inbox",
        "If the address has an account, a link is on its way. Choose a new password there, then log in with it.");
}
