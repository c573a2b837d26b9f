/*
 * Shows three story pages and then replaces the critical stack with the panel that asks whether
 * the player is ready. Layout sets the pages, the tutorial to complete and the next panel. The
 * base class turns the pages and, after the last, marks the tutorial completed and calls Leave.
 * The report methods pass each stage to analytics under the view's name.
 */
using Trailvex.Client.Services;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

/// <summary>The story of the valley, which ends by asking whether the player is ready.</summary>
[Template("ui/TapStory")]
public class TapStoryPanelPV : TapPagesPV, ILayout<TapStoryPanelPV>
{
    internal PanelTypeAssetReference introPanel = null!;

    public static Element Layout(TapStoryPanelPV v)
    {
        v.TutorialsToComplete = [Assets.Get<Tutorial>("tutorials/StartHere")];
        v.introPanel = new(TutorialPanels.IntroReady);
        return v.Pages(
            "That's me",
            new("road-night", "One quiet winter", "It rained for ninety days, and everybody agreed to run tomorrow. The road fell asleep."),
            new("road-night", "Somebody moved in", "What lies still long enough gets ideas. By spring the silt had a mouth and the moss had opinions.",
                TutorialPage.Figure("enemies/mossback", 170, -150, 150),
                TutorialPage.Figure("enemies/siltmaw", 330, 40, -30)),
            new("road-dawn", "Footsteps", "Wren went out first. The road stirred, and asked for more. Now it needs somebody with shoes.",
                TutorialPage.Figure("runners/wren", 300, -110)));
    }

    protected override async FrameTask Leave()
    {
        var helper = PVCHelper.Instance;
        // Cleared before the push, because the other order would remove the intro panel as well.
        await (await helper.CriticalStack.LoadCached()).ClearAsync();
        await helper.PushCritical(introPanel);
    }

    protected override void ReportStarted() => ClientAnalyticsController.Instance.TapStoryStarted(Name);
    /// <summary>
    /// The base class turns the page before it reports, so the first tap sends 1, not 0.
    /// </summary>
    protected override void ReportUpdate(int pageIndex) => ClientAnalyticsController.Instance.TapStoryUpdate(Name, pageIndex);
    protected override void ReportFinished() => ClientAnalyticsController.Instance.TapStoryFinished(Name);
}
