/*
 * Holds one on/off state and takes each change through Set, whether it comes from a click, a
 * submit or code. Set asks the ToggleGroup whether the toggle may go off, stores the state, has
 * the group switch off the others, updates the marks and then raises OnValueChanged. The toggle is
 * registered with its Group only while active, so enabling, disabling and regrouping keep that
 * list in step.
 */
namespace Trailvex.Engine;

/// <summary>An on/off switch, alone or as one of a <see cref="ToggleGroup"/>.</summary>
public class Toggle : Selectable, IPointerClickHandler, ISubmitHandler
{
    private bool isOn;

    public Toggle() => OnValueChanged = new(this);

    public BoundEvent<bool> OnValueChanged { get; }

    /// <summary>Setting it from code also raises <see cref="OnValueChanged"/>.</summary>
    public bool IsOn
    {
        get => isOn;
        set => Set(value, notify: true);
    }

    public ToggleGroup? Group
    {
        get;
        set
        {
            if (field == value)
                return;
            field?.Remove(this);
            field = value;
            // An inactive toggle is registered later, by OnEnable.
            if (IsActiveAndEnabled)
                value?.Add(this);
        }
    }

    /// <summary>Shown only while the toggle is on.</summary>
    public SceneObject? OnMark
    {
        get;
        set
        {
            field = value;
            ShowMarks();
        }
    }

    /// <summary>Shown only while the toggle is off.</summary>
    public SceneObject? OffMark
    {
        get;
        set
        {
            field = value;
            ShowMarks();
        }
    }

    public void SetIsOnWithoutNotify(bool on) => Set(on, notify: false);

    public virtual void OnPointerClick(PointerEvent e)
    {
        if (e.Button == 0)
            Press();
    }

    public virtual void OnSubmit() => Press();

    protected override void OnEnable()
    {
        base.OnEnable();
        Group?.Add(this);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Group?.Remove(this);
    }

    private void Press()
    {
        if (IsActiveAndEnabled && IsInteractable)
            IsOn = !isOn;
    }

    private void Set(bool on, bool notify)
    {
        // A group's last lit toggle refuses to go off, so clicking it again changes nothing and
        // raises no event.
        if (isOn == on || !on && Group?.Needs(this) == true)
            return;
        // Must come before SwitchOffOthers: when B goes on, Needs(A) has to see B lit, or A would
        // refuse to go off.
        isOn = on;
        if (on)
            Group?.SwitchOffOthers(this, notify);
        ShowMarks();
        if (notify)
            OnValueChanged.Invoke(on);
    }

    private void ShowMarks()
    {
        OnMark?.SetActive(isOn);
        OffMark?.SetActive(!isOn);
    }
}
