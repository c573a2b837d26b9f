using System.Numerics;

namespace Trailvex.Engine;

/// <summary>
/// Place and size of a scene object. y points up; anchors and pivots run from (0, 0) bottom left to (1, 1).
/// An object without parent lies on the screen itself.
/// </summary>
public sealed class RectTransform : Component
{
    public RectTransform? Parent => throw new NotImplementedException();
    public int SiblingIndex { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public int ChildCount => throw new NotImplementedException();
    public Vector2 AnchorMin { get; set; }
    public Vector2 AnchorMax { get; set; }
    public Vector2 Pivot { get; set; }
    public Vector2 AnchoredPosition { get; set; }
    public Vector2 SizeDelta { get; set; }
    public Vector2 OffsetMin { get; set; }
    public Vector2 OffsetMax { get; set; }
    public Vector2 Position { get; set; }
    public Vector2 LocalPosition { get; set; }
    public Vector2 LocalScale { get; set; }
    public Vector2 LossyScale => throw new NotImplementedException();
    public float Rotation { get; set; }
    public Rect Rect => throw new NotImplementedException();

    public void SetParent(RectTransform? parent, bool keepWorldPlacement = true) => throw new NotImplementedException();
    public RectTransform GetChild(int index) => throw new NotImplementedException();
    public RectTransform? Find(string path) => throw new NotImplementedException();
    public void GetWorldCorners(Span<Vector2> corners) => throw new NotImplementedException();
    public Vector2 ToWorld(Vector2 local) => throw new NotImplementedException();
    public Vector2 ToLocal(Vector2 world) => throw new NotImplementedException();
    public Vector2 ToScreen(Vector2 world) => throw new NotImplementedException();
    public bool FromScreen(Vector2 pixel, out Vector2 local) => throw new NotImplementedException();
}
