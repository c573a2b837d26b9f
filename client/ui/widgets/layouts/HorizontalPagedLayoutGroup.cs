/*
 * Forms a strip as wide as all its pages together, each as wide as the viewport. The calculate
 * methods report the strip's size to the layout system; the set methods then resize the group
 * itself and position the pages. While no viewport exists, they leave sizes and positions alone.
 */
namespace Trailvex.Client.UI;

/// <summary>Lays out viewport-sized pages from left to right.</summary>
public class HorizontalPagedLayoutGroup : HorizontalOrVerticalPagedLayoutGroup
{
    public override void CalculateLayoutInputHorizontal()
    {
        base.CalculateLayoutInputHorizontal();
        if (viewport.Exists())
            SetLayoutInputForAxis(Width, Width, Width, 0);
    }

    public override void CalculateLayoutInputVertical()
    {
        if (!viewport.Exists())
            return;
        var height = viewport.Rect.Height;
        SetLayoutInputForAxis(height, height, height, 1);
    }

    public override void SetLayoutHorizontal()
    {
        if (!viewport.Exists())
            return;
        SetSize(width: Width);
        var page = viewport.Rect.Width;
        for (var i = 0; i < RectChildren.Count; i++)
            SetChildAlongAxis(RectChildren[i], 0, Padding.Left + (page + spacing) * i, page);
    }

    public override void SetLayoutVertical()
    {
        if (!viewport.Exists())
            return;
        SetSize(height: viewport.Rect.Height);
        // Vertical padding is taken out of the page's height, whereas horizontal padding lies
        // outside the pages and lengthens the strip.
        foreach (var child in RectChildren)
            SetChildAlongAxis(child, 1, Padding.Top, viewport.Rect.Height - Padding.Vertical);
    }

    /// <summary>
    /// Three pages of 300 with spacing 10 and no padding give 900 + 20 = 920. Callers must check
    /// the viewport first.
    /// </summary>
    private float Width => viewport!.Rect.Width * RectChildren.Count + Gaps + Padding.Horizontal;
}
