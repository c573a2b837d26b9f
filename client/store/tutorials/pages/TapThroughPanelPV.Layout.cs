/*
 * Builds the introduction's pages and adds a skip button beside them. Layout also sets the
 * tutorials to complete and the reference to the skip confirmation, which the base class and the
 * skip path read later. The page counter and the last button follow from the number of pages
 * passed in.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

[Template("ui/TapThrough")]
public partial class TapThroughPanelPV : ILayout<TapThroughPanelPV>
{
    public static Element Layout(TapThroughPanelPV v)
    {
        v.TutorialsToComplete = [Assets.Get<Tutorial>("tutorials/StartHere")];
        v.SkipPanel = new(TutorialPanels.SkipTapThrough);
        // The text of the skip confirmation says that there are four pages, so it has to change
        // along with their number here.
        var pages = v.Pages(
            "Let's run",
            new("road-day", "The valley", "One old road ties it together. It stays awake while somebody runs on it, and one winter nobody did."),
            new("road-night", "The Raiders",
                "Moss, silt, rust and a heap of stones got up and moved in. They aren't wicked. They just can't bear being outpaced.",
                TutorialPage.Figure("enemies/gloamcrow", 130, 150, 400),
                TutorialPage.Figure("enemies/cairn", 190, -140, 150),
                TutorialPage.Figure("enemies/fogfox", 170, 165, 130),
                TutorialPage.Figure("enemies/mossback", 290, 0, -30)),
            new("road-dawn", "Three paces",
                "Slow, baseline, fast: each wakes another skill of your gear. Walking counts as slow, so walk when you need to.",
                TutorialPage.Figure("runners/wren", 300, -110),
                Pace("fast", "Fast", Palette.Coral, 236),
                Pace("base", "Baseline", Palette.Sun, 146),
                Pace("slow", "Slow", Palette.Sky, 56)),
            new("road-day", "Your phone stays on",
                "Take it with you and keep the game open. Two voices can tell you what comes next: switch them on in the settings.",
                TutorialPage.Figure("story/phone", 400, 0, 40)));
        // The button is a sibling of the pages and not part of one, so it stays while the base
        // class switches between them.
        return Ui.Layer(pages, Parts.Button("Skip", v.SkipTutorial, Look.QuietOnNight).Size(0, 72).Place(Align.TopRight, -24, -28)).Fill();
    }

    /// <summary>
    /// The three calls use y = 56, 146 and 236: steps of 90 for a height of 72, which leaves gaps
    /// of 18.
    /// </summary>
    private static Element Pace(string icon, string name, Color color, float y) =>
        Ui.Row(Parts.Icon($"pace-{icon}", Palette.Ink, 36), Ui.Text(name, Look.Heading))
            .AlignTo(Align.Left).Back(new(color, 36)).Padding(22, 0).Gap(12).Size(210, 72).Place(Align.Bottom, 140, y);
}
