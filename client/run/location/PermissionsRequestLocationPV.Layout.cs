namespace Trailvex.Client;

[Template("ui/PermissionsRequestLocation")]
public partial class PermissionsRequestLocationPV : ILayout<PermissionsRequestLocationPV>
{
    public static Element Layout(PermissionsRequestLocationPV v)
    {
        v.panelType = new("panels/PermissionsRequestLocation");
        v.provider = new("panels/CriticalProvider");
        var prompts = Ui.Column(
            RunPopup.Words("The valley moves when you do. While you run, and only then, the game follows your phone's location."),
            RunPopup.MainButton("Follow my run", v.RequesLocation)
        ).Gap(20);
        v.LocationPrompts = prompts.Object;
        var popup = RunPopup.Frame(
            RunPopup.Drawing("art/runners/wren"),
            RunPopup.Title("Where do you run?"),
            prompts,
            Ui.Text("", Look.Note.At(Align.Center)).As(out v.ConfirmMessage).Inactive());
        v.ClosePanelPopper = popup.Object.AddPopper("Critical");
        return popup;
    }
}
