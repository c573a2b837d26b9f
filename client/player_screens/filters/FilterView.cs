using System.Collections;

namespace Trailvex.Client.PlayerScreens;

/// <summary>A panel at the side of a list, with switches that say what the list shows and in which order.</summary>
public abstract class FilterView : Component
{
    private const float SlideSeconds = 0.25f;

    internal CanvasGroup canvasGroup = null!;
    internal RectTransform panelRect = null!;

    /// <summary>An arrow that the button for the direction turns over.</summary>
    internal RectTransform directionIcon = null!;

    internal ISorter? sorter;

    public bool Descending { get; private set; }

    public int ActiveFilterCount => activeFilters.Count;

    protected List<IFilter> activeFilters { get; } = [];

    public virtual void Show()
    {
        canvasGroup.BlocksRaycasts = true;
        canvasGroup.TweenAlpha(1, SlideSeconds);
        panelRect.TweenAnchored(default, SlideSeconds);
    }

    public virtual void Hide()
    {
        canvasGroup.BlocksRaycasts = false;
        canvasGroup.TweenAlpha(0, SlideSeconds);
        panelRect.TweenAnchored(new(-panelRect.Rect.Width, 0), SlideSeconds);
    }

    public virtual void ToggleSortDirection()
    {
        Descending = !Descending;
        directionIcon.LocalScale = new(1, Descending ? -1 : 1);
    }

    /// <summary>Goes back to the order that the list has by itself.</summary>
    public abstract void RemoveSort();

    /// <summary>An element stays when every filter keeps it.</summary>
    public virtual IEnumerable ApplyFilters(IEnumerable list)
    {
        if (sorter == null)
            RemoveSort();
        return sorter!.Sort(activeFilters.Aggregate(list, (kept, filter) => filter.ApplyFilter(kept)), Descending);
    }

    /// <summary>The back key closes the panel, and leaves the screen another time.</summary>
    protected override void Update()
    {
        if (!canvasGroup.BlocksRaycasts || !Input.KeyDown(KeyCode.Escape))
            return;
        Input.Take(KeyCode.Escape);
        Hide();
    }

    internal void Switch(IFilter filter, bool on)
    {
        activeFilters.Remove(filter);
        if (on)
            activeFilters.Add(filter);
    }
}
