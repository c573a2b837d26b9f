namespace Trailvex.Client.UI;

/// <summary>Says that the step permission is missing, with a button to the device's settings.</summary>
[Template("ui/StepsPermissionToast")]
public class StepsModePermissionErrorToastPV : ToastPV, ILayout<StepsModePermissionErrorToastPV>
{
    public static Element Layout(StepsModePermissionErrorToastPV v)
    {
        StepsModePermissionErrorToast way = null!;
        return Parts.Toast(
            v,
            Look.ErrorToast,
            Parts.ToastIcon("steps", Palette.Card, Palette.Berry),
            Parts.ToastText("The game may not count your steps.", Palette.Ink).As(out v.message),
            Parts.Button("Settings", () => way.OnOpenNativeSettingsButton(), Look.Main).Size(0, 72)).With(out way);
    }
}
