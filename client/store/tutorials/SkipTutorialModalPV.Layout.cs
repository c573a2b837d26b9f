/*
 * Builds the popup that asks whether to leave the practice run, and ties its two buttons to the
 * view's handlers. "Keep running" also carries the back key, so backing out ends as a cancel and
 * leaves the tutorial unskipped.
 */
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
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

[Template("ui/SkipTutorial")]
public partial class SkipTutorialModalPV : ILayout<SkipTutorialModalPV>
{
    public static Element Layout(SkipTutorialModalPV v) => Parts.Popup(
        "runners/wren",
        Palette.Sky,
        Ui.Text("Leave the practice run?", Look.Title),
        Ui.Text("You keep what you have earned. The road is open, with or without practice.", Look.Body),
        Parts.Button("Keep running", v.OnCancelButton, Look.Main, "run").OnBackKey(),
        Parts.Button("Skip it", v.OnSkipButton));
}
