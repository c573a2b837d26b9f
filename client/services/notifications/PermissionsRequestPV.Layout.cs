/*
 * Builds the permissions panel and fills the view's fields with the objects that its controller
 * later shows and hides. Each question is a prompt layered with a note, and the note starts empty
 * and inactive until the question is answered.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Services;

[Template("ui/PermissionsRequest")]
public partial class PermissionsRequestPV : ILayout<PermissionsRequestPV>
{
    public static Element Layout(PermissionsRequestPV v)
    {
        v.panelType = new(NotificationPanels.PermissionsRequest);
        v.provider = new(StackName.Critical.ProviderId);
        var push = Prompt("Noor brings the post: invitations from friends, and rewards that wait.", "Send me news", v.RequestPushNotification, "bell");
        // RequestSpatialAudio is the handler that asks for step counting.
        var motion = Prompt("Your steps earn Sparks between runs too, if the phone may count them.", "Count my steps", v.RequestSpatialAudio, "steps");
        (v.PushNotificationPrompts, v.SpatialNotificationPrompts) = (push.Object, motion.Object);
        var motionSection = Answer(motion, out v.ConfirmMessageSpatial);
        // The whole layer, not just the prompt: where motion needs no question, the controller
        // hides it together with the space kept for the note.
        v.SpatialSection = motionSection.Object;
        var popup = Parts.Popup(
            "runners/noor",
            Palette.Sky,
            Ui.Text("Between runs", Look.Title),
            Answer(push, out v.ConfirmMessagePush),
            motionSection,
            Ui.Row(Parts.TextButton("Don't ask again", v.DontShowPermissions).Flex(), Parts.TextButton("Close", v.ClosePanel).OnBackKey().Flex()));
        // Made from the finished popup, since this is what the controller pops to close the panel.
        v.ClosePanelPopper = popup.Object.AddPopper(StackName.Critical);
        return popup;
    }

    private static Element Prompt(string reason, string button, Action onClick, string icon) =>
        Ui.Column(Ui.Text(reason, Look.Body), Parts.Button(button, onClick, Look.Main, icon)).Gap(12);

    /// <summary>The note takes the prompt's place at the same height, so that no other button moves under a second click.</summary>
    private static Element Answer(Element prompt, out Label note) => Ui.Layer(prompt, Ui.Text("", Look.Note).As(out note).Inactive()).Size(0, 156);
}
