using System.Numerics;

namespace Trailvex.Client.UI;

/// <summary>
/// An image that is drawn only outside its parent's graphic, which cuts a hole in it. It doesn't move with its parent, and pointer events pass
/// through it.
/// </summary>
public class ImageInverseMask : Image
{
    /// <summary>The image is centred on this rectangle every frame; on the origin when null.</summary>
    internal RectTransform? transformToCenter;

    protected override void Awake()
    {
        if (Transform.Parent?.GetComponent<Graphic>() is { } hole)
            hole.Mask = MaskMode.Outside;
    }

    protected override void Update() => Transform.Position = transformToCenter.Exists() ? transformToCenter.Position : Vector2.Zero;

    protected override bool HitTest(Vector2 local) => !base.HitTest(local);
}
