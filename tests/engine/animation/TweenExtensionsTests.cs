/*
 * Tests the ready-made tweens for scale, position, alpha, rotation, shaking and text, above all
 * what happens when several want the same value. The tween started last takes over, and the
 * earlier one must not write again even if it would last longer. Tweens of different values on one
 * object run side by side.
 */
using System.Numerics;

namespace Trailvex.Engine.Tests;

public sealed class TweenExtensionsTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly RectTransform card = new SceneObject("Card").Transform;

    public void Dispose() => host.Dispose();

    [Fact]
    public void The_tween_started_last_moves_the_value_alone()
    {
        card.TweenScale(0.5f, 1);
        host.Step(0.25f);
        var back = new Sequence().Append(card.TweenScale(1.2f, 0.25f)).Append(card.TweenScale(1, 0.25f));
        card.TweenAnchored(new(100, 0), 1).SetEase(Ease.Linear);
        host.Step(0.25f);
        Assert.Equal(new Vector2(1.2f), card.LocalScale);
        host.Step(0.25f);
        // The position is halfway after 0.5 of its one second, undisturbed by the scale tweens.
        Assert.Equal((Vector2.One, new Vector2(50, 0)), (card.LocalScale, card.AnchoredPosition));
        host.Step(0.25f);
        Assert.Equal((Vector2.One, false), (card.LocalScale, back.IsActive));
    }

    [Fact]
    public void Of_two_tweens_started_in_one_frame_the_second_moves_the_value()
    {
        card.TweenScale(0.5f, 0.5f);
        card.TweenScale(1.2f, 0.25f);
        host.Step(0.25f, 3);
        // The first tween would last until 0.5 seconds, longer than the second, but it doesn't get
        // the value back.
        Assert.Equal(new Vector2(1.2f), card.LocalScale);
    }

    [Fact]
    public void Showing_again_while_hiding_wins_over_the_hiding()
    {
        var panel = new SceneObject("Panel").AddComponent<CanvasGroup>();
        Sequence Register(float from, float to, float seconds)
        {
            // The starting alpha must be set before Complete, because the sequence takes it as the
            // value to return to at each Restart.
            panel.Alpha = from;
            var sequence = new Sequence().Append(panel.TweenAlpha(to, seconds)).SetAutoKill(false);
            sequence.Complete();
            return sequence;
        }
        var (show, hide) = (Register(0, 1, 0.25f), Register(1, 0, 1));
        hide.Restart();
        host.Step(0.5f);
        show.Restart();
        // Restart puts back the first value at once, without waiting for a frame.
        Assert.Equal(0, panel.Alpha);
        host.Step(0.25f);
        Assert.Equal(1, panel.Alpha);
        host.Step(0.25f);
        // Hiding would have had 0.25 seconds left, but showing has ended it.
        Assert.Equal((1, false), (panel.Alpha, hide.IsPlaying));
        hide.Complete();
        Assert.Equal(1, panel.Alpha); // already complete
        hide.Restart();
        host.Step(1);
        Assert.Equal(0, panel.Alpha);
    }

    [Fact]
    public void A_shaken_panel_ends_where_it_was_put_also_when_it_is_stopped_or_moved()
    {
        card.AnchoredPosition = new(10, 20);
        var shake = card.Shake(0.5f, new(20, 20));
        host.Step(0.13f);
        Assert.NotEqual(new(10, 20), card.AnchoredPosition);
        Assert.InRange(Vector2.Distance(new(10, 20), card.AnchoredPosition), 0, 20);
        shake.Kill();
        Assert.Equal(new(10, 20), card.AnchoredPosition);
        card.Shake(0.5f, new(20, 0));
        host.Step(0.1f);
        card.AnchoredPosition = new(30, 40);
        host.Step(0.1f, 5);
        // A position set during the shake is kept, and the shake doesn't return the card to 10,
        // 20.
        Assert.Equal(new(30, 40), card.AnchoredPosition);
    }

    [Fact]
    public void A_text_is_typed_by_letters_never_by_parts_of_tags()
    {
        var label = card.SceneObject.AddComponent<Label>();
        var seen = new List<string>();
        label.TweenText("5 < <b>6\u0301</b> km", 0.8f).SetEase(Ease.Linear).OnUpdate(() => seen.Add(label.Text));
        host.Step(0.1f, 8);
        // Eight letters in 0.8 seconds make one per frame. The lone < counts as a letter, the
        // accent belongs to the 6, and a tag appears together with the letter after it.
        Assert.Equal(["5", "5 ", "5 <", "5 < ", "5 < <b>6\u0301", "5 < <b>6\u0301</b> ", "5 < <b>6\u0301</b> k", "5 < <b>6\u0301</b> km"], seen);
    }

    [Fact]
    public void A_full_turn_is_turned()
    {
        card.TweenRotation(-360, 2).SetEase(Ease.Linear);
        host.Step(0.5f);
        // A quarter of the time gives a quarter of the turn; -360 is not reduced to the equal
        // angle 0.
        Assert.Equal(-90, card.Rotation);
    }
}
