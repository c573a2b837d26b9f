namespace Trailvex.Engine;

public class Toggle : Selectable, IPointerClickHandler, ISubmitHandler
{
    public Toggle() => OnValueChanged = new(this);

    public bool IsOn { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public void SetIsOnWithoutNotify(bool on) => throw new NotImplementedException();

    /// <summary>Of the toggles of one group at most one is on.</summary>
    public ToggleGroup? Group { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    /// <summary>Shown only while the toggle is on.</summary>
    public SceneObject? OnMark { get; set; }

    /// <summary>Shown only while the toggle is off.</summary>
    public SceneObject? OffMark { get; set; }

    public BoundEvent<bool> OnValueChanged { get; }

    public virtual void OnPointerClick(PointerEvent e) => throw new NotImplementedException();
    public virtual void OnSubmit() => throw new NotImplementedException();
}
