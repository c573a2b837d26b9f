/*
 * Tests sequences, which put tweens, pauses and calls on one timeline. The helpers A and B make
 * linear tweens of the fields a and b, so values can be worked out from the time passed, and
 * callbacks write to story, which shows their order. The tests cover timing, long frames,
 * restarts, loops, killing, destroyed targets and the parts a sequence refuses.
 */
namespace Trailvex.Engine.Tests;

public sealed class SequenceTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly List<string> story = [];
    private float a, b;

    public void Dispose() => host.Dispose();

    private Tween A(float end, float seconds) => Tween.To(() => a, v => a = v, end, seconds).SetEase(Ease.Linear);
    private Tween B(float end, float seconds) => Tween.To(() => b, v => b = v, end, seconds).SetEase(Ease.Linear);

    [Fact]
    public void Parts_follow_each_other_or_run_side_by_side()
    {
        // Join starts together with the part appended last. A takes 0 to 1, the pause 1 to 1.5,
        // and the last A waits until 2 and ends at 3; the second B runs beside the pause from 1 to
        // 1.25.
        var sequence = new Sequence()
            .Append(A(10, 1)).Join(B(2, 0.5f))
            .AppendCallback(() => story.Add($"half {a}"))
            .AppendInterval(0.5f).Join(B(4, 0.25f))
            .Append(A(0, 1).SetDelay(0.5f))
            .OnComplete(() => story.Add($"end {a}"));
        Assert.Equal(3, sequence.Duration);
        host.Step(0.5f);
        Assert.Equal((5, 2), (a, b));
        host.Step(0.75f);
        Assert.Equal((10, 4), (a, b));
        host.Step(1.25f);
        // At 2.5 seconds the last part is halfway from 10 to 0.
        Assert.Equal(5, a, 0.001f);
        host.Step(0.5f);
        Assert.Equal(["half 10", "end 0"], story);
        Assert.False(sequence.IsActive);
    }

    [Fact]
    public void One_long_frame_plays_everything_in_order()
    {
        new Sequence().Append(A(10, 1)).AppendCallback(() => story.Add($"{a}")).Append(A(3, 1)).AppendCallback(() => story.Add($"{a}"));
        host.Step(60);
        // Each call sees the value at its own place on the timeline, not the final one, though all
        // fall into one frame.
        Assert.Equal(["10", "3"], story);
    }

    [Fact]
    public void A_completed_sequence_without_auto_kill_plays_at_every_restart()
    {
        a = 1;
        // The part of no length sets a to 0 at once, so the next one runs from 0 to 5 and is at
        // 2.5 halfway.
        var show = new Sequence().Append(A(0, 0)).Append(A(5, 1)).SetAutoKill(false)
            .OnStart(() => story.Add("start")).OnComplete(() => story.Add("complete"));
        // Complete plays the sequence to its end without a frame and makes both the start and the
        // complete call.
        show.Complete();
        Assert.Equal(5, a);
        for (var i = 0; i < 2; i++)
        {
            show.Restart();
            Assert.Equal(1, a); // the value from before the sequence first ran
            var shown = show.Finished();
            host.Step(0.5f);
            Assert.Equal((2.5f, false), (a, shown.IsCompleted));
            host.Step(0.5f);
            Assert.True(shown.IsCompleted);
        }
        // The start call comes once, the complete call after Complete and after each of the two
        // restarts.
        Assert.Equal(["start", "complete", "complete", "complete"], story);
    }

    [Fact]
    public void Endless_rounds_start_from_the_first_values_and_call_each_time()
    {
        var sequence = new Sequence().Append(A(1, 1)).AppendCallback(() => story.Add("top")).Append(A(0.5f, 1)).SetLoops(-1);
        host.Step(0.5f, 9);
        // After 4.5 seconds the third two-second round is half a second in. It runs from 0 again,
        // which gives 0.5; from the 0.5 that ended the last round it would be 0.75.
        Assert.Equal(0.5f, a);
        Assert.Equal(2, sequence.CompletedLoops);
        Assert.Equal(["top", "top"], story);
        sequence.Rewind();
        Assert.Equal(0, a);
    }

    [Fact]
    public void A_yoyo_runs_all_parts_backwards()
    {
        new Sequence().Append(A(1, 1)).Append(A(5, 1)).SetLoops(2, yoyo: true);
        var seen = new List<float>();
        for (var i = 0; i < 8; i++)
        {
            host.Step(0.5f);
            seen.Add(a);
        }
        // The second round goes back through the last part first, from 5 to 1, and then through
        // the first one to 0.
        Assert.Equal([0.5f, 1, 3, 5, 3, 1, 0.5f, 0], seen);
    }

    [Fact]
    public void Killing_it_stops_all_parts_where_they_are()
    {
        var part = A(10, 1).OnKill(() => story.Add("part"));
        var sequence = new Sequence().Append(part).OnKill(() => story.Add("whole"));
        host.Step(0.5f);
        part.Restart(); // ignored: a tween in a sequence is driven only by the sequence
        sequence.Kill();
        host.Step(2);
        Assert.Equal(5, a);
        Assert.Equal(["part", "whole"], story);
    }

    [Fact]
    public void It_ends_when_all_it_moves_has_been_destroyed()
    {
        var (wheel, face) = (new SceneObject("Wheel"), new SceneObject("Face"));
        var sequence = new Sequence().Append(wheel.Transform.TweenRotation(-360, 2)).Join(face.Transform.TweenScale(2, 2)).SetLoops(-1);
        SceneObject.Destroy(wheel);
        host.Step(frames: 2);
        // The face still exists, so the endless sequence goes on after the wheel is gone.
        Assert.True(sequence.IsActive);
        SceneObject.Destroy(face);
        host.Step(frames: 2);
        Assert.False(sequence.IsActive);
    }

    [Fact]
    public void A_call_may_end_its_own_sequence()
    {
        Sequence sequence = null!;
        // The lambda reads the variable when it runs, by which time it is assigned. Killing must
        // also stop the rest of the same five-second frame, or "too far" and 9 would appear.
        sequence = new Sequence().Append(A(1, 1)).AppendCallback(() => sequence.Kill()).AppendCallback(() => story.Add("too far")).Append(A(9, 1));
        host.Step(5);
        Assert.Equal(1, a);
        Assert.Empty(story);
    }

    [Fact]
    public void Parts_without_a_known_length_are_refused()
    {
        // An endless part would leave no time at which the next one could start.
        Assert.Throws<ArgumentException>(() => new Sequence().Append(A(1, 1).SetLoops(-1)));
        Assert.Throws<ArgumentException>(() => new Sequence().Append(A(1, 1).SetSpeedBased()));
        var part = A(1, 1);
        new Sequence().Append(part);
        Assert.Throws<ArgumentException>(() => new Sequence().Append(part));
        // The part's place on the timeline is fixed once it is appended, so its delay can't change
        // any more.
        Assert.Throws<InvalidOperationException>(() => part.SetDelay(1));
    }
}
