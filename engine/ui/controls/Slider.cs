namespace Trailvex.Engine;

public class Slider : Selectable, IBeginDragHandler, IDragHandler
{
    public Slider() => OnValueChanged = new(this);

    public float Min { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public float Max { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public float Value { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public void SetValueWithoutNotify(float value) => throw new NotImplementedException();

    /// <summary>Reaches from the left end of its parent to the present value.</summary>
    public RectTransform? Fill { get; set; }

    /// <summary>Stands at the present value in its parent.</summary>
    public RectTransform? Handle { get; set; }

    public BoundEvent<float> OnValueChanged { get; }

    public virtual void OnBeginDrag(PointerEvent e) => throw new NotImplementedException();
    public virtual void OnDrag(PointerEvent e) => throw new NotImplementedException();
}
