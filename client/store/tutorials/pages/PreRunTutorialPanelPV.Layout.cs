/*
 * Builds a popup with a single button, so that a press and the back key both end in ClosePanel,
 * and sets the panel type, provider and popper fields.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

[Template("ui/PreRunTutorial")]
public partial class PreRunTutorialPanelPV : ILayout<PreRunTutorialPanelPV>
{
    public static Element Layout(PreRunTutorialPanelPV v)
    {
        (v.panelType, v.provider) = (new(TutorialPanels.PreRunTutorial), new(StackName.Critical.ProviderId));
        var popup = Parts.Popup(
            "runners/wren",
            Palette.Sky,
            Ui.Text("Before we go", Look.Title),
            Ui.Text("Keep the game open and the phone with you. A glance now and then will do, so watch the road.", Look.Body),
            Parts.Button("I'm ready", v.ClosePanel, Look.Main, "run").OnBackKey());
        // The popper is added to the popup's own object, so the popup has to be built first.
        v.ClosePanelPopper = popup.Object.AddPopper(StackName.Critical);
        return popup;
    }
}
