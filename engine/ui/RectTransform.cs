using System.Numerics;

namespace Trailvex.Engine;

/// <summary>
/// Place and size of a scene object. y points up; anchors and pivots run from (0, 0) bottom left to (1, 1).
/// An object without parent lies on the screen itself.
/// </summary>
public sealed partial class RectTransform : Component
{
    private static readonly Vector2 middle = new(0.5f);

    private Vector2 anchorMin = middle, anchorMax = middle, pivot = middle;
    private Vector2 anchoredPosition, sizeDelta;
    private Vector2 localScale = Vector2.One;
    private float rotation;

    public Vector2 AnchorMin { get => anchorMin; set => Resize(ref anchorMin, value); }
    public Vector2 AnchorMax { get => anchorMax; set => Resize(ref anchorMax, value); }
    public Vector2 Pivot { get => pivot; set => Move(ref pivot, value); }

    /// <summary>From the anchor (where the pivot lies between the anchors) to the pivot.</summary>
    public Vector2 AnchoredPosition { get => anchoredPosition; set => Move(ref anchoredPosition, value); }

    /// <summary>The size minus the size of the box between the anchors.</summary>
    public Vector2 SizeDelta { get => sizeDelta; set => Resize(ref sizeDelta, value); }

    /// <summary>From the lower left anchor to the lower left corner.</summary>
    public Vector2 OffsetMin
    {
        get => anchoredPosition - sizeDelta * pivot;
        set
        {
            var change = value - OffsetMin;
            AnchoredPosition += change * (Vector2.One - pivot);
            SizeDelta -= change;
        }
    }

    /// <summary>From the upper right anchor to the upper right corner.</summary>
    public Vector2 OffsetMax
    {
        get => anchoredPosition + sizeDelta * (Vector2.One - pivot);
        set
        {
            var change = value - OffsetMax;
            AnchoredPosition += change * pivot;
            SizeDelta += change;
        }
    }

    /// <summary>In the parent's space, whose origin is the parent's pivot.</summary>
    public Vector2 LocalPosition
    {
        get => AnchorPoint + anchoredPosition;
        set => AnchoredPosition = value - AnchorPoint;
    }

    /// <summary>In the whole scene, whose origin is the lower left corner of the screen.</summary>
    public Vector2 Position
    {
        get => Vector2.Transform(Vector2.Zero, LocalToWorld);
        set => LocalPosition = Vector2.Transform(value, Inverse(ParentToWorld));
    }

    public Vector2 LocalScale { get => localScale; set => Move(ref localScale, value); }

    public Vector2 LossyScale => Parent is { } parent ? parent.LossyScale * localScale : localScale;

    /// <summary>Degrees, anticlockwise, any number of turns.</summary>
    public float Rotation { get => rotation; set => Move(ref rotation, value); }

    /// <summary>In its own space: the pivot is at 0.</summary>
    public Rect Rect => RectOf(Size);

    internal Vector2 Size => anchorMin == anchorMax ? sizeDelta : SizeIn(ParentSize);

    private Vector2 ParentSize => Parent?.Size ?? UiFrame.ScreenSize;

    private Vector2 AnchorPoint => AnchorPointIn(ParentSize, Parent?.pivot ?? middle);

    private Matrix3x2 ParentToWorld => Parent?.LocalToWorld ?? Matrix3x2.CreateTranslation(UiFrame.ScreenSize / 2);

    internal Matrix3x2 LocalToWorld => Local(LocalPosition) * ParentToWorld;

    public void GetWorldCorners(Span<Vector2> corners)
    {
        var (rect, toWorld) = (Rect, LocalToWorld);
        corners[0] = Vector2.Transform(rect.Min, toWorld);
        corners[1] = Vector2.Transform(new(rect.XMin, rect.YMax), toWorld);
        corners[2] = Vector2.Transform(rect.Max, toWorld);
        corners[3] = Vector2.Transform(new(rect.XMax, rect.YMin), toWorld);
    }

    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, LocalToWorld);

    public Vector2 ToLocal(Vector2 world) => Vector2.Transform(world, Inverse(LocalToWorld));

    /// <summary>From the scene to pixels of the screen, counted from its lower left corner.</summary>
    public Vector2 ToScreen(Vector2 world) => world * UiFrame.Scale;

    /// <summary>Converts screen pixels to local space; false when the object is scaled to zero.</summary>
    public bool FromScreen(Vector2 pixel, out Vector2 local)
    {
        var exists = Matrix3x2.Invert(LocalToWorld, out var toLocal);
        local = exists ? Vector2.Transform(pixel / UiFrame.Scale, toLocal) : Vector2.Zero;
        return exists;
    }

    internal Vector2 SizeIn(Vector2 parentSize) => parentSize * (anchorMax - anchorMin) + sizeDelta;

    internal Vector2 LocalPositionIn(Vector2 parentSize, Vector2 parentPivot) =>
        AnchorPointIn(parentSize, parentPivot) + anchoredPosition;

    internal Rect RectOf(Vector2 size) => new(-pivot.X * size.X, -pivot.Y * size.Y, size.X, size.Y);

    private Vector2 AnchorPointIn(Vector2 parentSize, Vector2 parentPivot) =>
        parentSize * (anchorMin + (anchorMax - anchorMin) * pivot - parentPivot);

    private Matrix3x2 Local(Vector2 position)
    {
        var local = Matrix3x2.CreateScale(localScale);
        if (rotation != 0)
            local *= Matrix3x2.CreateRotation(float.DegreesToRadians(rotation));
        local.Translation = position;
        return local;
    }

    /// <summary>A zero scale has no inverse; all points then map to the pivot.</summary>
    private static Matrix3x2 Inverse(Matrix3x2 matrix) => Matrix3x2.Invert(matrix, out var inverse) ? inverse : default;

    /// <summary>Sets all values at once, so that a change of size is reported only once.</summary>
    internal void SetPlacement(Vector2 newAnchorMin, Vector2 newAnchorMax, Vector2 newSizeDelta, Vector2 newAnchoredPosition)
    {
        if (newAnchorMin == anchorMin && newAnchorMax == anchorMax && newSizeDelta == sizeDelta && newAnchoredPosition == anchoredPosition)
            return;
        Require(newSizeDelta);
        Require(newAnchoredPosition);
        (anchorMin, anchorMax, sizeDelta, anchoredPosition) = (newAnchorMin, newAnchorMax, newSizeDelta, newAnchoredPosition);
        Moved();
        CheckSize();
    }

    private void Move<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        Require(value);
        field = value;
        Moved();
    }

    private void Resize(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        Require(value);
        field = value;
        Moved();
        CheckSize();
    }

    private void Require<T>(T value)
    {
        var finite = value switch
        {
            Vector2 v => float.IsFinite(v.X) && float.IsFinite(v.Y),
            float f => float.IsFinite(f),
            _ => true,
        };
        if (!finite)
            throw new ArgumentException($"{value} is no place or size for {SceneObject.Path}.", nameof(value));
    }
}
