/*
 * Builds the location permission popup on the critical stack and hands the view the prompt,
 * message and popper that its controller works with.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Run;

[Template("ui/PermissionsRequestLocation")]
public partial class PermissionsRequestLocationPV : ILayout<PermissionsRequestLocationPV>
{
    public static Element Layout(PermissionsRequestLocationPV v)
    {
        v.panelType = new(RunPanels.PermissionsRequestLocation);
        v.provider = new(StackName.Critical.ProviderId);
        var prompts = Ui.Column(
            Ui.Text("The valley moves when you do. While you run, and only then, the game follows your phone's location.", Look.Body),
            Parts.Button("Follow my run", v.RequesLocation, Look.Main, "pin")
        ).Gap(16);
        // Text and button share one object, so the controller can hide both at once while the
        // title and the message below stay.
        v.LocationPrompts = prompts.Object;
        var popup = Parts.Popup(
            "runners/wren",
            Palette.Sky,
            Ui.Text("Where do you run?", Look.Title),
            prompts,
            Ui.Text("", Look.Note).As(out v.ConfirmMessage).Inactive());
        v.ClosePanelPopper = popup.Object.AddPopper(StackName.Critical);
        return popup;
    }
}
