using System.Numerics;

namespace Trailvex.Client.UI;

/// <summary>Places an arrow or a note at one of nine points of a target rectangle, rotated to face it.</summary>
public class UIAttachmentView : Component
{
    internal RectTransform? _target;
    internal RectTransform? _attachment;
    internal Location locationOnTarget = Location.MiddleCenter;
    internal bool rotate = true;

    /// <summary>Whether to flip to the opposite side of the target when the point is too near the view's edge.</summary>
    internal bool keepInView;

    /// <summary>The minimum distance from the view's edge for <see cref="keepInView"/>.</summary>
    public float Padding { get; set; } = 100;

    public void Show()
    {
        _attachment?.SceneObject.SetActive(true);
        Refresh();
    }

    public void Show(RectTransform target) => Show(target, Location.TopMiddle);

    public void Show(RectTransform target, Location location)
    {
        (_target, locationOnTarget) = (target, location);
        Show();
    }

    public void Dismiss() => _attachment?.SceneObject.SetActive(false);

    /// <summary>Repositions the attachment. Call it when the target has moved.</summary>
    public void Refresh()
    {
        if (!_target.Exists() || !_attachment.Exists())
            return;
        var (view, location) = (Transform.Rect, locationOnTarget);
        var first = GetPoint(location);
        if (keepInView)
        {
            if (IsTop(location) && view.YMax - first.Y < Padding || IsBottom(location) && first.Y - view.YMin < Padding)
                location = FlipHorizontal(location);
            if (IsLeft(location) && first.X - view.XMin < Padding || IsRight(location) && view.XMax - first.X < Padding)
                location = FlipVertical(location);
        }

        _attachment.AnchoredPosition = GetPoint(location);
        if (rotate)
            _attachment.Rotation = GetRotation(location);
    }

    /// <summary>The point on the target, in this view's local space.</summary>
    public Vector2 GetPoint(Location location)
    {
        Span<Vector2> corners = stackalloc Vector2[4];
        _target!.GetWorldCorners(corners);
        if (Transform.FromScreen(Transform.ToScreen(GetPoint(corners, location)), out var local))
            return local;
        EngineLog.Write(LogKind.Error, "plane of the RectTransform was not hit", this);
        return Vector2.Zero;
    }

    /// <param name="corners">Bottom left, top left, top right, bottom right.</param>
    public static Vector2 GetPoint(ReadOnlySpan<Vector2> corners, Location location)
    {
        var (x, y) = Share(location);
        return Vector2.Lerp(Vector2.Lerp(corners[0], corners[3], x), Vector2.Lerp(corners[1], corners[2], x), y);
    }

    public static bool IsTop(Location location) => Share(location).Y == 1;
    public static bool IsBottom(Location location) => Share(location).Y == 0;
    public static bool IsLeft(Location location) => Share(location).X == 0;
    public static bool IsRight(Location location) => Share(location).X == 1;

    /// <summary>Swaps top and bottom.</summary>
    public static Location FlipHorizontal(Location location) =>
        Enum.IsDefined(location) ? (Location)((2 - (int)location / 3) * 3 + (int)location % 3) : location;

    /// <summary>Swaps left and right.</summary>
    public static Location FlipVertical(Location location) => Enum.IsDefined(location) ? (Location)((int)location / 3 * 3 + 2 - (int)location % 3) : location;

    /// <summary>The attachment's rotation in degrees, anticlockwise.</summary>
    public static float GetRotation(Location location) => location switch
    {
        Location.TopLeft => 45,
        Location.TopMiddle or Location.MiddleCenter => 0,
        Location.TopRight => -45,
        Location.MiddleLeft => 90,
        Location.MiddleRight => -90,
        Location.BottomLeft => 135,
        Location.BottomMiddle => 180,
        Location.BottomRight => -135,
        _ => throw new ArgumentOutOfRangeException(nameof(location), location, null),
    };

    protected override void Awake()
    {
        if (_attachment?.Parent != Transform)
            _attachment?.SetParent(Transform);
        Dismiss();
    }

    /// <summary>The location as fractions of the target's width and height, from its bottom left.</summary>
    private static (float X, float Y) Share(Location location) => Enum.IsDefined(location)
        ? ((int)location % 3 / 2f, 1 - (int)location / 3 / 2f)
        : throw new ArgumentOutOfRangeException(nameof(location), location, null);

    public enum Location
    {
        TopLeft = 0,
        TopMiddle = 1,
        TopRight = 2,
        MiddleLeft = 3,
        MiddleCenter = 4,
        MiddleRight = 5,
        BottomLeft = 6,
        BottomMiddle = 7,
        BottomRight = 8,
    }
}
