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

[Template("ui/AddressablesPopup")]
public class AddressablesPopupPV : ErrorPV, ILayout<AddressablesPopupPV>
{
    public static Element Layout(AddressablesPopupPV v)
    {
        var words = v.Words("Before you run", "", "", Palette.TealDeep);
        v.Message.SceneObject.AddComponent<AddressablePopupPanelLabelMaker>();
        return v.Panel(StackName.Boot, ErrorPanels.AddressablesPopup, "down", Palette.Sun, words, v.Controls(Parts.Button("Go ahead", v.OnDoAction, Look.Main).As(out v.Ok)));
    }
}
