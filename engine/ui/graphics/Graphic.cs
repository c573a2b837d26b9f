using System.Numerics;
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>Something visible that fills its rectangle.</summary>
public abstract class Graphic : Component
{
    private Color? color;
    private Color tint = Color.White;
    private ColorFade? fade;
    private MaskMode mask;
    private Vector2 inset;

    /// <summary>Until it is set, the graphic keeps the colour of its style or picture.</summary>
    public virtual Color Color { get => color ?? NaturalColor; set => Change(ref color, value); }

    /// <summary>Whether the pointer can hit it.</summary>
    public bool RaycastTarget { get; set; } = true;

    /// <summary>How it clips its children.</summary>
    public MaskMode Mask { get => mask; set => Change(ref mask, value); }

    /// <summary>How far the children are drawn lower, as on a pressed button.</summary>
    internal virtual float ContentShift => 0;

    /// <summary>The horizontal and vertical padding.</summary>
    internal Vector2 Inset
    {
        get => inset;
        set
        {
            Change(ref inset, value);
            LayoutPass.MarkDirty(Transform);
        }
    }

    /// <summary>The multiplier that <see cref="FadeColor"/> animates.</summary>
    internal Color Tint => tint;

    /// <summary>Whether it is active and not made transparent by a canvas group above it.</summary>
    internal bool IsVisible
    {
        get
        {
            if (!IsActiveAndEnabled)
                return false;
            for (var rect = Transform; rect != null; rect = rect.Parent)
                if (rect.Parts.Group is { Enabled: true, Alpha: <= 0 })
                    return false;
            return true;
        }
    }

    private protected virtual Color NaturalColor => Color.White;

    private protected bool HasColor => color != null;

    /// <summary>Fades <see cref="Tint"/> to a colour. Ignores the time scale.</summary>
    public void FadeColor(Color to, float seconds)
    {
        fade = null;
        if (seconds <= 0)
            Change(ref tint, to);
        else if (tint != to)
        {
            fade = new(tint, to, seconds);
            UiFrame.AddFading(this);
        }
    }

    /// <inheritdoc cref="FadeColor"/>
    public void FadeAlpha(float to, float seconds) => FadeColor((fade?.To ?? tint).WithAlpha(to), seconds);

    /// <summary>Call after a change that the picture depends on.</summary>
    public void SetDirty() => Transform.ContentChanged();

    /// <summary>Whether a point of its own space, inside its rectangle, counts as hit.</summary>
    protected virtual bool HitTest(Vector2 local) => true;

    /// <summary>Draws into a box. On the canvas y points down, and (0, 0) is the pivot.</summary>
    protected virtual void Draw(SKCanvas canvas, Rect rect) { }

    /// <summary>The bounds of what it draws for this box, for culling.</summary>
    protected internal virtual Rect DrawnArea(Rect rect) => rect;

    protected override void OnEnable() => SetDirty();
    protected override void OnDisable() => SetDirty();

    internal virtual void Clip(SKCanvas canvas, Rect rect, SKClipOperation operation) => canvas.ClipRect(rect.ToSkia(), operation, true);

    internal void Paint(SKCanvas canvas, Rect rect)
    {
        var layers = canvas.Save();
        try
        {
            Draw(canvas, Inside(rect));
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, this);
        }
        canvas.RestoreToCount(layers);
    }

    internal bool IsHit(Vector2 local)
    {
        try
        {
            return HitTest(local);
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, this);
            return false;
        }
    }

    /// <summary>Advances the colour fade; false when it has ended.</summary>
    internal bool StepFade(float seconds)
    {
        if (fade == null || !this.Exists())
            return false;
        fade = fade.After(seconds);
        Change(ref tint, fade.Now);
        if (fade.IsOver)
            fade = null;
        return fade != null;
    }

    /// <summary>The box without the <see cref="Inset"/>.</summary>
    private protected Rect Inside(Rect rect) => new(rect.X + inset.X, rect.Y + inset.Y, rect.Width - 2 * inset.X, rect.Height - 2 * inset.Y);

    private protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        SetDirty();
    }
}
