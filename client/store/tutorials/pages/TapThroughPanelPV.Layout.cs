using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

[Template("ui/TapThrough")]
public partial class TapThroughPanelPV : ILayout<TapThroughPanelPV>
{
    public static Element Layout(TapThroughPanelPV v)
    {
        v.TutorialsToComplete = [Assets.Get<Tutorial>("tutorials/StartHere")];
        v.SkipPanel = new(TutorialPanels.SkipTapThrough);
        var pages = v.Pages(
            "Let's run",
            new("scenes/river-meadow", "The valley", "One old road ties it together. It stays awake while somebody runs on it, and one winter nobody did."),
            new("enemies/mossback", "The Raiders",
                "Moss, silt, rust and a heap of stones got up and moved in. They aren't wicked. They just can't bear being outpaced."),
            new("runners/wren", "Three paces",
                "Slow, baseline, fast: each wakes another skill of your gear. Walking counts as slow, so walk when you need to."),
            new("gear/sunlamp", "Your phone stays on", "Take it with you and keep the game open. You'll hear what comes next."));
        return Ui.Layer(pages, Parts.Button("Skip", v.SkipTutorial, Look.QuietOnNight).Size(0, 72).Place(Align.TopRight, -24, -28)).Fill();
    }
}
