/*
 * Builds the bug report screen and fills the fields that the rest of the view works with: the
 * asset references, status colours, validation texts and widgets. The input's change event leads
 * to validation and the main button to TrySubmitBug.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Template("ui/BugReport")]
public partial class BugReportPV : ILayout<BugReportPV>
{
    public static Element Layout(BugReportPV v)
    {
        (v.panelType, v.provider) = (new(ErrorPanels.BugReport), new(StackName.Main.ProviderId));
        (v.searchFailure, v.searchNormal) = (Palette.Berry, Palette.TealDeep);
        // GetErrorMessage looks up its texts here, so a new BugValidationResult value needs its
        // own entry.
        v.errorTextMap =
        [
            new(BugReportPVC.BugValidationResult.Valid, "That will do. Thank you."),
            new(BugReportPVC.BugValidationResult.InvalidLength, "Tell a little more, please."),
        ];
        var words = Look.Label.At(Align.TopLeft) with { Weight = FontWeight.Medium };
        var field = Ui.Input(v.EnteredBugReportChanged, "What happened, and what did you do just before?", words)
            .As(out v.bugReportField).Set(input => input.Content = InputContent.MultiLine).Back(Look.Field).Padding(18, 18).Size(0, 320);
        // The back button reads controller and panelPopper when pressed, not during layout, so
        // neither has to be set yet.
        return Parts.Screen(
            Parts.TopBar("Report a problem", () => v.controller.panelPopper.Pop()),
            Ui.Column(
                Ui.Text("Your mail program opens with your words and the game's logs. Nothing is sent until you send it.", Look.Body),
                field,
                Ui.Text("", Look.Label).As(out v.searchResult),
                Ui.Space(),
                Parts.MainButton("Write the mail", v.TrySubmitBug, "mail").As(out v.submit)
            ).Padding(20, 24).Gap(16));
    }
}
