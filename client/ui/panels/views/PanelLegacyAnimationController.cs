/*
 * Each transition first finishes the running clip, then StartAnimation poses the new one at its
 * start and enables the component so that Update runs. Update advances the time through Step until
 * it reaches the end, where FinishAnimation calls the callback. That sets a local flag which
 * TransitionAsync polls once a frame, so its task completes shortly after the clip does. An Update
 * with nothing to play disables the component again.
 */
namespace Trailvex.Client.UI;

/// <summary>Plays each transition by sampling a clip every frame, forwards or backwards.</summary>
public class PanelLegacyAnimationController : Component, IPanelAnimator
{
    public AnimationClip? showAnimation;
    public AnimationClip? hideAnimation;
    public PanelNavigationDirection showPanelNavigationDirection = PanelNavigationDirection.Forward;
    public PanelNavigationDirection hidePanelNavigationDirection = PanelNavigationDirection.Forward;
    public bool debug;

    private Animator? _animation;
    private AnimationClip? clip;
    private bool _animating;
    private Action? callback;
    private float time;
    private PanelNavigationDirection direction = PanelNavigationDirection.Forward;

    private bool IsForward => direction == PanelNavigationDirection.Forward;

    public Task TransitionShowAsync() => TransitionAsync(showAnimation, showPanelNavigationDirection);
    public Task TransitionHideAsync() => TransitionAsync(hideAnimation, hidePanelNavigationDirection);

    /// <summary>Jumps to the end of the running clip.</summary>
    public void FinishImmediate()
    {
        if (!_animating)
            return;
        time = IsForward ? clip!.Length : 0;
        // The time is already at the end, so a step of zero seconds shows the last pose and runs
        // the normal finish, callback included.
        Step(0);
    }

    protected override void OnEnable() => Debug($"OnEnable {Name}");

    protected override void Update()
    {
        if (_animating)
            Step(Time.Delta);
        else
            Enabled = false;
    }

    protected override void OnDisable()
    {
        Debug($"OnDisable {Name}");
        // Update no longer runs once disabled, so the clip is finished here; otherwise the
        // transition awaiting it would keep polling.
        FinishImmediate();
    }

    private async Task TransitionAsync(AnimationClip? next, PanelNavigationDirection way)
    {
        FinishImmediate();
        var finished = false;
        // A reversed clip starts at its end: one of 2 seconds runs from 2 down to 0, a forward one
        // from 0 up to 2.
        StartAnimation(next, way == PanelNavigationDirection.Forward ? 0 : next?.Length ?? 0, way, () => finished = true);
        while (!finished)
            await FrameTask.NextFrame(DestroyToken);
    }

    private void StartAnimation(AnimationClip? next, float startTime, PanelNavigationDirection way, Action onFinish)
    {
        if (_animating)
        {
            Debug("Starting While Playing");
            FinishAnimation();
        }

        if (next == null)
        {
            // Without a clip the transition counts as finished at once, and TransitionAsync
            // returns without waiting a frame.
            onFinish();
            return;
        }

        Debug("StartAnimation");
        clip = next;
        _animating = true;
        Enabled = true;
        _animation ??= GetComponent<Animator>() ?? SceneObject.AddComponent<Animator>();
        _animation.Enabled = false;
        _animation.Add(next);
        _animation.Play(Animator.Hash(next.Name));
        callback = onFinish;
        Debug("Callback Assigned");
        (time, direction) = (startTime, way);
        Show();
    }

    private void Step(float seconds)
    {
        time = IsForward ? Math.Min(time + seconds, clip!.Length) : Math.Max(time - seconds, 0);
        Show();
        // Exact comparison works because the clamp above returns the bound itself: at 0.95 of a 1
        // second clip, a step of 0.1 gives exactly 1.
        if (time == (IsForward ? clip!.Length : 0))
            FinishAnimation();
    }

    private void Show()
    {
        _animation!.SetTime(time);
        _animation.Sample();
    }

    private void FinishAnimation()
    {
        Debug("FinishAnimation");
        _animating = false;
        if (callback is not { } finished)
            return;
        // Cleared before the call, so that a callback which starts another clip does not lose the
        // new callback.
        callback = null;
        finished();
        Debug("Callback Cleared And then Called");
    }

    private void Debug(string text)
    {
        if (debug)
            EngineLog.Write(LogKind.Log, text, this);
    }
}
