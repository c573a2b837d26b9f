/*
 * Builds the indoor run popup: it puts the panel on the main stack, shows the player's pace in
 * minutes or in steps, and ties each button to the view or its popper.
 */
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;

namespace Trailvex.Client.Run;

[Template("ui/IndoorMode")]
public partial class IndoorModePV : ILayout<IndoorModePV>
{
    public static Element Layout(IndoorModePV v)
    {
        v.panelType = new(RunPanels.IndoorMode);
        v.provider = new(StackName.Main.ProviderId);
        var popup = Parts.Popup(
            "runners/ketil",
            Palette.Mint,
            Ui.Text("Run where you are", Look.Title),
            Ui.Text("On a treadmill GPS sees no distance. Under Change pace, switch on \"Count my steps instead\", and your steps move you.", Look.Body),
            Ui.Text("", Look.Label).With<Element<Label>, BaselinePaceVB>(pace =>
            {
                pace.defaultPace = Assets.Get<FloatVariable>("variables/DefaultPace");
                (pace.prependText, pace.suffixText) = ("Your own pace: ", "min a mile");
                (pace.prependTextStepsMode, pace.stepsModeSuffixText) = ("Your own pace: ", "steps a minute");
            }),
            Parts.Button("Start", v.StartIndoorMission, Look.Main, "run"),
            Parts.Button("Change pace", v.ChangePace),
            Parts.TextButton("Not now", () => v.ClosePanelPopper.Pop()).OnBackKey());
        // Set after the tree is built, which is early enough: the "Not now" lambda reads the field
        // when clicked, not when created. The controller closes the popup through it as well.
        v.ClosePanelPopper = popup.Object.AddPopper(StackName.Main);
        return popup;
    }
}
