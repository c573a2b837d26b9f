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

[Template("ui/LeaveFeedback")]
public partial class LeaveFeedbackPV : ILayout<LeaveFeedbackPV>
{
    public static Element Layout(LeaveFeedbackPV v) => Parts.Popup(
        "runners/noor",
        Palette.Sky,
        Ui.Text("What should be better?", Look.Title),
        Ui.Text("Noor carries the post, and she reads all of it. The form opens outside the game.", Look.Body),
        Parts.Button("Write to us", v.OnFeedbackButton, Look.Main, "mail"),
        Parts.Button("It's about running indoors", v.OnClickFeedbackIndoor),
        Parts.TextButton("Not now", v.OnCancelButton).OnBackKey());
}
