namespace Trailvex.Engine;

/// <summary>Base of the components that lay out their object's children. Axis 0 is horizontal, 1 vertical.</summary>
public abstract class LayoutGroup : Component, ILayoutElement, ILayoutController
{
    public Padding Padding { get; set; }
    public Align ChildAlignment { get; set; }
    public float MinWidth => throw new NotImplementedException();
    public float PreferredWidth => throw new NotImplementedException();
    public float FlexibleWidth => throw new NotImplementedException();
    public float MinHeight => throw new NotImplementedException();
    public float PreferredHeight => throw new NotImplementedException();
    public float FlexibleHeight => throw new NotImplementedException();
    /// <summary>The children that take part: active, and not out of the layout.</summary>
    protected IReadOnlyList<RectTransform> RectChildren => throw new NotImplementedException();

    /// <summary>Collects <see cref="RectChildren"/>.</summary>
    public virtual void CalculateLayoutInputHorizontal() => throw new NotImplementedException();
    public abstract void CalculateLayoutInputVertical();
    public abstract void SetLayoutHorizontal();
    public abstract void SetLayoutVertical();

    protected void SetLayoutInputForAxis(float min, float preferred, float flexible, int axis) => throw new NotImplementedException();
    /// <summary>Where children that need so much room start, from the left or top edge.</summary>
    protected float GetStartOffset(int axis, float required) => throw new NotImplementedException();
    /// <summary>Places a child at a distance from the left or top edge.</summary>
    protected void SetChildAlongAxis(RectTransform child, int axis, float position, float size) => throw new NotImplementedException();

    public static void MarkDirty(RectTransform rect) => throw new NotImplementedException();
    public static void RebuildNow(RectTransform rect) => throw new NotImplementedException();
    public static bool IsRebuilding => throw new NotImplementedException();
}
