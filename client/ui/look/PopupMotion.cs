namespace Trailvex.Client.UI;

/// <summary>Fades a popup's scrim and body in and out. Outside a <see cref="TweenedPanelView"/> only the entrance is animated.</summary>
internal sealed class PopupMotion : Component
{
    private const float ScrimSeconds = 0.15f;

    private float dimmed;
    private TweenedPanelView? view;

    public Graphic Scrim { get; set; } = null!;
    public CanvasGroup Body { get; set; } = null!;

    /// <summary>Set for a popup that is filled only after it was shown: its view calls <see cref="ShowBody"/> then.</summary>
    public bool WaitsForContent { get; set; }

    public void ShowBody() => Motion.PopIn(Body);

    protected override void Awake()
    {
        dimmed = Scrim.Color.A;
        view = SceneObject.GetComponentInParent<TweenedPanelView>();
        view?.RegisterShowTween(In());
        view?.RegisterHideTween(new Sequence().Append(Scrim.TweenAlpha(0, ScrimSeconds)).Join(Body.TweenAlpha(0, ScrimSeconds)));
    }

    /// <summary>Without a <see cref="TweenedPanelView"/> to play it, the entrance starts here.</summary>
    protected override void OnEnable()
    {
        if (view == null)
            In();
    }

    private Sequence In()
    {
        var entrance = new Sequence()
            .Append(Scrim.TweenAlpha(0, 0))
            .Join(Body.TweenAlpha(0, 0))
            .Append(Scrim.TweenAlpha(dimmed, ScrimSeconds));
        return WaitsForContent ? entrance : entrance.Append(Motion.PopIn(Body));
    }
}
