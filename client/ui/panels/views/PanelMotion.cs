using System.Numerics;

namespace Trailvex.Client.UI;

/// <summary>
/// Lets a part of a panel come and go with it: the page of a screen rises into its place. The part must be pinned with
/// <c>Fill</c> or <c>Place</c>, for a row or column would put it back.
/// </summary>
public class PanelMotion : Component
{
    private const float SecondsIn = 0.25f;
    private const float SecondsOut = 0.2f;
    private static readonly Vector2 way = new(0, -48);

    private Vector2 place;
    private CanvasGroup group = null!;

    /// <summary>Starts the way in.</summary>
    internal Sequence In() => new Sequence()
        .Append(Transform.TweenAnchored(place + way, 0))
        .Join(group.TweenAlpha(0, 0))
        .Append(Transform.TweenAnchored(place, SecondsIn).SetEase(Ease.OutCubic))
        .Join(group.TweenAlpha(1, SecondsIn));

    /// <summary>Starts the way out, from wherever the part is.</summary>
    internal Sequence Out() => new Sequence()
        .Append(Transform.TweenAnchored(place + way, SecondsOut))
        .Join(group.TweenAlpha(0, SecondsOut));

    protected override void Awake()
    {
        place = Transform.AnchoredPosition;
        group = SceneObject.GetOrAddComponent<CanvasGroup>();
        SceneObject.GetComponentInParent<PanelViewBase>()?.Join(this);
    }
}
