/*
 * Measures and changes where a child rectangle sits relative to the edges of a parent. The four
 * edge methods each compute one inset, and GetInsetFromParentEdge chooses among them by edge.
 * SetInsetAndSizeFromParentEdgeWithCurrentAnchors starts from that measured inset and the current
 * size, and applies just the differences to the child's offsets. A negative inset means that the
 * child sticks out of the parent.
 */
using System.ComponentModel;

namespace Trailvex.Client.UI;

/// <summary>Insets: how far an edge of a child lies inside the same edge of its parent.</summary>
public static class RectTransformExt
{
    /// <summary>
    /// Positions are relative to the parent's pivot, so the pivot's distance from the left edge is
    /// added. With a parent 200 wide, pivot 0.5, and a child at 10 whose XMin is -50, the inset is
    /// 10 + 100 - 50 = 60. Scale and rotation are not considered.
    /// </summary>
    public static float GetInsetFromParentLeftEdge(this RectTransform child, RectTransform parent) =>
        child.LocalPosition.X + parent.Pivot.X * parent.Rect.Width + child.Rect.XMin;

    public static float GetInsetFromParentRightEdge(this RectTransform child, RectTransform parent) =>
        (1 - parent.Pivot.X) * parent.Rect.Width - child.Rect.XMax - child.LocalPosition.X;

    /// <summary>
    /// Y grows upwards, so the top edge lies 1 - Pivot.Y of the height above the pivot.
    /// </summary>
    public static float GetInsetFromParentTopEdge(this RectTransform child, RectTransform parent) =>
        (1 - parent.Pivot.Y) * parent.Rect.Height - child.Rect.YMax - child.LocalPosition.Y;

    public static float GetInsetFromParentBottomEdge(this RectTransform child, RectTransform parent) =>
        child.LocalPosition.Y + parent.Pivot.Y * parent.Rect.Height + child.Rect.YMin;

    public static float GetInsetFromParentEdge(this RectTransform child, RectTransform parent, Edge edge) => edge switch
    {
        Edge.Left => child.GetInsetFromParentLeftEdge(parent),
        Edge.Right => child.GetInsetFromParentRightEdge(parent),
        Edge.Top => child.GetInsetFromParentTopEdge(parent),
        Edge.Bottom => child.GetInsetFromParentBottomEdge(parent),
        _ => throw new InvalidEnumArgumentException(nameof(edge), (int)edge, typeof(Edge)),
    };

    /// <summary>Moves and resizes the child without changing its anchors.</summary>
    public static void SetInsetAndSizeFromParentEdgeWithCurrentAnchors(
        this RectTransform child, RectTransform parent, Edge fixedEdge, float newInset, float newSize)
    {
        if (!Enum.IsDefined(fixedEdge))
            throw new ArgumentOutOfRangeException(nameof(fixedEdge), fixedEdge, null);
        // A positive move goes inwards from the fixed edge, whichever edge that is.
        var move = newInset - child.GetInsetFromParentEdge(parent, fixedEdge);
        var growth = newSize - (fixedEdge is Edge.Left or Edge.Right ? child.Rect.Width : child.Rect.Height);
        var (min, max) = (child.OffsetMin, child.OffsetMax);
        switch (fixedEdge)
        {
            // Both offsets shift by the move, and the far one also takes the growth. Going from
            // inset 60 and size 100 to inset 20 and size 150 gives move -40 and growth 50, so min
            // changes by -40 and max by +10.
            case Edge.Left:
                (min.X, max.X) = (min.X + move, max.X + move + growth);
                break;
            // Inwards from the right or top means towards smaller coordinates, hence the
            // subtraction.
            case Edge.Right:
                (max.X, min.X) = (max.X - move, min.X - move - growth);
                break;
            case Edge.Top:
                (max.Y, min.Y) = (max.Y - move, min.Y - move - growth);
                break;
            case Edge.Bottom:
                (min.Y, max.Y) = (min.Y + move, max.Y + move + growth);
                break;
        }

        (child.OffsetMin, child.OffsetMax) = (min, max);
    }

    public enum Edge
    {
        Left = 0,
        Right = 1,
        Top = 2,
        Bottom = 3,
    }
}
