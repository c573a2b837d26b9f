/*
 * Tracks whether this component's rectangle overlaps another and whether it lies wholly inside it,
 * and invokes callbacks when either answer changes. Each BeginVisibilityChecks overload stores its
 * settings, registers CheckVisibility with a repeater or an event and runs one check at once.
 * Several kinds of check can run together, recorded as flags. PauseVisibilityChecks removes the
 * registrations but leaves the flags and settings, from which ResumeVisibilityChecks starts them
 * again; disabling and enabling the component call these two.
 */
using System.Numerics;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Raises callbacks when its rectangle enters or leaves another one. Checks at an interval or on an event, and pauses while disabled.</summary>
public class DynamicVisibilityRect : Component
{
    /// <summary>
    /// One source per running frame or time repeater, owned here: AddSource creates it,
    /// PauseVisibilityChecks cancels and disposes it.
    /// </summary>
    private readonly List<CancellationTokenSource> visibilityCheckCancelationTokens = [];

    private RectTransform? otherRect;
    /// <summary>
    /// Overlap result of the last check that raised a callback. It starts false, so a rectangle
    /// that begins outside raises no hidden callback.
    /// </summary>
    private bool overlapsCache;
    private bool containsCache;
    private int framesBetweenChecks;
    private float timeBetweenChecks;
    private CheckEvent? checkEvent;
    private BoundEvent? checkBoundEvent;
    private BoundEvent<Vector2>? checkScrollEvent;

    /// <summary>Invoked at most once per component.</summary>
    public Action? onFirstBecameVisible;
    public Action? onBecameVisible;
    public Action? onBecameHidden;
    public Action? onBecameFullyVisible;
    public Action? onBecamePartlyHidden;

    public bool isVisible { get; set; }
    public bool isFullyVisible { get; set; }
    public bool isChecking { get; set; }
    public bool hasBeenVisible { get; set; }
    public VisibilityCheckType visibilityCheckType { get; set; }

    /// <summary>
    /// Begin must come before the check, which needs otherRect and isChecking. Earlier
    /// registrations aren't removed, so pause before starting the same kind again, or two repeaters
    /// will run side by side.
    /// </summary>
    public virtual void BeginVisibilityChecks(RectTransform otherRect, int framesBetweenChecks)
    {
        this.framesBetweenChecks = framesBetweenChecks;
        Begin(otherRect, VisibilityCheckType.Frames);
        TaskUtils.RepeatActionByFrames(framesBetweenChecks, CheckVisibility, AddSource()).Forget();
        CheckVisibility();
    }

    public virtual void BeginVisibilityChecks(RectTransform otherRect, float timeBetweenChecks)
    {
        this.timeBetweenChecks = timeBetweenChecks;
        Begin(otherRect, VisibilityCheckType.Time);
        TaskUtils.RepeatActionByTime(timeBetweenChecks, CheckVisibility, AddSource()).Forget();
        CheckVisibility();
    }

    public virtual void BeginVisibilityChecks(RectTransform otherRect, CheckEvent checkEvent)
    {
        this.checkEvent = checkEvent;
        Begin(otherRect, VisibilityCheckType.Event);
        // PauseVisibilityChecks unsubscribes this same method. A lambda here wouldn't match it and
        // would stay subscribed.
        checkEvent.Subscribe(CheckVisibility);
        CheckVisibility();
    }

    public virtual void BeginVisibilityChecks(RectTransform otherRect, BoundEvent checkBoundEvent)
    {
        this.checkBoundEvent = checkBoundEvent;
        Begin(otherRect, VisibilityCheckType.BoundEvent);
        checkBoundEvent.AddListener(CheckVisibility);
        CheckVisibility();
    }

    /// <summary>Checks whenever a scroll view's value-changed event is raised.</summary>
    public virtual void BeginVisibilityChecks(RectTransform otherRect, BoundEvent<Vector2> checkScrollEvent)
    {
        this.checkScrollEvent = checkScrollEvent;
        Begin(otherRect, VisibilityCheckType.ScrollEvent);
        checkScrollEvent.AddListener(CheckVisibility);
        CheckVisibility();
    }

    /// <summary>Stops checking but keeps the settings for <see cref="ResumeVisibilityChecks"/>.</summary>
    public virtual void PauseVisibilityChecks()
    {
        foreach (var source in visibilityCheckCancelationTokens)
        {
            source.Cancel();
            source.Dispose();
        }

        // Emptied so that a second pause doesn't call Cancel on a disposed source, which throws.
        visibilityCheckCancelationTokens.Clear();
        checkEvent?.Unsubscribe(CheckVisibility);
        checkBoundEvent?.RemoveListener(CheckVisibility);
        checkScrollEvent?.RemoveListener(CheckVisibility);
        isChecking = false;
    }

    public virtual void ResumeVisibilityChecks()
    {
        // Before the first BeginVisibilityChecks and after EndVisibilityChecks the rectangle is
        // null, so there is nothing to resume.
        if (!otherRect.Exists())
            return;
        var checks = visibilityCheckType;
        if (checks.HasFlag(VisibilityCheckType.Frames))
            BeginVisibilityChecks(otherRect, framesBetweenChecks);
        if (checks.HasFlag(VisibilityCheckType.Time))
            BeginVisibilityChecks(otherRect, timeBetweenChecks);
        // The overload stores the event before Begin sets its flag, which is why the field is
        // taken as non-null here and in the two cases below.
        if (checks.HasFlag(VisibilityCheckType.Event))
            BeginVisibilityChecks(otherRect, checkEvent!);
        if (checks.HasFlag(VisibilityCheckType.BoundEvent))
            BeginVisibilityChecks(otherRect, checkBoundEvent!);
        if (checks.HasFlag(VisibilityCheckType.ScrollEvent))
            BeginVisibilityChecks(otherRect, checkScrollEvent!);
    }

    /// <summary>Stops checking and clears the settings, so that the checks can't be resumed.</summary>
    public virtual void EndVisibilityChecks()
    {
        PauseVisibilityChecks();
        (otherRect, framesBetweenChecks, timeBetweenChecks) = (null, 0, 0);
        // Begin adds flags without clearing old ones. If they stayed set, a resume after a later
        // BeginVisibilityChecks would revive the ended kinds too, with intervals of 0.
        visibilityCheckType = VisibilityCheckType.None;
    }

    /// <summary>
    /// Matches the signature of the scroll event, whose position isn't needed because the
    /// rectangles are measured afresh.
    /// </summary>
    public virtual void CheckVisibility(Vector2 position) => CheckVisibility();

    /// <summary>
    /// Raises a callback only when a result differs from its cached value. Sliding in gives
    /// BecameVisible at the first overlap and BecameFullyVisible once wholly inside. Jumping from
    /// wholly inside to outside between two checks gives BecameHidden first, then
    /// BecamePartiallyHidden.
    /// </summary>
    public virtual void CheckVisibility()
    {
        if (!otherRect.Exists())
            return;
        isVisible = Transform.Overlaps(otherRect);
        if (isVisible != overlapsCache)
        {
            if (isVisible)
                BecameVisible();
            else
                BecameHidden();
            overlapsCache = isVisible;
        }

        if (!isChecking || !otherRect.Exists())
            return; // a listener may have stopped the checks
        // Contains excludes the right and top edges, so a rectangle flush with either of them
        // doesn't count as fully visible.
        isFullyVisible = otherRect.Contains(Transform);
        if (isFullyVisible == containsCache)
            return;
        if (isFullyVisible)
            BecameFullyVisible();
        else
            BecamePartiallyHidden();
        containsCache = isFullyVisible;
    }

    /// <summary>
    /// The first-time callback runs before the general one, and while hasBeenVisible is still
    /// false.
    /// </summary>
    public virtual void BecameVisible()
    {
        if (!hasBeenVisible)
            FirstBecameVisible();
        hasBeenVisible = true;
        onBecameVisible?.Invoke();
    }

    public virtual void FirstBecameVisible() => onFirstBecameVisible?.Invoke();
    public virtual void BecameHidden() => onBecameHidden?.Invoke();
    public virtual void BecameFullyVisible() => onBecameFullyVisible?.Invoke();
    public virtual void BecamePartiallyHidden() => onBecamePartlyHidden?.Invoke();

    protected override void OnEnable() => ResumeVisibilityChecks();

    /// <summary>
    /// The scheduled checks stop here, so the hidden callback is raised directly if the last check
    /// found an overlap. It comes before the reset, so listeners still read isVisible as true.
    /// </summary>
    protected override void OnDisable()
    {
        if (otherRect.Exists() && isVisible)
        {
            BecameHidden();
            isVisible = isFullyVisible = false;
        }

        PauseVisibilityChecks();
    }

    /// <summary>
    /// Kinds accumulate, but they share one otherRect: a later call with another rectangle
    /// redirects the checks already running.
    /// </summary>
    private void Begin(RectTransform other, VisibilityCheckType check)
    {
        otherRect = other;
        isChecking = true;
        visibilityCheckType |= check;
    }

    private CancellationToken AddSource()
    {
        var source = new CancellationTokenSource();
        visibilityCheckCancelationTokens.Add(source);
        return source.Token;
    }

    /// <summary>Wraps a C# event as its subscribe and unsubscribe actions.</summary>
    public record CheckEvent(Action<Action> Subscribe, Action<Action> Unsubscribe);

    /// <summary>
    /// Powers of two, so that kinds can be combined: Frames with ScrollEvent is 17.
    /// </summary>
    [Flags]
    public enum VisibilityCheckType
    {
        None = 0,
        Frames = 1,
        Time = 2,
        Event = 4,
        BoundEvent = 8,
        ScrollEvent = 16,
    }
}
