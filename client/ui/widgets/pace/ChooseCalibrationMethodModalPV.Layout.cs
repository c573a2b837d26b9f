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

[Template("ui/ChooseCalibrationMethod")]
public partial class ChooseCalibrationMethodModalPV : ILayout<ChooseCalibrationMethodModalPV>
{
    private const string Explanation =
        "Slow, baseline, fast: the game measures all three from the pace that feels easy to you. Run a little, and it finds out. Or tell it.";

    public static Element Layout(ChooseCalibrationMethodModalPV v) => Parts.Popup(
        "runners/wren",
        Palette.Sky,
        Ui.Text("Your baseline pace", Look.Title),
        Ui.Text(Explanation, Look.Body),
        Parts.Button("Find it on a run", v.OnCalibrationMissionPressed, Look.Main, "run"),
        Parts.Button("Set it by hand", v.OnManualPaceCalibrationPressed),
        Parts.TextButton("Cancel", v.OnCancelPressed).OnBackKey());
}
