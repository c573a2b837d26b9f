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

/// <summary>Tells that the mail with the link to a new password is on its way.</summary>
[Template("ui/AccountRecoveryEmailSent")]
public class AccountRecoveryEmailSentPV : PanelView, ILayout<AccountRecoveryEmailSentPV>
{
    public static Element Layout(AccountRecoveryEmailSentPV v) => Parts.Notice(
        StackName.Boot,
        "Check your inbox",
        "If the address has an account, a link is on its way. Choose a new password there, then log in with it.");
}
