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

/// <summary>The panels of start-up, login and registration.</summary>
[Panels]
public static class BootPanels
{
    [Panel<UserRegistrationPVC, UserRegistrationPV>(StackName.Main)]
    public const string UserRegistration = "panels/UserRegistration";

    [Panel<LoadingPVC, LoadingPV>(StackName.Loading)]
    public const string Loading = "panels/Loading";

    [Panel<PanelViewControllerBehaviour, PanelViewBase>(StackName.Boot)]
    public const string LoginExistingUser = "panels/LoginExistingUser";

    [Panel<PanelViewControllerBehaviour, PanelViewBase>(StackName.Boot)]
    public const string SendAccountRecoveryEmail = "panels/SendAccountRecoveryEmail";

    [Panel<PanelViewControllerBehaviour, PanelViewBase>(StackName.Boot)]
    public const string AccountRecoveryEmailSent = "panels/AccountRecoveryEmailSent";
}
