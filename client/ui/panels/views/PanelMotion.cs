using System.Numerics;

namespace Trailvex.Client;

/// <summary>
/// Lets a part of a panel come and go with it: the page of a screen rises into its place. The part must be pinned with
/// <c>Fill</c> or <c>Place</c>, for a row or column would put it back.
/// </summary>
public class PanelMotion : Component
{
    private Vector2 way = new(0, -48);
    private float secondsIn = 0.25f;
    private float secondsOut = 0.2f;

    private Vector2 place;
    private CanvasGroup group = null!;

    /// <summary>For the contents of a tab, which fade over those of another.</summary>
    public void CrossFade() => (way, secondsIn, secondsOut) = (default, 0.1f, 0.1f);

    /// <summary>Starts the way in.</summary>
    internal Sequence In() => new Sequence()
        .Append(Transform.TweenAnchored(place + way, 0))
        .Join(group.TweenAlpha(0, 0))
        .Append(Transform.TweenAnchored(place, secondsIn).SetEase(Ease.OutCubic))
        .Join(group.TweenAlpha(1, secondsIn));

    /// <summary>Starts the way out, from wherever the part is.</summary>
    internal Sequence Out() => new Sequence()
        .Append(Transform.TweenAnchored(place + way, secondsOut))
        .Join(group.TweenAlpha(0, secondsOut));

    protected override void Awake()
    {
        place = Transform.AnchoredPosition;
        group = SceneObject.GetOrAddComponent<CanvasGroup>();
        SceneObject.GetComponentInParent<PanelViewBase>()?.Join(this);
    }
}
