using System.Numerics;
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>Something visible that fills its rectangle.</summary>
public abstract class Graphic : Component
{
    public Color Color { get; set; } = Color.White;
    /// <summary>Whether the pointer can hit it.</summary>
    public bool RaycastTarget { get; set; } = true;
    /// <summary>How it clips its children.</summary>
    public MaskMode Mask { get; set; }

    /// <summary>Ignores the time scale.</summary>
    public void FadeColor(Color to, float seconds) => throw new NotImplementedException();
    /// <summary>Ignores the time scale.</summary>
    public void FadeAlpha(float to, float seconds) => throw new NotImplementedException();
    /// <summary>Call after a change that the picture depends on.</summary>
    public void SetDirty() => throw new NotImplementedException();

    /// <summary>Whether a point of its own space, inside its rectangle, counts as hit.</summary>
    protected virtual bool HitTest(Vector2 local) => true;

    /// <summary>Draws into <paramref name="rect"/>. On the canvas y points down, and (0, 0) is the pivot.</summary>
    protected virtual void Draw(SKCanvas canvas, Rect rect) { }
}
