using System.Numerics;

namespace Trailvex.Engine;

/// <summary>Dirty flags and cached results of layout and drawing.</summary>
public sealed partial class RectTransform
{
    private Vector2 knownSize;
    private ObjectParts parts = ObjectParts.None;

    /// <summary>Set on everything from a changed object up to its root; cleared by the layout pass.</summary>
    internal bool LayoutDirty { get; set; }

    /// <summary>The width changed in the running layout pass, so wrapped text has another height.</summary>
    internal bool WidthChanged { get; set; }

    /// <summary>Takes its preferred size where no layout group gives it another one, but not more width than its parent has.</summary>
    internal bool FitsContent { get; set; }

    internal ObjectParts Parts => parts = parts.For(SceneObject);

    /// <summary>Sets the size on one axis, whatever the anchors are.</summary>
    internal void SetSize(int axis, float size)
    {
        var free = ParentSize * (anchorMax - anchorMin);
        SizeDelta = axis == 0 ? sizeDelta with { X = size - free.X } : sizeDelta with { Y = size - free.Y };
    }

    internal void FitContent(int axis)
    {
        var parent = Parent;
        if (parent is { Parts.IsGroup: true } && !Parts.IsOutside)
            return;
        var input = Parts.Input(axis);
        var room = parent?.Size.X ?? 0;
        SetSize(axis, axis == 0 && room > 0 ? Math.Max(input.Min, Math.Min(input.Preferred, room)) : input.Preferred);
    }

    protected override void OnEnable()
    {
        CheckSize();
        Moved();
        LayoutPass.MarkDirty(this);
    }

    protected override void OnDisable()
    {
        if (Parent is not { } parent)
            UiFrame.RequestDraw();
        else
        {
            parent.ContentChanged();
            LayoutPass.MarkDirty(parent);
        }
    }

    /// <summary>If the size has changed, notifies its components and the descendants whose size depends on it.</summary>
    internal void CheckSize()
    {
        var size = Size;
        if (size == knownSize)
            return;
        LayoutPass.Resized(this, size.X != knownSize.X);
        knownSize = size;
        ContentChanged();
        var components = SceneObject.Components;
        for (var i = 0; i < components.Count; i++)
            components[i].RunRectSizeChanged();
        var children = SceneObject.Children;
        for (var i = 0; i < children.Count; i++)
        {
            var child = children[i].Transform;
            if (child.anchorMin != child.anchorMax)
                child.CheckSize();
        }
    }

    private void Moved()
    {
        if (Parent is { } parent)
            parent.ContentChanged();
        else if (SceneObject.ActiveInHierarchy)
            UiFrame.RequestDraw();
    }
}
