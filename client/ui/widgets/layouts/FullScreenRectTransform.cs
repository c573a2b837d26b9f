/*
 * Sizes a rectangle to the screen by measuring how far its parent lies inside each outer
 * rectangle, up to the root. The horizontal pass first resets the rectangle to match its parent
 * and then widens it; the vertical pass relies on that reset and extends the height. Both do so
 * through Cover.
 */
using System.Numerics;

namespace Trailvex.Client.UI;

/// <summary>Stretches its rectangle over the whole screen, minus padding, whatever its parent's rectangle.</summary>
public class FullScreenRectTransform : LayoutGroup
{
    public override void CalculateLayoutInputVertical() { }

    public override void SetLayoutHorizontal()
    {
        (Transform.AnchorMin, Transform.AnchorMax, Transform.AnchoredPosition, Transform.SizeDelta) = (Vector2.Zero, Vector2.One, Vector2.Zero, Vector2.Zero);
        Cover(RectTransformExt.Edge.Left, RectTransformExt.Edge.Right, Transform.Rect.Width, Padding.Left, Padding.Right);
    }

    public override void SetLayoutVertical() =>
        Cover(RectTransformExt.Edge.Top, RectTransformExt.Edge.Bottom, Transform.Rect.Height, Padding.Top, Padding.Bottom);

    private void Cover(RectTransformExt.Edge start, RectTransformExt.Edge end, float size, float startPadding, float endPadding)
    {
        if (Transform.Parent is not { } parent)
            return;
        var (before, after) = (-startPadding, -endPadding); // how far the screen extends beyond the parent on each side
        // Adds up the insets of each ancestor in the next one. The root has no parent and ends the
        // walk, so it stands for the screen.
        for (var rect = parent; rect.Parent is { } above; rect = above)
        {
            before += rect.GetInsetFromParentEdge(above, start);
            after += rect.GetInsetFromParentEdge(above, end);
        }

        // For a parent 800 wide with 100 of screen to its left and 60 to its right, and padding of
        // 10 on both sides, before is 90 and after is 50. The inset becomes -90 and the size 940,
        // which is the screen's 960 less 20.
        Transform.SetInsetAndSizeFromParentEdgeWithCurrentAnchors(parent, start, -before, size + before + after);
    }
}
