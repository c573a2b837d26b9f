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

[Template("ui/Loading")]
public class LoadingPV : PanelView, ILayout<LoadingPV>
{
    internal RectTransform LoadingWheel = null!;

    private Tween? spin;

    public static Element Layout(LoadingPV v)
    {
        var wheel = Parts.Arc(Palette.Sun, 0.7f, 10).Size(96, 96).Place(Align.Center);
        v.LoadingWheel = wheel.Transform;
        return Ui.Layer(Ui.Shape(Look.Dim).Fill(), wheel).Fill();
    }

    protected override void OnEnable() => spin = UI.LoadingWheel.Turn(LoadingWheel);
    protected override void OnDisable() => spin?.Kill();
}
