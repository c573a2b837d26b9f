/*
 * Works out where a scroll view's content must stand to show or centre an element, then moves it
 * there at once. PlacesAtEdges gives the two content positions that put the element flush with
 * opposite viewport edges; MakeVisible picks one per axis, and GetPositionInScrollView takes the
 * midpoint. KeepInside corrects the target through CalculateOffset, and Stop applies it. Bounds
 * are compared in the viewport's local space, with y pointing up.
 */
using System.Numerics;

namespace Trailvex.Client.UI;

/// <summary>Scrolls an element of a list into view.</summary>
public static class ScrollRectUtility
{
    private const double Tolerance = 0.001;

    /// <summary>Scrolls the minimum distance that brings the element into view.</summary>
    public static void MakeVisible(RectTransform rectTransform)
    {
        if (FindScrollView(rectTransform) is not { } scrollRect)
            return;
        // Brings the layout up to date first; the positions and sizes read below would otherwise
        // miss pending changes.
        Canvas.ForceUpdate();
        var (first, last) = PlacesAtEdges(rectTransform, scrollRect);
        var (view, element) = (scrollRect.Viewport.Rect, GetBounds(scrollRect.Viewport, rectTransform));
        var target = scrollRect.Content.AnchoredPosition;
        if (scrollRect.Vertical)
        {
            // An element sticking out at both ends is aligned by its top, as this case is tested
            // first. With the view at -200 to 0 and the element at -240 to -200, the second case
            // applies and the content moves up by 40.
            if (element.YMax > view.YMax)
                target.Y = first.Y;
            else if (element.YMin < view.YMin)
                target.Y = last.Y;
        }

        if (scrollRect.Horizontal)
        {
            if (element.XMin < view.XMin)
                target.X = first.X;
            else if (element.XMax > view.XMax)
                target.X = last.X;
        }

        Stop(scrollRect, KeepInside(scrollRect, target));
    }

    /// <summary>Centres the element in the viewport. A null element scrolls back to the start.</summary>
    public static void CenterInScrollView(RectTransform? rectTransform, ScrollView? scrollRect)
    {
        // With neither argument given, the search logs an error and nothing moves.
        scrollRect ??= FindScrollView(rectTransform);
        if (scrollRect != null)
            Stop(scrollRect, rectTransform.Exists() ? GetPositionInScrollView(rectTransform, scrollRect) : Vector2.Zero);
    }

    public static void CenterOn(ScrollView? scrollRect, RectTransform? rectTransform) => CenterInScrollView(rectTransform, scrollRect);

    /// <summary>The content position that centres the element, clamped to the scrollable range.</summary>
    public static Vector2 GetPositionInScrollView(RectTransform rectTransform, ScrollView? scrollRect)
    {
        scrollRect ??= FindScrollView(rectTransform);
        if (scrollRect == null)
            return Vector2.Zero;
        Canvas.ForceUpdate();
        var (first, last) = PlacesAtEdges(rectTransform, scrollRect);
        // Halfway between the two edge positions the element is centred. An axis that doesn't
        // scroll keeps its current position.
        var (middle, now) = ((first + last) / 2, scrollRect.Content.AnchoredPosition);
        return KeepInside(scrollRect, new(scrollRect.Horizontal ? middle.X : now.X, scrollRect.Vertical ? middle.Y : now.Y));
    }

    public static Rect GetViewportBounds(ScrollView scrollRect) => scrollRect.Viewport.Rect;
    public static Rect GetContentBounds(ScrollView scrollRect) => GetBounds(scrollRect.Viewport, scrollRect.Content);

    /// <summary>The content's bounds in the viewport's local space.</summary>
    public static Rect GetBounds(RectTransform viewRect, RectTransform? contentRect)
    {
        if (!contentRect.Exists())
            return default;
        Span<Vector2> corners = stackalloc Vector2[4];
        contentRect.GetWorldCorners(corners);
        return InternalGetBounds(corners, viewRect);
    }

    /// <summary>
    /// Takes the extremes of the converted corners, so a rotated rectangle gets the upright box
    /// that encloses it. The start values are inverted so that the first corner replaces both.
    /// </summary>
    public static Rect InternalGetBounds(ReadOnlySpan<Vector2> corners, RectTransform viewRect)
    {
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var corner in corners)
        {
            var local = viewRect.ToLocal(corner);
            (min, max) = (Vector2.Min(min, local), Vector2.Max(max, local));
        }

        return Rect.FromCorners(min, max);
    }

    /// <summary>
    /// The correction that keeps the content in range after moving by <paramref name="delta"/>. Content smaller than the view is aligned top left.
    /// </summary>
    public static Vector2 CalculateOffset(Rect viewBounds, Rect contentBounds, bool horizontal, bool vertical, Vector2 delta)
    {
        // Distances from the content's edges, after the move, to the view's edges. A negative
        // toMin means a gap at the left or bottom, a positive toMax one at the right or top.
        var toMin = viewBounds.Min - contentBounds.Min - delta;
        var toMax = viewBounds.Max - contentBounds.Max - delta;
        var offset = Vector2.Zero;
        // For a view from 0 to 300, content from 0 to 1000 and a delta of -800, the content would
        // end at 200. toMax.X is then 100, which cuts the move to -700.
        if (horizontal)
            offset.X = toMin.X < -Tolerance ? toMin.X : toMax.X > Tolerance ? toMax.X : 0;
        if (vertical)
            offset.Y = toMax.Y > Tolerance ? toMax.Y : toMin.Y < -Tolerance ? toMin.Y : 0;
        return offset;
    }

    /// <summary>The content positions that align the element with the viewport's top left and bottom right edges.</summary>
    private static (Vector2 First, Vector2 Last) PlacesAtEdges(RectTransform element, ScrollView scrollRect)
    {
        var viewport = scrollRect.Viewport;
        // Offset from the element's pivot to the content's, which scrolling doesn't change. Adding
        // it to the pivot's wanted place gives the content position, taking the viewport's local
        // origin as its top left corner. For a 200 high viewport, a 40 high element with a centred
        // pivot and way.Y of 500, First.Y is 480 and Last.Y is 320.
        var way = viewport.ToLocal(scrollRect.Content.Position) - viewport.ToLocal(element.Position);
        var (before, after) = (element.Rect.Size * element.Pivot, element.Rect.Size * (Vector2.One - element.Pivot));
        return (new(way.X + before.X, way.Y - after.Y), new(way.X + viewport.Rect.Width - after.X, way.Y - viewport.Rect.Height + before.Y));
    }

    /// <summary>
    /// The content bounds are measured where the content stands now, so this must run before the
    /// content is moved; the difference to the target is passed as the delta.
    /// </summary>
    private static Vector2 KeepInside(ScrollView scrollRect, Vector2 target) => target + CalculateOffset(
        GetViewportBounds(scrollRect), GetContentBounds(scrollRect), scrollRect.Horizontal, scrollRect.Vertical, target - scrollRect.Content.AnchoredPosition);

    /// <summary>
    /// Clears the velocity as well, so that a scroll still in motion doesn't carry the content away
    /// from its new position.
    /// </summary>
    private static void Stop(ScrollView scrollRect, Vector2 at) => (scrollRect.Velocity, scrollRect.Content.AnchoredPosition) = (Vector2.Zero, at);

    private static ScrollView? FindScrollView(RectTransform? rectTransform)
    {
        var found = rectTransform?.SceneObject.GetComponentInParent<ScrollView>();
        if (found == null)
            EngineLog.Write(LogKind.Error, "Parent ScrollRect Not Found.", rectTransform);
        return found;
    }
}
