using System.Numerics;

namespace Trailvex.Engine;

/// <summary>The drawn bounds of the object and its descendants, for culling.</summary>
public sealed partial class RectTransform
{
    private bool boundsKnown;
    private Rect bounds;
    private int sortingOrder;

    /// <summary>Set by a <see cref="Canvas"/>: lifts it above its siblings.</summary>
    internal int SortingOrder
    {
        get => sortingOrder;
        set
        {
            sortingOrder = value;
            ContentChanged();
        }
    }

    /// <summary>Invalidates the drawn bounds after a visible change in this subtree.</summary>
    internal void ContentChanged()
    {
        if (SceneObject.ActiveInHierarchy)
            UiFrame.RequestDraw();
        for (var changed = this; changed is { boundsKnown: true }; changed = changed.Parent)
            changed.boundsKnown = false;
    }

    /// <summary>From its own space to its parent's, both as a canvas sees them: y points down.</summary>
    internal Matrix3x2 CanvasMatrix(Vector2 parentSize, Vector2 parentPivot)
    {
        var matrix = Matrix3x2.CreateScale(localScale);
        if (rotation != 0)
            matrix *= Matrix3x2.CreateRotation(-float.DegreesToRadians(rotation));
        var position = LocalPositionIn(parentSize, parentPivot);
        matrix.Translation = new(position.X, -position.Y);
        return matrix;
    }

    /// <summary>Its box in its own space as a canvas sees it: y points down, the pivot is at 0.</summary>
    internal Rect CanvasRect(Vector2 size) => new(-pivot.X * size.X, (pivot.Y - 1) * size.Y, size.X, size.Y);

    /// <summary>The box around all that is drawn of it and below it, in its own space as a canvas sees it.</summary>
    internal Rect DrawnBounds(Vector2 size)
    {
        if (boundsKnown)
            return bounds;
        var rect = CanvasRect(size);
        var clips = false;
        bounds = default;
        foreach (var graphic in Parts.Graphics)
        {
            if (!graphic.Enabled)
                continue;
            bounds = Union(bounds, graphic.DrawnArea(rect));
            clips |= graphic.Mask == MaskMode.Inside;
        }
        foreach (var child in SceneObject.Children)
        {
            if (!child.ActiveSelf)
                continue;
            var childSize = child.Transform.SizeIn(size);
            var inner = child.Transform.DrawnBounds(childSize);
            if (!clips)
                bounds = Union(bounds, BoxAround(inner, child.Transform.CanvasMatrix(size, pivot)));
        }
        boundsKnown = true;
        return bounds;
    }

    internal static Rect BoxAround(Rect rect, in Matrix3x2 matrix)
    {
        if (rect == default)
            return rect;
        var a = Vector2.Transform(rect.Min, matrix);
        var b = Vector2.Transform(rect.Max, matrix);
        if (matrix is { M12: 0, M21: 0 })
            return Rect.FromCorners(Vector2.Min(a, b), Vector2.Max(a, b));
        var c = Vector2.Transform(new(rect.XMin, rect.YMax), matrix);
        var d = Vector2.Transform(new(rect.XMax, rect.YMin), matrix);
        return Rect.FromCorners(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
    }

    private static Rect Union(Rect left, Rect right)
    {
        if (left == default)
            return right;
        if (right == default)
            return left;
        return Rect.FromCorners(Vector2.Min(left.Min, right.Min), Vector2.Max(left.Max, right.Max));
    }
}
