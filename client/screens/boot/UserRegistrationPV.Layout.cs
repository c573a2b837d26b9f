/*
 * Builds the account registration screen: a scrolling form above a fixed footer with the link and
 * guest buttons. Layout first sets the panel references and the two sets of title and button
 * texts, for intentional and prompted registration. The header and link button labels start empty,
 * and their labels are stored in v so the right set can be filled in later. All four inputs call
 * ValidateUserInput on every change.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Template("ui/UserRegistration")]
public partial class UserRegistrationPV : ILayout<UserRegistrationPV>
{
    public static Element Layout(UserRegistrationPV v)
    {
        (v.panelType, v.provider, v.ReturnToPanel) = (new(BootPanels.UserRegistration), new(StackName.Main.ProviderId), new(HomePanels.Home));
        (v.IntentionalRegistrationTitleText, v.IntentionalRegistrationButtonText) = ("Secure your account", "Link account");
        (v.PromptedRegistrationTitleText, v.PromptedRegistrationButtonText) = ("Keep what you earn", "Secure it now");
        var fields = Ui.Column(
            Ui.Text("With an e-mail address you get your Pathrover back on any phone.", Look.Body),
            Field(Parts.Field("Name", "How others see you").As(out v.InputDisplayName)),
            Field(Parts.Field("E-mail address", "you@example.com", InputContent.Email).As(out v.InputEmail)),
            Field(Parts.Field("The same again", "you@example.com", InputContent.Email).As(out v.InputEmailAgain)),
            Parts.PasswordField("Password", "8 characters or more", out v.InputPassword)
        ).Padding(20, 24).Gap(12);
        // The password field comes back through an out parameter rather than from the Field
        // helper, so its handler is bound here.
        v.InputPassword.RichTextInputFieldElement!.OnValueChanged.Bind(_ => v.ValidateUserInput());
        var link = Parts.MainButton("", v.OnLinkAccountButtonPressed).As(out v.EnabledLinkAccountButton);
        // A second button with the same look but no action. Keeping two objects lets the screen
        // swap them instead of restyling one, and both need the same caption.
        var noLink = Parts.MainButton("", (Action?)null).As(out v.DisabledLinkAccountButton);
        (v.ActiveButtonTextElement, v.InactiveButtonTextElement) = (TextOf(link), TextOf(noLink));
        v.DisabledLinkAccountButton.Interactable = false;
        return Parts.Screen(
            Parts.TopBar(Parts.Title("").As(out v.HeaderTextElement), v.OnCloseButtonPressed),
            Ui.Column(
                Ui.Scroll(out _, fields).Flex(),
                Ui.Column(
                    link,
                    noLink,
                    Parts.TextButton("Go on as a guest", v.OnContinueAsGuestButtonPressed).As(out v.ContinueAsGuestButton)
                ).Padding(20, 16).Gap(4))
        ).With<Element, GenericThreeButtonModalBehaviour>(notice =>
        {
            // Runs on the notice component attached to the screen, and keeps it in v so that it
            // can be opened after registration.
            v.VerifyEmailModal = notice;
            (notice.headerText, notice.button1Text) = ("Check your inbox", "Got it");
            notice.bodyMessageText = "We have sent you a link. Follow it once, and the account is yours for good.";
        });

        // Binds validation and hands back the same element, so it can wrap a field in place within
        // the column.
        Element Field(Element<InputFieldWithTitleAndErrorText> field)
        {
            field.Component.RichTextInputFieldElement!.OnValueChanged.Bind(_ => v.ValidateUserInput());
            return field;
        }

        // Includes inactive children, so the label is found even if the button is hidden at that
        // moment. The ! means that a button without a label would store null.
        static Label TextOf(Element button) => button.Object.GetComponentInChildren<Label>(includeInactive: true)!;
    }
}
