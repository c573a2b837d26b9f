/*
 * Builds the story pages on top of each other in one layer and hands them to the view, which keeps
 * one of them active at a time. It also names the tutorial that counts as completed once the last
 * page is passed.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

[Template("ui/TapThrough")]
public partial class TapThroughPanelPV : ILayout<TapThroughPanelPV>
{
    /// <summary>
    /// Used for the "1/4" label and the last button's text; paging itself goes by the length of
    /// `v.pages`, so keep this equal to the number of pages built below.
    /// </summary>
    private const int Pages = 4;

    public static Element Layout(TapThroughPanelPV v)
    {
        v.TutorialsToComplete = [Assets.Get<Tutorial>("tutorials/StartHere")];
        Element[] pages =
        [
            v.Page(
                1, "scenes/river-meadow", "The valley", "One old road ties it together. It stays awake while somebody runs on it, and one winter nobody did."),
            v.Page(
                2,
                "enemies/mossback",
                "The Raiders",
                "Moss, silt, rust and a heap of stones got up and moved in. They aren't wicked. They just can't bear being outpaced."),
            v.Page(
                3,
                "runners/wren",
                "Three paces",
                "Slow, baseline, fast: each wakes another skill of your gear. Walking counts as slow, so walk when you need to."),
            v.Page(4, "gear/sunlamp", "Your phone stays on", "Take it with you and keep the game open. You'll hear what comes next."),
        ];
        // The order matters: `ShowPage` picks a page by its index here, so page number 1 is index
        // 0.
        v.pages = [.. pages.Select(page => page.Object)];
        return Ui.Layer([Ui.Shape(Look.NightBar).Fill(), .. pages]).Fill();
    }

    /// <summary>
    /// Gives every page the same handler, since the view knows which page is up; the back key
    /// therefore goes forward too.
    /// </summary>
    private Element Page(int number, string picture, string title, string text) => Ui.Column(
        Ui.Text($"{number}/{Pages}", Look.Label.On(Palette.Mist).At(Align.Center)),
        Ui.Layer(Picture(picture)).Back(new(Palette.Pine, 34)).Clip().Size(0, 420),
        Ui.Text(title, Look.Hero.On(Palette.Paper).At(Align.Center)),
        Ui.Text(text, Look.Label.On(Palette.Mist).At(Align.Center) with { LineHeight = 1.4f }),
        Ui.Space(),
        Parts.MainButton(number < Pages ? "Go on" : "Let's run", OnNextOrFinished).OnBackKey()
    ).Gap(28).Padding(24, 64).Fill();

    /// <summary>A scene covers the whole place, a figure stands in it.</summary>
    private static Element Picture(string name)
    {
        var picture = Ui.Image($"art/{name}");
        // A scene keeps its ratio of 540 to 1170 and covers its frame: at a width of 500 it is
        // about 1083 high, and the clip cuts it to 420.
        return name.StartsWith("scenes/", StringComparison.Ordinal)
            ? picture.With<Element<Image>, AspectFitter>(fitter => (fitter.Mode, fitter.Ratio) = (AspectMode.EnvelopeParent, 540 / 1170f))
            : picture.Fill(0, 24, 0, 24);
    }
}
