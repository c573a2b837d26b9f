using System.Numerics;

namespace Trailvex.Engine;

/// <summary>Shows a part of a larger <see cref="Content"/>, moved by hand, wheel or code.</summary>
public class ScrollView : Component, IBeginDragHandler, IDragHandler, IEndDragHandler, IScrollHandler
{
    public ScrollView()
    {
        OnValueChanged = new(this);
        OnDragEnded = new(this);
    }

    public RectTransform Viewport { get; set; } = null!;
    public RectTransform Content { get; set; } = null!;
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>Units a second; zero stops the list.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>Tells of every move the shares scrolled: (0, 1) is the top left end, (1, 0) the bottom right one.</summary>
    public BoundEvent<Vector2> OnValueChanged { get; }

    public BoundEvent OnDragEnded { get; }

    public virtual void OnBeginDrag(PointerEvent e) => throw new NotImplementedException();
    public virtual void OnDrag(PointerEvent e) => throw new NotImplementedException();
    public virtual void OnEndDrag(PointerEvent e) => throw new NotImplementedException();
    public virtual void OnScroll(PointerEvent e) => throw new NotImplementedException();
}
