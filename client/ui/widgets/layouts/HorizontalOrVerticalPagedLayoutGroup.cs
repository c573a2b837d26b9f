namespace Trailvex.Client.UI;

/// <summary>Base of the layout groups that make each child a page the size of the viewport.</summary>
public abstract class HorizontalOrVerticalPagedLayoutGroup : LayoutGroup
{
    internal float spacing;
    internal RectTransform? viewport;

    public RectTransform? Viewport => viewport;

    /// <summary>The total spacing between the pages.</summary>
    private protected float Gaps => spacing * Math.Max(0, RectChildren.Count - 1);

    private protected void SetSize(float? width = null, float? height = null)
    {
        var (size, delta) = (Transform.Rect.Size, Transform.SizeDelta);
        if (width != null)
            delta.X += width.Value - size.X;
        if (height != null)
            delta.Y += height.Value - size.Y;
        Transform.SizeDelta = delta;
    }
}
