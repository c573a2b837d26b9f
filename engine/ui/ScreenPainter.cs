using System.Numerics;
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>Draws all objects back to front, and skips what is out of sight.</summary>
internal sealed class ScreenPainter(SKCanvas canvas, Vector2 pixels)
{
    private static readonly Vector2 middle = new(0.5f);

    public void Draw(IReadOnlyList<SceneObject> roots, Vector2 screen, float scale)
    {
        var matrix = Matrix3x2.CreateTranslation(screen / 2) * Matrix3x2.CreateScale(scale);
        foreach (var root in roots)
            Draw(root, screen, middle, matrix, new(0, 0, pixels.X, pixels.Y));
    }

    private void Draw(SceneObject o, Vector2 parentSize, Vector2 parentPivot, in Matrix3x2 parentMatrix, Rect sight)
    {
        if (!o.ActiveInHierarchy)
            return;
        var transform = o.Transform;
        var size = transform.SizeIn(parentSize);
        var matrix = transform.CanvasMatrix(parentSize, parentPivot) * parentMatrix;
        var bounds = transform.DrawnBounds(size);
        if (bounds == default || !RectTransform.BoxAround(bounds, matrix).Overlaps(sight))
            return;

        var parts = transform.Parts;
        var alpha = parts.Group is { Enabled: true } group ? group.Alpha : 1;
        if (alpha <= 0)
            return;
        var layers = canvas.SaveCount;
        if (alpha < 1)
            Fade(alpha, bounds, matrix);
        var rect = transform.CanvasRect(size);
        foreach (var graphic in parts.Graphics)
        {
            if (!graphic.Enabled)
                continue;
            canvas.SetMatrix(ToSkia(matrix));
            graphic.Paint(canvas, rect);
        }
        if (o.Children.Count > 0)
            DrawChildren(o, size, matrix, sight, rect);
        canvas.RestoreToCount(layers);
    }

    private void DrawChildren(SceneObject o, Vector2 size, Matrix3x2 matrix, Rect sight, Rect rect)
    {
        foreach (var graphic in o.Transform.Parts.Graphics)
        {
            if (!graphic.Enabled)
                continue;
            if (graphic.Mask != MaskMode.None)
            {
                canvas.Save();
                canvas.SetMatrix(ToSkia(matrix));
                graphic.Clip(canvas, rect, graphic.Mask == MaskMode.Inside ? SKClipOperation.Intersect : SKClipOperation.Difference);
                if (graphic.Mask == MaskMode.Inside)
                    sight = Intersect(sight, RectTransform.BoxAround(rect, matrix));
            }
            if (graphic.ContentShift != 0)
                matrix = Matrix3x2.CreateTranslation(0, graphic.ContentShift) * matrix;
        }
        foreach (var child in DrawOrder.Of(o.Children))
            Draw(child, size, o.Transform.Pivot, matrix, sight);
    }

    /// <summary>Begins a layer with this opacity, so that overlapping children don't show through each other.</summary>
    private void Fade(float alpha, Rect bounds, in Matrix3x2 matrix)
    {
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(alpha * 255 + 0.5f)) };
        canvas.SetMatrix(ToSkia(matrix));
        canvas.SaveLayer(new SKRect(bounds.XMin, bounds.YMin, bounds.XMax, bounds.YMax), paint);
    }

    private static Rect Intersect(Rect a, Rect b)
    {
        var (min, max) = (Vector2.Max(a.Min, b.Min), Vector2.Min(a.Max, b.Max));
        return Rect.FromCorners(min, Vector2.Max(min, max));
    }

    private static SKMatrix ToSkia(in Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);
}
