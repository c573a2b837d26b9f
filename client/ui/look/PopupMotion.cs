namespace Trailvex.Client;

/// <summary>Dims the screen, lets a popup grow on it, and takes both away again.</summary>
internal sealed class PopupMotion : Component
{
    private const float ScrimSeconds = 0.15f;

    public Graphic Scrim { get; set; } = null!;
    public CanvasGroup Body { get; set; } = null!;

    /// <summary>Set for a popup that is filled only after it was shown: its view calls <see cref="ShowBody"/> then.</summary>
    public bool WaitsForContent { get; set; }

    public void ShowBody() => Motion.PopIn(Body);

    protected override void Awake()
    {
        if (SceneObject.GetComponentInParent<TweenedPanelView>() is not { } view) return;
        var dimmed = Scrim.Color;
        var entrance = new Sequence()
            .Append(Scrim.TweenAlpha(0, 0))
            .Join(Body.TweenAlpha(0, 0))
            .Append(Scrim.TweenAlpha(dimmed.A, ScrimSeconds));
        if (!WaitsForContent) entrance.Append(Motion.PopIn(Body));
        view.RegisterShowTween(entrance);
        view.RegisterHideTween(new Sequence().Append(Scrim.TweenAlpha(0, ScrimSeconds)).Join(Body.TweenAlpha(0, ScrimSeconds)));
    }
}
