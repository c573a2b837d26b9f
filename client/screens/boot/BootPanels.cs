/*
 * Names the start-up panels and ties each one, by attribute, to its controller type, view type and
 * stack. Code such as BootstrapperPV's layout refers to a panel by its constant when it adds a
 * pusher.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Panels]
public static class BootPanels
{
    [Panel<UserRegistrationPVC, UserRegistrationPV>(StackName.Main)]
    public const string UserRegistration = "panels/UserRegistration";

    [Panel<LoadingPVC, LoadingPV>(StackName.Loading)]
    public const string Loading = "panels/Loading";

    /// <summary>
    /// The three boot popups declare only base types here, so the attribute doesn't tell which view
    /// class is used.
    /// </summary>
    [Panel<PanelViewControllerBehaviour, PanelViewBase>(StackName.Boot)]
    public const string LoginExistingUser = "panels/LoginExistingUser";

    [Panel<PanelViewControllerBehaviour, PanelViewBase>(StackName.Boot)]
    public const string SendAccountRecoveryEmail = "panels/SendAccountRecoveryEmail";

    [Panel<PanelViewControllerBehaviour, PanelViewBase>(StackName.Boot)]
    public const string AccountRecoveryEmailSent = "panels/AccountRecoveryEmailSent";
}
