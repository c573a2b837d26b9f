/*
 * Turns pointer callbacks into a timed hold. The callbacks only store a state for Update to act
 * on, so a later callback replaces one that Update hasn't seen yet. In PointerDown, Update calls
 * Hold every frame until the time is up; the states for exit, enter, up and completion last for
 * one Update, in which SetNextState clears them and raises the matching event. The class listens
 * to its own events from Start to OnDestroy, and those handlers keep held and elapsedTime up to
 * date.
 */
namespace Trailvex.Client.UI;

/// <summary>
/// A button that must be held for <see cref="holdTimeRequired"/> seconds. The hold pauses while the pointer is outside it, or is cancelled if
/// <see cref="shouldCancelIfPointerEnterOrExit"/> is set.
/// </summary>
public class ClickAndHoldButton : Component, IPointerDownHandler, IPointerUpHandler, IPointerEnterHandler, IPointerExitHandler
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ClickAndHoldButton));

    internal float holdTimeRequired = 0.3f;
    internal bool shouldCancelIfPointerEnterOrExit;

    /// <summary>
    /// Seconds held so far. It is kept during a pause, and zero tells Hold that the hold is only
    /// beginning.
    /// </summary>
    private float elapsedTime;
    /// <summary>
    /// Set by the down event and cleared by Reset. It stays true while a paused hold waits outside
    /// the button, which tells a returning press from a mere hover.
    /// </summary>
    private bool held;
    private EState state;

    /// <summary>Raised one frame after the hold time has elapsed.</summary>
    public BoundEvent OnCompletedBoundEvent { get; } = new();

    public BoundEvent OnPointerExitBoundEvent { get; } = new();
    public BoundEvent OnPointerUpBoundEvent { get; } = new();
    public BoundEvent OnPointerEnterBoundEvent { get; } = new();

    /// <summary>Raised once, at the start of each hold.</summary>
    public BoundEvent OnPointerDownBoundEvent { get; } = new();

    /// <summary>The elapsed fraction of the hold time, from 0 to 1.</summary>
    public float Progress => holdTimeRequired > 0 ? Math.Clamp(elapsedTime / holdTimeRequired, 0, 1) : 0;

    public void OnPointerDown(PointerEvent e) => state = EState.PointerDown;
    public void OnPointerUp(PointerEvent e) => state = EState.PointerUp;
    public void OnPointerEnter(PointerEvent e) => state = EState.PointerEnter;
    public void OnPointerExit(PointerEvent e) => state = EState.PointerExit;

    /// <summary>
    /// Stores the state before raising the event, because a listener may choose another one:
    /// OnPointerEnterHandler sets PointerDown to resume a hold. In the reverse order that choice
    /// would be overwritten.
    /// </summary>
    public void SetNextState(EState s, BoundEvent? e)
    {
        state = s;
        e?.Invoke();
    }

    protected override void Start()
    {
        OnPointerUpBoundEvent.AddListener(OnPointerUpHandler);
        OnPointerExitBoundEvent.AddListener(OnPointerExitHandler);
        OnPointerEnterBoundEvent.AddListener(OnPointerEnterHandler);
        OnPointerDownBoundEvent.AddListener(OnPointerDownHandler);
        OnCompletedBoundEvent.AddListener(OnCompletedHandler);
    }

    protected override void OnDestroy()
    {
        OnPointerUpBoundEvent.RemoveListener(OnPointerUpHandler);
        OnPointerExitBoundEvent.RemoveListener(OnPointerExitHandler);
        OnPointerEnterBoundEvent.RemoveListener(OnPointerEnterHandler);
        OnPointerDownBoundEvent.RemoveListener(OnPointerDownHandler);
        OnCompletedBoundEvent.RemoveListener(OnCompletedHandler);
    }

    protected override void Update()
    {
        switch (state)
        {
            case EState.PointerDown:
                Hold();
                break;
            case EState.PointerExit:
                SetNextState(EState.None, OnPointerExitBoundEvent);
                break;
            case EState.PointerEnter:
                SetNextState(EState.None, OnPointerEnterBoundEvent);
                break;
            case EState.PointerUp:
                SetNextState(EState.None, OnPointerUpBoundEvent);
                break;
            case EState.Completed:
                SetNextState(EState.None, OnCompletedBoundEvent);
                break;
        }
    }

    private void Hold()
    {
        if (elapsedTime == 0)
            OnPointerDownBoundEvent.Invoke();
        // With 0.3 seconds required and frames of 0.12, elapsedTime becomes 0.12, then 0.24. The
        // third frame would reach 0.36, so it sets Completed, and the next Update raises the
        // event.
        if (holdTimeRequired <= elapsedTime + Time.Delta)
            state = EState.Completed;
        else
            elapsedTime += Time.Delta;
    }

    private void OnPointerDownHandler()
    {
        log.Info("ClickAndHoldButton.OnPointerDownHandler: clicked button");
        held = true;
    }

    private void OnCompletedHandler()
    {
        log.Info("ClickAndHoldButton.OnCompletedHandler: user finished contact");
        Reset();
    }

    private void OnPointerUpHandler()
    {
        log.Info("ClickAndHoldButton.OnPointerUpHandler: user released button");
        Reset();
    }

    private void OnPointerExitHandler()
    {
        log.Info("ClickAndHoldButton.OnPointerExitHandler: user lost contact via slippage");
        // Update has already left PointerDown, so returning here is enough to pause: elapsedTime
        // and held stay as they are until the pointer re-enters or is released.
        if (!shouldCancelIfPointerEnterOrExit || !held)
            return;
        log.Info("ClickAndHoldButton.OnPointerExitHandler: reset because of slippage");
        Reset();
    }

    private void OnPointerEnterHandler()
    {
        log.Info(held ? "ClickAndHoldButton.OnPointerEnterHandler: user resumed contact" : "ClickAndHoldButton.OnPointerEnterHandler: user started contact");
        // Going back to PointerDown continues from the kept elapsedTime, so Hold doesn't raise the
        // down event again. Entering without a held press only resets.
        if (held && !shouldCancelIfPointerEnterOrExit)
            state = EState.PointerDown;
        else
            Reset();
    }

    private void Reset() => (elapsedTime, held) = (0, false);

    public enum EState
    {
        None = 0,
        PointerDown = 1,
        PointerExit = 2,
        PointerEnter = 3,
        PointerUp = 4,
        Completed = 5,
    }
}
