using Trailvex.Client.UI;

namespace Trailvex.Client.Greeting;

[Template("ui/Greeting")]
public class GreetingPV : TweenedPanelView, ILayout<GreetingPV>
{
    public static Element Layout(GreetingPV v) => Parts.Popup(
        Ui.Text("Hello!", Look.Title),
        Parts.Button("Close", v.Close, Look.Main).OnBackKey());

    private async FrameTask Close() => await PVCHelper.Instance.PopMain(this);
}
