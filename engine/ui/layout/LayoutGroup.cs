using System.Numerics;

namespace Trailvex.Engine;

/// <summary>Base of the components that lay out their object's children. Axis 0 is horizontal, 1 vertical.</summary>
public abstract class LayoutGroup : Component, ILayoutElement, ILayoutController
{
    private readonly List<RectTransform> rectChildren = [];
    private readonly LayoutInput[] inputs = new LayoutInput[2];
    private Padding padding;
    private Align childAlignment;

    public Padding Padding { get => padding; set => Change(ref padding, value); }
    public Align ChildAlignment { get => childAlignment; set => Change(ref childAlignment, value); }

    public float MinWidth => inputs[0].Min;
    public float PreferredWidth => inputs[0].Preferred;
    public float FlexibleWidth => inputs[0].Flexible;
    public float MinHeight => inputs[1].Min;
    public float PreferredHeight => inputs[1].Preferred;
    public float FlexibleHeight => inputs[1].Flexible;

    /// <summary>The children that take part: active, and not out of the layout.</summary>
    protected IReadOnlyList<RectTransform> RectChildren => rectChildren;

    /// <summary>Collects <see cref="RectChildren"/>.</summary>
    public virtual void CalculateLayoutInputHorizontal()
    {
        rectChildren.Clear();
        foreach (var child in SceneObject.Children)
            if (child.ActiveSelf && !IsIgnored(child))
                rectChildren.Add(child.Transform);
    }

    public abstract void CalculateLayoutInputVertical();
    public abstract void SetLayoutHorizontal();
    public abstract void SetLayoutVertical();

    public static bool IsRebuilding => LayoutPass.IsRunning;

    /// <summary>Schedules the rectangle for the next layout step.</summary>
    public static void MarkDirty(RectTransform rect) => LayoutPass.MarkDirty(rect);

    /// <summary>Lays it out immediately, with everything that its size depends on.</summary>
    public static void RebuildNow(RectTransform rect)
    {
        MarkDirty(rect);
        LayoutPass.Run();
    }

    protected void SetLayoutInputForAxis(float min, float preferred, float flexible, int axis) =>
        inputs[axis] = new(min, preferred, flexible);

    /// <summary>The offset from the left or top edge at which content of the required size starts.</summary>
    protected float GetStartOffset(int axis, float requiredSpace)
    {
        var pivot = childAlignment.ToPivot();
        var size = Transform.Size;
        return axis == 0
            ? padding.Left + (size.X - padding.Horizontal - requiredSpace) * pivot.X
            : padding.Top + (size.Y - padding.Vertical - requiredSpace) * (1 - pivot.Y);
    }

    /// <summary>Places a child at a distance from the left or top edge.</summary>
    protected void SetChildAlongAxis(RectTransform child, int axis, float position, float size)
    {
        var (min, max, delta, anchored) = (child.AnchorMin, child.AnchorMax, child.SizeDelta, child.AnchoredPosition);
        if (axis == 0)
        {
            (min.X, max.X, delta.X) = (0, 0, size);
            anchored.X = position + size * child.Pivot.X;
        }
        else
        {
            (min.Y, max.Y, delta.Y) = (1, 1, size);
            anchored.Y = -position - size * (1 - child.Pivot.Y);
        }
        child.SetPlacement(min, max, delta, anchored);
    }

    protected override void OnEnable() => MarkDirty(Transform);

    protected override void OnDisable() => MarkDirty(Transform);

    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        MarkDirty(Transform);
    }

    internal static float Along(Vector2 vector, int axis) => axis == 0 ? vector.X : vector.Y;

    private protected int PaddingAlong(int axis) => axis == 0 ? padding.Horizontal : padding.Vertical;

    private static bool IsIgnored(SceneObject child)
    {
        var ignored = false;
        foreach (var component in child.Components)
        {
            if (component is not ILayoutIgnorer ignorer)
                continue;
            if (!ignorer.Ignore)
                return false;
            ignored = true;
        }
        return ignored;
    }
}
