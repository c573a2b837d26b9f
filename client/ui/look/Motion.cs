using System.Numerics;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>How things move. Each movement ends in the layout's own picture.</summary>
public static class Motion
{
    private const float PopSeconds = 0.28f;
    private const float RowSeconds = 0.25f;
    private const float BetweenRows = 0.06f;
    private const float CountSeconds = 0.75f;

    /// <summary>Grows from a little smaller, and a hair too far.</summary>
    public static Sequence PopIn(CanvasGroup body) => new Sequence()
        .Append(body.TweenAlpha(0, 0))
        .Join(body.Transform.TweenScale(0.92f, 0))
        .Append(body.Transform.TweenScale(1, PopSeconds).SetEase(Ease.OutBack))
        .Join(body.TweenAlpha(1, PopSeconds / 2));

    /// <summary>Rewards and rows come in one after the other.</summary>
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

    /// <summary>An amount counts up in its label.</summary>
    public static Tween CountUp(Label label, int from, int to)
    {
        var shown = from;
        Tween.Kill(label);
        return Tween.To(() => shown, value => label.Text = (shown = value).TryFormatAsVeryLargeNumber(), to, CountSeconds).SetTarget(label);
    }

    /// <summary>A card that has been chosen stands out.</summary>
    public static Tween Choose(RectTransform card, bool chosen = true)
    {
        Tween.Kill(card);
        return card.TweenScale(chosen ? 1.05f : 1, 0.25f);
    }

    /// <summary>Something is wrong with what was typed.</summary>
    public static Tween Refuse(RectTransform what) => what.Shake(0.3f, new Vector2(8, 0));
}
