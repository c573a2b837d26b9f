/*
 * Adds asynchronous click handlers to a button that tints its child graphics. A click or submit is
 * ignored while work is running; otherwise the base class handles it first, and Begin then starts
 * the handlers without awaiting them.
 */
namespace Trailvex.Client.UI;

/// <summary>Like <see cref="AsyncButton"/>, but tints all its child graphics.</summary>
public class MultiImageAsyncButton : MultiImageButton
{
    private readonly AsyncWork work = new();

    public bool ExecuteAsyncMethodsConcurrently;

    public List<AsyncButton.AsyncButtonClickedEvent> OnClickAsync { get; } = [];

    /// <summary>The task of the most recent press.</summary>
    public FrameTask AsyncCallbackTask => work.Task;

    public override void OnPointerClick(PointerEvent e)
    {
        if (work.IsRunning || e.Button != 0)
            return;
        base.OnPointerClick(e);
        Begin();
    }

    public override void OnSubmit()
    {
        if (work.IsRunning)
            return;
        base.OnSubmit();
        Begin();
    }

    /// <summary>Runs the click handlers. An exception is logged, not thrown.</summary>
    public FrameTask BeginExecuteOnClickAsync() => work.RunAndLogFailure(this, ExecuteOnClickAsync, () => DoStateTransition(State, instant: false));

    /// <summary>
    /// The events are passed on as delegates, not invoked here, so AsyncWork.Call controls when
    /// each one starts.
    /// </summary>
    public FrameTask ExecuteOnClickAsync() =>
        AsyncWork.Call(OnClickAsync.Select<AsyncButton.AsyncButtonClickedEvent, Func<FrameTask>>(callback => callback.Invoke), ExecuteAsyncMethodsConcurrently);

    protected override void DoStateTransition(SelectionState state, bool instant)
    {
        // State changes during the work are not drawn, so the tint stays as it was.
        if (!work.IsRunning)
            base.DoStateTransition(state, instant);
    }

    private void Begin()
    {
        // Checked after the base call, so a button disabled during that call starts no
        // asynchronous work.
        if (IsActiveAndEnabled && IsInteractable)
            BeginExecuteOnClickAsync().Forget();
    }
}
