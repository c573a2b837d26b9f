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

[Template("ui/CrossPromoPrompt")]
public partial class CrossPromoPromptPV : ILayout<CrossPromoPromptPV>
{
    public static Element Layout(CrossPromoPromptPV v) => Parts.Popup(
        "runners/halle",
        Palette.Coral,
        Ui.Text("There's another road", Look.Title),
        Ui.Text("The people who made this valley have made more. Halle has hung a lamp over the door.", Look.Body),
        Parts.Button("Have a look", v.OpenStoreLink, Look.Main),
        Parts.TextButton("Not now", () => v.Close().Forget()).OnBackKey());
}
