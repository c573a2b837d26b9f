using System.Numerics;

namespace Trailvex.Client.UI;

/// <summary>
/// An image with a hole: it is seen only outside the graphic above it, and stays in its place when that graphic moves. Touches go
/// through it.
/// </summary>
public class ImageInverseMask : Image
{
    /// <summary>What it lies over.</summary>
    internal RectTransform? transformToCenter;

    protected override void Awake()
    {
        if (Transform.Parent?.GetComponent<Graphic>() is { } hole)
            hole.Mask = MaskMode.Outside;
    }

    protected override void Update() => Transform.Position = transformToCenter.Exists() ? transformToCenter.Position : Vector2.Zero;

    protected override bool HitTest(Vector2 local) => !base.HitTest(local);
}
