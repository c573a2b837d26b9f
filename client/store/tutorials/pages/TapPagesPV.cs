using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>Base of the full-screen panels whose pages the player taps through. It starts at its first page each time it is shown.</summary>
public abstract class TapPagesPV : TweenedPanelView
{
    private readonly ILog log;

    internal List<SceneObject> pages = [];
    internal List<Tutorial> TutorialsToComplete = [];

    private int lastPageIndex;

    protected TapPagesPV() => log = LogManager.GetLogger(GetType().Name);

    public void OnNextOrFinished()
    {
        log.InfoFormat("{0}.{1}: current page is {2} ", GetType().Name, nameof(OnNextOrFinished), lastPageIndex);
        if (lastPageIndex < pages.Count - 1)
        {
            OnNextPage();
            ReportUpdate(lastPageIndex);
        }
        else
        {
            OnFinished().Forget();
            ReportFinished();
        }
    }

    public void OnNextPage() => ShowPage(lastPageIndex + 1);

    public async FrameTask OnFinished()
    {
        TutorialController.Instance.MarkAsCompleted([.. TutorialsToComplete]);
        await Leave();
    }

    protected abstract FrameTask Leave();
    protected abstract void ReportStarted();
    protected abstract void ReportUpdate(int pageIndex);
    protected abstract void ReportFinished();

    protected override void OnEnable()
    {
        ShowPage(0);
        ReportStarted();
    }

    /// <summary>The layout of the pages, each with a page counter and a next button.</summary>
    /// <param name="lastButton">The text of the last page's button.</param>
    protected Element Pages(string lastButton, params TutorialPage[] content)
    {
        var made = content.Select((page, i) => Ui.Layer(
            page.Layout(),
            Ui.Row(Ui.Text($"{i + 1}/{content.Length}", Look.Label.On(Palette.Paper)))
                .AlignTo(Align.Center).Back(Look.NightChip).Size(80, 48).Place(Align.TopLeft, 24, -40),
            TutorialPage.Footer(Parts.MainButton(i + 1 < content.Length ? "Go on" : lastButton, OnNextOrFinished).OnBackKey())
        ).Fill()).ToArray();
        pages = [.. made.Select(page => page.Object)];
        return Ui.Layer([Ui.Shape(Look.NightBar).Fill(), .. made]).Fill();
    }

    private void ShowPage(int index)
    {
        lastPageIndex = index;
        for (var i = 0; i < pages.Count; i++)
            pages[i].SetActive(i == index);
    }
}
