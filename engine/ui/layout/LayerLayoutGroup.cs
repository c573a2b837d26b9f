namespace Trailvex.Engine;

/// <summary>
/// Stacks its children on top of each other. Each fills the group, unless the group does not expand or the child has its own size: then it takes its
/// preferred size and is aligned.
/// </summary>
public class LayerLayoutGroup : LayoutGroup
{
    private bool expand = true;

    public bool Expand { get => expand; set => Change(ref expand, value); }

    public override void CalculateLayoutInputHorizontal()
    {
        base.CalculateLayoutInputHorizontal();
        Measure(0);
    }

    public override void CalculateLayoutInputVertical() => Measure(1);
    public override void SetLayoutHorizontal() => Place(0);
    public override void SetLayoutVertical() => Place(1);

    /// <summary>Children pinned to a place count with their size as well, so that a layer wraps its content.</summary>
    private void Measure(int axis)
    {
        float min = 0, preferred = 0;
        foreach (var child in SceneObject.Children)
        {
            if (!child.ActiveSelf)
                continue;
            var (anchorMin, anchorMax) = (child.Transform.AnchorMin, child.Transform.AnchorMax);
            var taken = RectChildren.Contains(child.Transform);
            if (!taken && Along(anchorMin, axis) != Along(anchorMax, axis))
                continue;
            var input = child.Transform.Parts.Input(axis);
            if (taken)
                min = Math.Max(min, input.Min);
            preferred = Math.Max(preferred, input.Preferred);
        }
        var around = PaddingAlong(axis);
        SetLayoutInputForAxis(min + around, preferred + around, -1, axis);
    }

    private void Place(int axis)
    {
        var room = Along(Transform.Size, axis) - PaddingAlong(axis);
        foreach (var child in RectChildren)
        {
            var input = child.Parts.Input(axis);
            var stretch = !child.Parts.HasOwnSize(axis) && (expand || input.Flexible > 0);
            var size = stretch ? room : Math.Max(Math.Min(input.Preferred, room), input.Min);
            SetChildAlongAxis(child, axis, GetStartOffset(axis, size), size);
        }
    }
}
