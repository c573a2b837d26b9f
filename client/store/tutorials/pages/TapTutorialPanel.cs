using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>A tutorial of numbered pages, with a next button and on the last page an end button. A subclass's layout calls <see cref="Pages"/>.</summary>
public class TapTutorialPanel : PanelView
{
    private readonly List<SceneObject> pages = [];

    private RectTransform pagesParent = null!;
    private Label nextButtonText = null!;
    private Label endButtonText = null!;
    private SceneObject normalButtons = null!;
    private SceneObject endButton = null!;
    private int currentPage;

    public void OnNext()
    {
        if (currentPage + 1 < pages.Count)
            ShowPage(currentPage + 1);
    }

    /// <summary>Rebuilds the page list from the parent's children if their number has changed. Always returns true.</summary>
    public bool ValidatePages()
    {
        if (pagesParent.ChildCount == pages.Count)
            return true;
        pages.Clear();
        pages.AddRange(Enumerable.Range(0, pagesParent.ChildCount).Select(i => pagesParent.GetChild(i).SceneObject));
        pages.ForEach(page => page.SetActive(false));
        return true;
    }

    /// <summary>The layout of the whole panel.</summary>
    /// <param name="stack">The stack that the end button pops.</param>
    protected internal Element Pages(StackName stack, params TutorialPage[] content)
    {
        PanelPopper popper = null!;
        var parent = Ui.Layer([.. content.Select(page => page.Layout())]).Fill();
        var next = Parts.MainButton("", OnNext).OnBackKey();
        var end = Parts.MainButton("", () => popper.Pop()).OnBackKey();
        (pagesParent, normalButtons, endButton) = (parent.Transform, next.Object, end.Object);
        nextButtonText = normalButtons.GetComponentInChildren<Label>(includeInactive: true)!;
        endButtonText = endButton.GetComponentInChildren<Label>(includeInactive: true)!;
        endButtonText.Style = endButtonText.Style.At(Align.Center) with { Size = 32 };
        ValidatePages();
        var panel = Ui.Layer(Ui.Shape(Look.NightBar).Fill(), parent, TutorialPage.Footer(next, end)).Fill();
        popper = panel.Object.AddPopper(stack);
        return panel;
    }

    protected override void OnEnable() => ShowPage(0);

    private void ShowPage(int index)
    {
        pages[currentPage].SetActive(false);
        pages[currentPage = index].SetActive(true);
        var isLast = index + 1 == pages.Count;
        normalButtons.SetActive(!isLast);
        endButton.SetActive(isLast);
        nextButtonText.Text = $"Next ({index + 1}/{pages.Count})";
        endButtonText.Text = $"End Tutorial \r\n ({pages.Count}/{pages.Count})";
    }
}
