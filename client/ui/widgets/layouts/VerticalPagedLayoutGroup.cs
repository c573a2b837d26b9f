/*
 * Forms a column of pages, each as tall as the viewport. The calculate methods report sizes to the
 * layout system, and the set methods then resize the group and place the pages, narrowed by the
 * horizontal padding. While no viewport exists, they leave sizes and positions alone.
 */
namespace Trailvex.Client.UI;

/// <summary>Lays out viewport-sized pages from top to bottom. Its preferred height excludes the spacing between them.</summary>
public class VerticalPagedLayoutGroup : HorizontalOrVerticalPagedLayoutGroup
{
    public override void CalculateLayoutInputHorizontal()
    {
        base.CalculateLayoutInputHorizontal();
        if (!viewport.Exists())
            return;
        var width = viewport.Rect.Width + Padding.Horizontal;
        SetLayoutInputForAxis(width, width, width, 0);
    }

    public override void CalculateLayoutInputVertical()
    {
        if (viewport.Exists())
            SetLayoutInputForAxis(PagesHeight, PagesHeight, PagesHeight, 1);
    }

    public override void SetLayoutHorizontal()
    {
        if (!viewport.Exists())
            return;
        SetSize(width: viewport.Rect.Width);
        foreach (var child in RectChildren)
            SetChildAlongAxis(child, 0, Padding.Left, viewport.Rect.Width - Padding.Horizontal);
    }

    public override void SetLayoutVertical()
    {
        if (!viewport.Exists())
            return;
        // The gaps are added here because PagesHeight lacks them. Three pages of 500 with spacing
        // 20 and no padding report 1500 but get a height of 1540, with the last page starting at
        // 1040.
        SetSize(height: PagesHeight + Gaps);
        var page = viewport.Rect.Height;
        for (var i = 0; i < RectChildren.Count; i++)
            SetChildAlongAxis(RectChildren[i], 1, Padding.Top + (page + spacing) * i, page);
    }

    private float PagesHeight => viewport!.Rect.Height * RectChildren.Count + Padding.Vertical;
}
