using System.Numerics;

namespace Trailvex.Client;

/// <summary>Lets the page of a new screen rise and fade in, and fade away when its view can wait for that.</summary>
internal sealed class SheetMotion : Component
{
    private static readonly Vector2 below = new(0, -48);

    private CanvasGroup group = null!;
    private bool isLed;

    protected override void Awake()
    {
        group = SceneObject.GetOrAddComponent<CanvasGroup>();
        if (SceneObject.GetComponentInParent<TweenedPanelView>() is not { } view) return;
        isLed = true;
        view.RegisterShowTween(Rise());
        view.RegisterHideTween(new Sequence().Append(group.TweenAlpha(0, 0.2f)));
    }

    protected override void OnEnable()
    {
        if (!isLed) Rise();
    }

    private Sequence Rise() => new Sequence()
        .Append(Transform.TweenAnchored(below, 0))
        .Join(group.TweenAlpha(0, 0))
        .Append(Transform.TweenAnchored(Vector2.Zero, 0.25f).SetEase(Ease.OutCubic))
        .Join(group.TweenAlpha(1, 0.25f));
}
