using System.Numerics;

namespace Trailvex.Client.UI;

/// <summary>
/// Slides and fades an element in and out with its panel. Position the element with <c>Fill</c> or <c>Place</c>: a row or column would override the
/// animated position.
/// </summary>
public class PanelMotion : Component
{
    private const float SecondsIn = 0.25f;
    private const float SecondsOut = 0.2f;
    private static readonly Vector2 way = new(0, -48);

    private Vector2 place;
    private CanvasGroup group = null!;

    /// <summary>Starts the entrance animation.</summary>
    internal Sequence In() => new Sequence()
        .Append(Transform.TweenAnchored(place + way, 0))
        .Join(group.TweenAlpha(0, 0))
        .Append(Transform.TweenAnchored(place, SecondsIn).SetEase(Ease.OutCubic))
        .Join(group.TweenAlpha(1, SecondsIn));

    /// <summary>Starts the exit animation from the current position.</summary>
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
