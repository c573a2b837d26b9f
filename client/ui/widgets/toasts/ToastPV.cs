/*
 * Slides a toast in and out, using tweens that Awake registers with the base class. ToastPVC calls
 * Init each time the view is about to appear, and isInitialized limits its work to the first call.
 * The two ForceMove methods start a move of their own, at a duration the caller gives.
 */
namespace Trailvex.Client.UI;

/// <summary>Base of all toast views: slides from <see cref="moveOffPoint"/> to <see cref="moveToPoint"/> and back.</summary>
public class ToastPV : TweenedPanelView
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ToastPV));

    internal RectTransform background = null!;
    internal Label message = null!;
    internal RectTransform moveToPoint = null!;
    internal RectTransform moveOffPoint = null!;

    /// <summary>The duration of each slide, in seconds.</summary>
    internal float moveSpeed = 0.3f;

    internal SoundEvent? ToastAppear;

    private bool isInitialized;

    public Label Message => message;

    public void Init()
    {
        if (isInitialized)
            return;
        log.Info("ToastPV.Init");
        isInitialized = true;
    }

    public bool ShouldNotPop() => !SceneObject.ActiveInHierarchy;

    public void ForceMoveOffscreen(float speed) => background.TweenPosition(moveOffPoint.Position, speed);
    public void ForceMoveOnscreen(float speed) => background.TweenPosition(moveToPoint.Position, speed);

    protected override void Awake()
    {
        log.Info($"{GetType().Name}.{nameof(Awake)}");
        // The zero-length first step puts the background at moveOffPoint, so every show starts
        // there, wherever the last move ended. Both points and moveSpeed are read here, when the
        // tweens are built.
        RegisterShowTween(new Sequence()
            .Append(background.TweenPosition(moveOffPoint.Position, 0))
            .Append(background.TweenPosition(moveToPoint.Position, moveSpeed)));
        RegisterHideTween(new Sequence().Append(background.TweenPosition(moveOffPoint.Position, moveSpeed)));
    }
}
