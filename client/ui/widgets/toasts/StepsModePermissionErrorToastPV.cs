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
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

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
