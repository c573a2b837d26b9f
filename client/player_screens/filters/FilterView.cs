using System.Collections;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Base of the side panels that filter and sort a list.</summary>
public abstract class FilterView : Component
{
    private const float SlideSeconds = 0.25f;

    internal CanvasGroup canvasGroup = null!;
    internal RectTransform panelRect = null!;

    /// <summary>The sort arrow, flipped while descending.</summary>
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

    /// <summary>Resets <see cref="sorter"/> to the list's default.</summary>
    public abstract void RemoveSort();

    /// <summary>Returns the elements that pass every active filter, sorted.</summary>
    public virtual IEnumerable ApplyFilters(IEnumerable list)
    {
        if (sorter == null)
            RemoveSort();
        return sorter!.Sort(activeFilters.Aggregate(list, (kept, filter) => filter.ApplyFilter(kept)), Descending);
    }

    /// <summary>Consumes the back key while the panel is open, so that it closes the panel and not the screen.</summary>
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
