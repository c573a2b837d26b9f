/*
 * Checks the timing, the order of callbacks and the end of life of tweens by stepping a TestHost
 * by hand. A typical test creates a tween with Move, which reads and writes the value field,
 * passes frames with Step and then compares value or the story list, to which the callbacks append
 * in the order they run. Time passes only in Step, so the expected numbers can be worked out:
 * linear from 0 to 10 in one second, half a second gives 5. The test framework makes a new
 * instance for each test, so host, story and value start fresh.
 */
using System.Numerics;

namespace Trailvex.Engine.Tests;

public sealed class TweenTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly List<string> story = [];
    private float value;

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Linear, so that expected values follow from the time alone; a later SetEase replaces it, as
    /// the easing test does.
    /// </summary>
    private Tween Move(float end = 10, float seconds = 1) => Tween.To(() => value, v => value = v, end, seconds).SetEase(Ease.Linear);

    [Fact]
    public void A_second_takes_four_frames_of_a_quarter()
    {
        Move().OnStart(() => story.Add("start")).OnUpdate(() => story.Add($"{value}")).OnComplete(() => story.Add("complete")).OnKill(() => story.Add("kill"));
        value = 2; // the start value is captured when the tween starts, not when it is created
        // A frame is a quarter of a second here, so going from 2 to 10 adds 2 per frame and ends
        // in the fourth. The two frames left over show that nothing is called after the kill.
        host.Step(frames: 6);
        Assert.Equal(["start", "4", "6", "8", "10", "complete", "kill"], story);
    }

    [Fact]
    public void The_time_before_the_call_that_starts_it_does_not_count()
    {
        var view = new SceneObject("View").AddComponent<StartsTweenInUpdate>();
        view.Begin = () => Move();
        // The tween begins inside this five-second frame, from the component's Update. If it were
        // handed those seconds it would be over already.
        host.Step(5);
        Assert.Equal(0, value);
        host.Step(0.5f);
        Assert.Equal(5, value);
    }

    [Fact]
    public void A_delay_comes_first_and_what_is_left_of_its_frame_is_played()
    {
        Move().SetDelay(0.6f);
        host.Step(frames: 2);
        Assert.Equal(0, value);
        // The third frame ends at 0.75 s, which is 0.15 s past the delay, so the value has moved
        // 1.5 of 10.
        host.Step();
        Assert.Equal(1.5f, value, 0.001f);
    }

    [Fact]
    public void Completing_one_that_has_not_started_starts_it_first_and_a_restart_goes_back_to_its_first_value()
    {
        value = 3;
        var tween = Move().SetDelay(1).SetAutoKill(false).OnStart(() => story.Add($"start at {value}")).OnComplete(() => story.Add($"complete at {value}"));
        tween.Complete();
        Assert.Equal(10, value);
        Assert.False(tween.IsPlaying);
        // Auto-kill is off, or the completion would have ended the tween and this call would be
        // ignored.
        tween.Restart();
        Assert.Equal(3, value);
        // Two seconds are enough for the run even if the delay is waited for again. The start
        // callback is not called a second time.
        host.Step(frames: 8);
        Assert.Equal(["start at 3", "complete at 10", "complete at 10"], story);
    }

    [Fact]
    public void A_killed_tween_stays_where_it_is_and_ignores_every_call()
    {
        var tween = Move().OnComplete(() => story.Add("complete")).OnKill(() => story.Add("kill"));
        host.Step(0.5f);
        tween.Kill();
        // A second kill must not call OnKill again, and none of the calls below may move value
        // away from 5.
        tween.Kill();
        tween.Restart();
        tween.Complete();
        tween.Rewind();
        tween.Play();
        host.Step(2);
        Assert.Equal(5, value);
        Assert.False(tween.IsActive);
        Assert.Equal(["kill"], story);
    }

    [Fact]
    public void Pausing_keeps_the_place_and_rewinding_waits_at_the_start()
    {
        var tween = Move();
        host.Step(0.5f);
        tween.Pause();
        host.Step(3);
        Assert.Equal(5, value);
        tween.Play();
        host.Step(0.25f);
        Assert.Equal((7.5f, 0.75f), (value, tween.Elapsed));
        // Rewinding also stops the playback, so three more seconds leave the value at 0.
        tween.Rewind();
        host.Step(3);
        Assert.Equal((0, false), (value, tween.IsPlaying));
    }

    /// <summary>
    /// The first round ends with the fifth update. Without yoyo that update already shows the
    /// second round at 0 and the 10 is skipped; with yoyo it shows the turning point 10.
    /// </summary>
    [Theory]
    [InlineData(false, "2,4,6,8,0,2,4,6,8,10")]
    [InlineData(true, "2,4,6,8,10,8,6,4,2,0")]
    public void Each_round_starts_again_or_runs_back(bool yoyo, string expected)
    {
        var tween = Move().SetLoops(2, yoyo).OnUpdate(() => story.Add($"{MathF.Round(value, 2)}"));
        Assert.Equal(2, tween.Duration);
        host.Step(0.2f, 10);
        Assert.Equal(expected, string.Join(',', story));
        Assert.False(tween.IsActive);
    }

    [Fact]
    public void An_endless_tween_never_completes_and_tells_its_rounds()
    {
        var tween = Move().SetLoops(-1);
        var third = tween.LoopsCompleted(3);
        host.Step(0.5f, 5);
        // There is no end to jump to, so value stays at 5, halfway through the third round after
        // 2.5 s.
        tween.Complete();
        Assert.Equal((5, 2, false), (value, tween.CompletedLoops, third.IsCompleted));
        host.Step(0.5f);
        Assert.True(third.IsCompleted);
        // Two rounds are already behind, so this wait is over as soon as it is asked for.
        Assert.True(tween.LoopsCompleted(2).IsCompleted);
        Assert.True(tween.IsPlaying);
    }

    [Fact]
    public void Waiters_go_on_when_it_completes_and_when_it_is_killed()
    {
        var first = Move().SetAutoKill(false);
        var second = Move();
        async FrameTask Wait(Tween tween, string name)
        {
            await tween.Finished();
            story.Add(name);
        }
        Wait(first, "first").Forget();
        Wait(second, "second").Forget();
        // The kill lets its waiter go on while first is still running, so "second" comes before
        // "first" in the story.
        second.Kill();
        host.Step(1);
        first.Restart();
        Wait(first, "again").Forget();
        first.Complete();
        Assert.Equal(["second", "first", "again"], story);
    }

    [Fact]
    public void A_destroyed_target_ends_its_tweens_and_an_inactive_one_does_not()
    {
        var group = new SceneObject("Panel").AddComponent<CanvasGroup>();
        var tween = group.TweenAlpha(0, 1).OnComplete(() => story.Add("complete")).OnKill(() => story.Add("kill"));
        group.SceneObject.SetActive(false);
        host.Step(0.5f);
        Assert.InRange(group.Alpha, 0.1f, 0.4f);
        SceneObject.Destroy(group.SceneObject);
        // These two quarters fill up the second, at which a living tween would complete; the story
        // must hold only the kill.
        host.Step(0.25f, 2);
        Assert.False(tween.IsActive);
        Assert.Equal(["kill"], story);
    }

    [Fact]
    public void Killing_by_target_or_id_leaves_the_others()
    {
        var rect = new SceneObject("Card").Transform;
        var scale = rect.TweenScale(2, 1);
        var move = Move().SetId("move");
        var other = Move();
        Assert.Equal(1, Tween.Kill(rect));
        // Completing takes value to 10 before the tween ends. The other tween has had no frame
        // yet, so the 10 can't come from it.
        Assert.Equal(1, Tween.Kill("move", complete: true));
        Assert.Equal((false, false, true, 10), (scale.IsActive, move.IsActive, other.IsActive, value));
    }

    [Fact]
    public void A_failing_callback_is_logged_and_stops_nothing_else()
    {
        using var log = new EngineLogTail();
        var card = new SceneObject("Card");
        Move().SetTarget(card.Transform).OnUpdate(() => throw new InvalidOperationException("broken"));
        Tween.To(() => 0f, _ => throw new InvalidOperationException("no way"), 1, 1);
        host.Step(frames: 4);
        Assert.Equal(10, value);
        // The failing update callback is called again in each of the four frames, while the
        // failing setter is reported once in the same time.
        Assert.Equal(4, log.Texts.Count(text => text.Contains("broken")));
        Assert.Single(log.Texts, text => text.Contains("no way"));
        Assert.All(log.Entries, entry => Assert.Equal(LogKind.Exception, entry.Kind));
    }

    [Fact]
    public void The_completion_callback_may_restart_the_tween()
    {
        var runs = 0;
        // Assigned null first because the callback captures the variable, which it reads only when
        // it runs.
        Tween tween = null!;
        tween = Move().OnComplete(() =>
        {
            if (++runs < 3)
                tween.Restart();
        });
        // A run takes two of these frames, so six hold three runs. A restart inside the callback
        // has to win over auto-kill, which ends the tween after the third.
        host.Step(0.5f, 6);
        Assert.Equal((3, false), (runs, tween.IsActive));
    }

    [Fact]
    public void Speed_decides_how_long_it_takes()
    {
        value = 4;
        // The seconds argument becomes units per second: a distance of 6 at a speed of 3 takes 2
        // s, and one second leads from 4 to 7.
        var tween = Move(end: 10, seconds: 3).SetSpeedBased();
        host.Step(1);
        Assert.Equal((7, 2), (value, tween.Duration));
    }

    [Fact]
    public void Whole_numbers_vectors_and_colours_are_mixed_as_well()
    {
        var (coins, place, color) = (1, Vector2.Zero, Color.Black);
        // Halfway lies 1,000,000,001, which a float can't hold exactly, so mixing in single
        // precision would fail here.
        Tween.To(() => coins, v => coins = v, 2_000_000_001, 1).SetEase(Ease.Linear);
        Tween.To(() => place, v => place = v, new Vector2(4, -8), 1).SetEase(Ease.Linear);
        Tween.To(() => color, v => color = v, new Color(1, 0.5f, 0, 0), 1).SetEase(Ease.Linear);
        host.Step(0.5f);
        Assert.Equal((1_000_000_001, new Vector2(2, -4), new Color(0.5f, 0.25f, 0, 0.5f)), (coins, place, color));
    }

    /// <summary>
    /// The number is the value at half the time: OutQuad gives 1 - 0.5 * 0.5 = 0.75, and OutBack
    /// goes past 1 before it returns.
    /// </summary>
    [Theory]
    [InlineData(Ease.OutQuad, 0.75f)]
    [InlineData(Ease.InQuad, 0.25f)]
    [InlineData(Ease.InOutQuad, 0.5f)]
    [InlineData(Ease.InOutSine, 0.5f)]
    [InlineData(Ease.OutSine, 0.7071f)]
    [InlineData(Ease.InSine, 0.2929f)]
    [InlineData(Ease.OutCubic, 0.875f)]
    [InlineData(Ease.OutBack, 1.0877f)]
    public void Easing_changes_the_midpoint_but_not_the_end_value(Ease ease, float half)
    {
        Move(end: 1).SetEase(ease).OnUpdate(() => story.Add($"{value}"));
        host.Step(0.5f, 2);
        Assert.Equal(half, float.Parse(story[0]), 0.0001f);
        Assert.Equal(1, value);
    }

    /// <summary>
    /// Starts a tween in the middle of a frame. Begin is cleared after its call, so later frames
    /// don't start another.
    /// </summary>
    private sealed class StartsTweenInUpdate : Component
    {
        public Action? Begin;

        protected override void Update()
        {
            Begin?.Invoke();
            Begin = null;
        }
    }
}
