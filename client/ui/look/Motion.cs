using System.Numerics;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>The shared UI animations.</summary>
public static class Motion
{
    private const float PopSeconds = 0.28f;
    private const float RowSeconds = 0.25f;
    private const float BetweenRows = 0.06f;
    private const float CountSeconds = 0.75f;

    /// <summary>Fades a popup in and scales it up, with a slight overshoot.</summary>
    public static Sequence PopIn(CanvasGroup body) => new Sequence()
        .Append(body.TweenAlpha(0, 0))
        .Join(body.Transform.TweenScale(0.92f, 0))
        .Append(body.Transform.TweenScale(1, PopSeconds).SetEase(Ease.OutBack))
        .Join(body.TweenAlpha(1, PopSeconds / 2));

    /// <summary>Fades the rows in one after the other.</summary>
    public static void EnterInTurn(params IEnumerable<CanvasGroup> rows)
    {
        var delay = 0f;
        foreach (var row in rows)
        {
            row.Alpha = 0;
            row.TweenAlpha(1, RowSeconds).SetDelay(delay);
            delay += BetweenRows;
        }
    }

    /// <summary>Animates the number in a label from one value to another.</summary>
    public static Tween CountUp(Label label, int from, int to)
    {
        var shown = from;
        Tween.Kill(label);
        return Tween.To(() => shown, value => label.Text = (shown = value).TryFormatAsVeryLargeNumber(), to, CountSeconds).SetTarget(label);
    }

    /// <summary>Scales a selected card up a little, and a deselected one back.</summary>
    public static Tween Choose(RectTransform card, bool chosen = true)
    {
        Tween.Kill(card);
        return card.TweenScale(chosen ? 1.05f : 1, 0.25f);
    }

    /// <summary>Shakes an element sideways, to signal invalid input.</summary>
    public static Tween Refuse(RectTransform what) => what.Shake(0.3f, new Vector2(8, 0));
}
