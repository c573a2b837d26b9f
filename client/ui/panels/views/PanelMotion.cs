using System.Numerics;

namespace Trailvex.Client;

/// <summary>
/// Moves and fades a part of a panel as the panel comes and goes. The part must be pinned to its place with <c>Fill</c> or
/// <c>Place</c>: a row or column would put it back.
/// </summary>
public class PanelMotion : Component
{
    private Vector2 from;
    private float fromScale = 1;
    private float secondsIn;
    private float secondsOut;
    private Ease ease = Ease.OutCubic;

    private Vector2 place;
    private CanvasGroup group = null!;

    /// <summary>The sheet of a screen rises into its place.</summary>
    public void Rise() => (from, secondsIn, secondsOut) = (new(0, -48), 0.25f, 0.2f);

    /// <summary>The body of a popup grows a little too far and back.</summary>
    public void Grow() => (fromScale, secondsIn, secondsOut, ease) = (0.92f, 0.28f, 0.15f, Ease.OutBack);

    /// <summary>What lies behind a popup.</summary>
    public void Dim() => secondsIn = secondsOut = 0.15f;

    /// <summary>The contents of a tab fade over those of another.</summary>
    public void CrossFade() => secondsIn = secondsOut = 0.1f;

    /// <summary>Starts the way in.</summary>
    internal Sequence In()
    {
        var start = new Sequence().Append(group.TweenAlpha(0, 0)).Join(Transform.TweenAnchored(place + from, 0)).Join(Transform.TweenScale(fromScale, 0));
        return start.Append(group.TweenAlpha(1, secondsIn))
            .Join(Transform.TweenAnchored(place, secondsIn).SetEase(ease))
            .Join(Transform.TweenScale(1, secondsIn).SetEase(ease));
    }

    /// <summary>Starts the way out, from wherever the part is.</summary>
    internal Sequence Out() => new Sequence().Append(group.TweenAlpha(0, secondsOut))
        .Join(Transform.TweenAnchored(place + from, secondsOut))
        .Join(Transform.TweenScale(fromScale, secondsOut));

    protected override void Awake()
    {
        place = Transform.AnchoredPosition;
        group = GetComponent<CanvasGroup>() ?? SceneObject.AddComponent<CanvasGroup>();
        SceneObject.GetComponentInParent<PanelViewBase>()?.Join(this);
    }
}
