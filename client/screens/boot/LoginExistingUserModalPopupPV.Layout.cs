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

[Template("ui/LoginExistingUser")]
public partial class LoginExistingUserModalPopupPV : ILayout<LoginExistingUserModalPopupPV>
{
    public static Element Layout(LoginExistingUserModalPopupPV v)
    {
        var password = Parts.Field("Password", "Your password", InputContent.Password).As(out v.PasswordInputField);
        v.PasswordInputField.RichTextInputFieldElement!.OnValueChanged.Bind(_ => v.UpdateValidationStateOfUserPasswordInput());
        var popup = v.Popup(
            Ui.Text("Welcome back", Look.Title),
            v.EmailField(),
            password,
            v.Submit("Log in"),
            Ui.Row(
                Parts.TextButton("Cancel", () => v.ThisPanelPopper.Pop()).OnBackKey().As(out v.CancelButton).Flex(),
                Parts.TextButton("Forgot password?", v.OnForgotPasswordButtonPressed).As(out v.ForgotPassword).Flex()));
        v.SendAccountRecoveryPanelPusher = popup.Object.AddPusher(StackName.Boot, BootPanels.SendAccountRecoveryEmail);
        return popup;
    }
}
