/*
 * A click with button 0 or a submit goes through Press to Set, which stores the value, fades the
 * graphic and hands the rest to work. ExecuteOnValueChangedAsync then has the group switch its
 * other toggles off before this toggle's own handlers run. While work is running, Press returns
 * early and state transitions are dropped; when it ends, the current State is applied to catch up.
 */
namespace Trailvex.Client.UI;

/// <summary>A toggle with asynchronous change handlers. It ignores presses until they have completed.</summary>
public class AsyncToggle : Selectable, IPointerClickHandler, ISubmitHandler
{
    private const float FadeSeconds = 0.1f;

    private readonly AsyncWork work = new();

    internal AsyncToggleGroup? toggleGroup;
    internal ToggleTransition toggleTransition = ToggleTransition.Fade;

    /// <summary>The check mark, visible while the toggle is on.</summary>
    internal Graphic? graphic;

    public bool ExecuteAsyncMethodsConcurrently;

    public List<AsyncToggledEvent> OnValueChangedAsync { get; } = [];

    /// <summary>The task of the most recent change.</summary>
    public FrameTask AsyncCallbackTask => work.Task;

    /// <summary>Setting it neither updates the graphic nor calls the handlers; <see cref="Set"/> does.</summary>
    public bool isOn { get; set; }

    public AsyncToggleGroup? group
    {
        get => toggleGroup;
        set
        {
            SetToggleGroup(value, setMemberValue: true);
            PlayEffect(instant: true);
        }
    }

    public virtual void OnPointerClick(PointerEvent e)
    {
        if (e.Button == 0)
            Press();
    }

    public virtual void OnSubmit() => Press();

    /// <summary>Changes the value. Completes when the handlers have, including those of the group's toggles that it switches off.</summary>
    public async FrameTask Set(bool value, bool sendCallback)
    {
        if (isOn == value)
            return;
        isOn = value;
        PlayEffect(toggleTransition == ToggleTransition.None);
        await BeginExecuteOnValueChangedAsync(sendCallback);
    }

    /// <summary>
    /// Other toggles in the group are still switched off, also without calling their handlers.
    /// </summary>
    public FrameTask SetIsOnWithoutNotify(bool value) => Set(value, sendCallback: false);

    public void SetToggleGroup(AsyncToggleGroup? newGroup, bool setMemberValue)
    {
        if (toggleGroup.Exists())
            toggleGroup.UnregisterToggle(this);
        if (setMemberValue)
            toggleGroup = newGroup;
        // An inactive toggle only stores the group here; OnEnable registers it later.
        if (!newGroup.Exists() || !IsActiveAndEnabled)
            return;
        newGroup.RegisterToggle(this);
        if (isOn)
            newGroup.SwitchOffOthers(this).Forget();
    }

    public void PlayEffect(bool instant) => graphic?.FadeAlpha(isOn ? 1 : 0, instant ? 0 : FadeSeconds);

    public FrameTask BeginExecuteOnValueChangedAsync(bool sendCallback) =>
        work.Run(this, () => ExecuteOnValueChangedAsync(sendCallback), () => DoStateTransition(State, instant: false));

    public async FrameTask ExecuteOnValueChangedAsync(bool sendCallback)
    {
        // Kept in a local so that the finally block restores the group that was notified, even if
        // a handler moves this toggle to another one.
        var notified = ConcernsGroup ? toggleGroup : null;
        try
        {
            if (notified != null)
                await notified.NotifyToggleOn(this, sendCallback);
            if (sendCallback)
                await CallBack();
        }
        finally
        {
            // NotifyToggleOn turned raycasts off. Unless they are restored after a failure too,
            // the group would stay deaf to the pointer.
            if (notified.Exists())
                notified.CanvasGroup.BlocksRaycasts = true;
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        if (toggleGroup.Exists())
            toggleGroup.RegisterToggle(this);
        PlayEffect(instant: true);
    }

    /// <summary>
    /// Disabling does not unregister, so a disabled toggle that is on still counts in the group's
    /// AnyTogglesOn.
    /// </summary>
    protected override void OnDestroy()
    {
        if (toggleGroup.Exists())
            toggleGroup.UnregisterToggle(this);
    }

    protected override void DoStateTransition(SelectionState state, bool instant)
    {
        if (!work.IsRunning)
            base.DoStateTransition(state, instant);
    }

    /// <summary>
    /// Stops the group from being notified back. When B is pressed while A is on, B is already on
    /// by the time A is switched off, so AnyTogglesOn is true and A only runs its own handlers.
    /// </summary>
    private bool ConcernsGroup =>
        toggleGroup is { IsActiveAndEnabled: true } && IsActiveAndEnabled && (isOn || !toggleGroup.AnyTogglesOn() && !toggleGroup.allowSwitchOff);

    /// <summary>
    /// isOn is read as each handler is called, so in sequential mode a later handler sees a value
    /// changed by an earlier one.
    /// </summary>
    private FrameTask CallBack() =>
        AsyncWork.Call(OnValueChangedAsync.Select<AsyncToggledEvent, Func<FrameTask>>(callback => () => callback(isOn)), ExecuteAsyncMethodsConcurrently);

    private void Press()
    {
        // The last condition keeps a group's selected toggle on when it is pressed again, unless
        // the group allows all to be off.
        if (work.IsRunning || !IsActiveAndEnabled || !IsInteractable || isOn && toggleGroup.Exists() && !toggleGroup.allowSwitchOff)
            return;
        Set(!isOn, sendCallback: true).Forget();
    }

    public delegate FrameTask AsyncToggledEvent(bool on);

    public enum ToggleTransition
    {
        None = 0,
        Fade = 1,
    }
}
