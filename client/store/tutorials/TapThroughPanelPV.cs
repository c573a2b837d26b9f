/*
 * Walks the player through `pages`, which the layout fills together with `TutorialsToComplete`.
 * `OnEnable` goes back to the first page, and each press of a page's button calls
 * `OnNextOrFinished`, which shows the next page or, on the last, completes the tutorials and pops
 * the panel.
 */
using Trailvex.Client.Services;
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>Starts at its first page each time, and a touch leads to the next.</summary>
public partial class TapThroughPanelPV : TweenedPanelView
{
    private static readonly ILog log = LogManager.GetLogger(nameof(TapThroughPanelPV));

    internal List<SceneObject> pages = [];
    internal Tutorial[] TutorialsToComplete = [];

    private int lastPageIndex;

    public void OnNextOrFinished()
    {
        log.InfoFormat("{0}.{1}: current page is {2} ", nameof(TapThroughPanelPV), nameof(OnNextOrFinished), lastPageIndex);
        // With four pages, indices 0 to 2 lead on and 3 finishes.
        if (lastPageIndex < pages.Count - 1)
        {
            OnNextPage();
            // Sent after the move, so leaving the first page reports index 1.
            ClientAnalyticsController.Instance.TapTutorialUpdate(Name, lastPageIndex);
        }
        else
        {
            OnFinished().Forget();
            ClientAnalyticsController.Instance.TapTutorialFinished(Name);
        }
    }

    public void OnNextPage() => ShowPage(lastPageIndex + 1);

    public async FrameTask OnFinished()
    {
        // Marked before the pop is awaited, so the tutorials already count as completed while the
        // panel closes.
        TutorialController.Instance.MarkAsCompleted(TutorialsToComplete);
        await PVCHelper.Instance.PopCritical(this);
    }

    protected override void OnEnable()
    {
        ShowPage(0);
        ClientAnalyticsController.Instance.TapTutorialStarted(Name);
    }

    private void ShowPage(int index)
    {
        lastPageIndex = index;
        for (var i = 0; i < pages.Count; i++)
            pages[i].SetActive(i == index);
    }
}
