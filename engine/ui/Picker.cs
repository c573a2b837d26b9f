using System.Numerics;

namespace Trailvex.Engine;

/// <summary>Hit testing: finds the topmost graphic under a point.</summary>
internal static class Picker
{
    private static readonly Vector2 middle = new(0.5f);

    /// <param name="point">In units from the lower left corner.</param>
    public static Graphic? Pick(IReadOnlyList<SceneObject> roots, Vector2 screen, Vector2 point)
    {
        var onCanvas = new Vector2(point.X - screen.X / 2, screen.Y / 2 - point.Y);
        for (var i = roots.Count - 1; i >= 0; i--)
            if (Pick(roots[i], screen, middle, onCanvas) is { } hit)
                return hit;
        return null;
    }

    private static Graphic? Pick(SceneObject o, Vector2 parentSize, Vector2 parentPivot, Vector2 point)
    {
        if (!o.ActiveInHierarchy)
            return null;
        var transform = o.Transform;
        if (!Matrix3x2.Invert(transform.CanvasMatrix(parentSize, parentPivot), out var inverse))
            return null;
        point = Vector2.Transform(point, inverse);
        var size = transform.SizeIn(parentSize);
        if (!transform.DrawnBounds(size).Contains(point))
            return null;
        var parts = transform.Parts;
        if (parts.Group is { Enabled: true, BlocksRaycasts: false })
            return null;

        var isInside = transform.CanvasRect(size).Contains(point);
        if (!IsMasked(parts, isInside))
        {
            var children = DrawOrder.Of(o.Children);
            for (var i = children.Count - 1; i >= 0; i--)
                if (Pick(children[i], size, transform.Pivot, point) is { } hit)
                    return hit;
        }
        if (!isInside)
            return null;
        for (var i = parts.Graphics.Length - 1; i >= 0; i--)
            if (parts.Graphics[i] is { Enabled: true, RaycastTarget: true } graphic && graphic.IsHit(new(point.X, -point.Y)))
                return graphic;
        return null;
    }

    private static bool IsMasked(ObjectParts parts, bool isInside)
    {
        foreach (var graphic in parts.Graphics)
            if (graphic.Enabled && graphic.Mask == (isInside ? MaskMode.Outside : MaskMode.Inside))
                return true;
        return false;
    }
}
