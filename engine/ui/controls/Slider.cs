using System.Numerics;

namespace Trailvex.Engine;

/// <summary>A horizontal slider for a value between a minimum and a maximum.</summary>
public class Slider : Selectable, IPointerClickHandler, IBeginDragHandler, IDragHandler, IDragAxis
{
    private float value;

    public Slider() => OnValueChanged = new(this);

    public BoundEvent<float> OnValueChanged { get; }

    public float Min
    {
        get;
        set
        {
            field = value;
            Set(Value, notify: true);
        }
    }

    public float Max
    {
        get;
        set
        {
            field = value;
            Set(Value, notify: true);
        }
    } = 1;

    /// <summary>Clamped to the range. Setting it from code raises <see cref="OnValueChanged"/> too.</summary>
    public float Value
    {
        get => value;
        set => Set(value, notify: true);
    }

    /// <summary>The rectangle that is stretched from its parent's left edge to the current value.</summary>
    public RectTransform? Fill
    {
        get;
        set
        {
            field = value;
            ShowValue();
        }
    }

    /// <summary>The rectangle that is positioned at the current value within its parent.</summary>
    public RectTransform? Handle
    {
        get;
        set
        {
            field = value;
            ShowValue();
        }
    }

    public void SetValueWithoutNotify(float value) => Set(value, notify: false);

    public virtual void OnPointerClick(PointerEvent e) => Follow(e);
    public virtual void OnBeginDrag(PointerEvent e) => Follow(e);
    public virtual void OnDrag(PointerEvent e) => Follow(e);

    bool IDragAxis.Takes(Vector2 way) => MathF.Abs(way.X) >= MathF.Abs(way.Y);

    private void Follow(PointerEvent e)
    {
        if (e.Button != 0 || !IsActiveAndEnabled || !IsInteractable)
            return;
        var track = (Handle ?? Fill)?.Parent ?? Transform;
        var share = (track.ToLocal(e.Position).X - track.Rect.XMin) / track.Rect.Width;
        Value = float.Lerp(Min, Max, Math.Clamp(share, 0, 1));
    }

    private void Set(float to, bool notify)
    {
        to = float.IsNaN(to) ? Min : MathF.Max(Min, MathF.Min(Max, to));
        var changed = value != to;
        value = to;
        ShowValue();
        if (changed && notify)
            OnValueChanged.Invoke(to);
    }

    private void ShowValue()
    {
        var share = Max > Min ? (value - Min) / (Max - Min) : 0;
        Fill?.AnchorMax = Fill.AnchorMax with { X = share };
        if (Handle == null)
            return;
        Handle.AnchorMin = Handle.AnchorMin with { X = share };
        Handle.AnchorMax = Handle.AnchorMax with { X = share };
    }
}
