/*
 * Creates one endless rotation in Awake and keeps it for the component's lifetime. OnEnable and
 * OnDisable only resume and pause it through Playing, so the wheel continues from the angle at
 * which it stopped.
 */
namespace Trailvex.Client.UI;

/// <summary>A spinner that plays while it is enabled.</summary>
public class LoadingWheel : Component
{
    private const float SecondsPerTurn = 2;

    internal RectTransform Wheel = null!;

    public Tween? AnimationSequence { get; private set; }

    public bool Playing
    {
        get => AnimationSequence is { IsPlaying: true };
        set
        {
            if (value == Playing)
                return;
            if (value)
                AnimationSequence?.Play();
            else
                AnimationSequence?.Pause();
        }
    }

    /// <summary>Starts an endless rotation of the wheel.</summary>
    internal static Sequence Turn(RectTransform wheel)
    {
        // One full turn takes two seconds. Linear easing keeps the speed constant where one loop
        // meets the next.
        var turning = new Sequence().Append(wheel.TweenRotation(-360, SecondsPerTurn).SetEase(Ease.Linear));
        turning.SetLoops(-1);
        return turning;
    }

    protected override void Awake()
    {
        AnimationSequence = Turn(Wheel);
        AnimationSequence.Pause();
    }

    protected override void OnEnable() => Playing = true;
    protected override void OnDisable() => Playing = false;
}
