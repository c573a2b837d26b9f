namespace Trailvex.Engine;

/// <summary>Base of the controls that can be pressed and selected, and show their state.</summary>
public class Selectable : Component, IPointerDownHandler, IPointerUpHandler, IPointerEnterHandler, IPointerExitHandler
{
    private const float PressedDepth = 4;
    private const float SinkSeconds = 0.06f;
    private const float RiseSeconds = 0.12f;
    private const float PaleText = 0.7f;

    private Tween? sinking;
    private bool isInside;
    private bool isDown;
    private bool isPale;

    /// <summary>The control's own flag; a <see cref="CanvasGroup"/> above can disable it too.</summary>
    public bool Interactable
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            ShowState();
        }
    } = true;

    public SelectableTransition Transition { get; set; } = SelectableTransition.ColorTint;

    /// <summary>The graphic that shows the state. Defaults to the one on the same object.</summary>
    public Graphic? TargetGraphic { get => field ??= GetComponent<Graphic>(); set; }

    public ColorBlock Colors
    {
        get;
        set
        {
            field = value;
            ShowState(instant: true);
        }
    } = ColorBlock.Default;

    /// <summary>Whether <see cref="Interactable"/> is set on the control and on all canvas groups above it.</summary>
    public bool IsInteractable
    {
        get
        {
            if (!Interactable)
                return false;
            for (var rect = Transform; rect != null; rect = rect.Parent)
            {
                if (rect.GetComponent<CanvasGroup>() is { Enabled: true, Interactable: false })
                    return false;
            }
            return true;
        }
    }

    /// <summary>Whether it has the keyboard focus.</summary>
    internal bool IsSelected { get; private set; }

    /// <summary>Whether selection is shown: only after keyboard navigation, not after a touch.</summary>
    private protected virtual bool ShowsFocus => EventSystem.Current is { IsLedByKeys: true };

    protected SelectionState State =>
        !IsInteractable ? SelectionState.Disabled
        : isDown && isInside ? SelectionState.Pressed
        : IsSelected ? SelectionState.Selected
        : isInside ? SelectionState.Highlighted
        : SelectionState.Normal;

    public virtual void OnPointerDown(PointerEvent e)
    {
        if (e.Button != 0)
            return;
        isDown = true;
        ShowState();
    }

    public virtual void OnPointerUp(PointerEvent e)
    {
        isDown = false;
        ShowState();
    }

    public virtual void OnPointerEnter(PointerEvent e)
    {
        isInside = true;
        ShowState();
    }

    public virtual void OnPointerExit(PointerEvent e)
    {
        isInside = false;
        ShowState();
    }

    /// <summary>Called when it gains or loses the keyboard focus.</summary>
    internal virtual void OnSelected(bool selected)
    {
        IsSelected = selected;
        ShowState();
    }

    /// <summary>Call when something that <see cref="IsInteractable"/> depends on has changed.</summary>
    internal void ShowState(bool instant = false)
    {
        if (IsActiveAndEnabled)
            DoStateTransition(State, instant);
    }

    protected virtual void DoStateTransition(SelectionState state, bool instant)
    {
        if (Transition != SelectableTransition.ColorTint)
            return;
        var color = Colors.Of(state);
        Pale(state == SelectionState.Disabled);
        if (TargetGraphic is Shape shape)
            Dress(shape, state, instant, ref color);
        TargetGraphic?.FadeColor(color, instant ? 0 : Colors.FadeTime);
    }

    protected override void OnEnable() => ShowState(instant: true);

    protected override void OnDisable()
    {
        isInside = isDown = false;
        if (EventSystem.Current?.Selected == SceneObject)
            EventSystem.Current.Selected = null;
        else if (IsSelected)
            OnSelected(false);
    }

    /// <summary>Dims the labels of a disabled control.</summary>
    private void Pale(bool pale)
    {
        if (isPale == pale)
            return;
        isPale = pale;
        foreach (var label in SceneObject.GetComponentsInChildren<Label>(includeInactive: true))
        {
            if (label.SceneObject.GetComponentInParent<Selectable>() == this)
                label.FadeAlpha(pale ? PaleText : 1, 0);
        }
    }

    /// <summary>Applies the shape's style for the state, and sinks its face onto the kerb while pressed.</summary>
    private void Dress(Shape shape, SelectionState state, bool instant, ref Color color)
    {
        var style = shape.Style;
        if (state == SelectionState.Disabled)
        {
            shape.StateStyle = style.Disabled ?? style with { KerbHeight = 0 };
            if (style.Disabled != null)
                color = Colors.Normal;
        }
        else
        {
            shape.StateStyle = IsSelected && ShowsFocus ? style.Focused : null;
        }
        Sink(shape, state == SelectionState.Pressed && style.KerbHeight > 0 ? PressedDepth : 0, instant);
    }

    private void Sink(Shape shape, float depth, bool instant)
    {
        sinking?.Kill();
        if (instant)
            shape.Sink = depth;
        if (shape.Sink == depth)
            return;
        var seconds = depth > 0 ? SinkSeconds : RiseSeconds;
        sinking = Tween.To(() => shape.Sink, value => shape.Sink = value, depth, seconds).SetTarget(shape).SetUnscaled();
    }
}
