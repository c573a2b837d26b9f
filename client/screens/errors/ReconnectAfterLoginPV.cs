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
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

[Template("ui/ReconnectAfterLogin")]
public class ReconnectAfterLoginPV : ErrorPV, ILayout<ReconnectAfterLoginPV>
{
    public static Element Layout(ReconnectAfterLoginPV v) => v.Panel(StackName.Critical, ErrorPanels.ReconnectAfterLogin, "run", Palette.Sun,
        v.Words("Your run goes on", "The others are still out there, and your place is free.", "Do you want to catch up?", Palette.TealDeep),
        v.Controls(Parts.Button("Back to the run", v.OnDoAction, Look.Main).As(out v.Ok)),
        Parts.TextButton("Let them run", v.Decline).As(out v.Exit!));

    private void Decline()
    {
        (pvc as ReconnectAfterLoginPVC)?.DoComplete();
        Popper.Pop();
    }
}
