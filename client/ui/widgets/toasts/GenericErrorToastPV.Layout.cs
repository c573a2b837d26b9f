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

[Template("ui/ErrorToast")]
public partial class GenericErrorToastPV : ILayout<GenericErrorToastPV>
{
    public static Element Layout(GenericErrorToastPV v) => Parts.Toast(
        v,
        Look.ErrorToast,
        Parts.ToastIcon("warning", Palette.Card, Palette.Berry),
        Parts.ToastText("Something went wrong. Please try again.", Palette.Ink).As(out v.Error).As(out v.message));
}
