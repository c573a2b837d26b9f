namespace Trailvex.Client.UI;

/// <summary>Tells why steps can't be counted, and leads to the page that changes it.</summary>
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
