using System.Numerics;

namespace Trailvex.Client.UI;

/// <summary>Overlap and on-screen tests for rectangles.</summary>
public static class RectTransformExtensions
{
    public static bool IsFullyVisibleFrom(this RectTransform rectTransform) => rectTransform.CountCornersVisibleFrom() == 4;
    public static bool IsVisibleFrom(this RectTransform rectTransform) => rectTransform.CountCornersVisibleFrom() > 0;

    /// <summary>The number of the rectangle's corners that are on the screen.</summary>
    public static int CountCornersVisibleFrom(this RectTransform rectTransform)
    {
        var screen = new Rect(0, 0, Screen.Width, Screen.Height);
        Span<Vector2> corners = stackalloc Vector2[4];
        rectTransform.GetWorldCorners(corners);
        var count = 0;
        foreach (var corner in corners)
            if (screen.Contains(rectTransform.ToScreen(corner)))
                count++;
        return count;
    }

    public static Rect GetWorldSpaceRect(this RectTransform rectTransform)
    {
        Span<Vector2> corners = stackalloc Vector2[4];
        rectTransform.GetWorldCorners(corners);
        var size = rectTransform.LossyScale * rectTransform.Rect.Size;
        return new(corners[0].X, corners[0].Y, size.X, size.Y);
    }

    /// <summary>Whether the rectangles intersect. Touching edges don't count.</summary>
    public static bool Overlaps(this RectTransform rt1, RectTransform rt2) => rt1.GetWorldSpaceRect().Overlaps(rt2.GetWorldSpaceRect());

    /// <summary>Whether the second rectangle lies wholly inside the first, excluding the first's right and top edges.</summary>
    public static bool Contains(this RectTransform rt1, RectTransform rt2)
    {
        var outer = rt1.GetWorldSpaceRect();
        Span<Vector2> corners = stackalloc Vector2[4];
        rt2.GetWorldCorners(corners);
        foreach (var corner in corners)
            if (!outer.Contains(corner))
                return false;
        return true;
    }
}
