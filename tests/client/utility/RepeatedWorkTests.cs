/*
 * Tests repeated actions and a timer in simulated time: TestHost steps a number of frames of a
 * chosen length, and the tasks and ticks go by those frames.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class RepeatedWorkTests : IDisposable
{
    private readonly TestHost game = new();
    private readonly CancellationTokenSource end = new();

    public void Dispose()
    {
        end.Dispose();
        game.Dispose();
    }

    [Fact]
    public void Work_comes_again_after_each_interval_until_it_is_cancelled()
    {
        var calls = 0;
        // The first interval follows the initial delay, so calls fall due at 0.5 + 1 = 1.5 and at
        // 2.5 seconds.
        var repeating = TaskUtils.RepeatActionByTime(1, () => calls++, end.Token, initialDelay: 0.5f);

        game.Step(0.25f, 5);
        Assert.Equal(0, calls);
        game.Step(0.25f, 5);
        Assert.Equal(2, calls);

        end.Cancel();
        // Cancelling ends the task without an exception, and a token cancelled beforehand allows
        // no call at all.
        game.Run(repeating);
        game.Run(TaskUtils.RepeatActionByTime(0, () => calls++, end.Token));
        Assert.Equal(2, calls);
    }

    [Fact]
    public void Work_can_come_with_the_frames_and_ends_with_its_error()
    {
        var calls = 0;
        var repeating = TaskUtils.RepeatActionByFrames(0, () =>
        {
            if (++calls == 3)
                throw new FormatException();
        }, end.Token);

        game.Step(frames: 2);
        Assert.Equal(2, calls);
        // The third frame's exception ends the repetition and comes out of the task.
        Assert.Throws<FormatException>(() => game.Run(repeating));
    }

    [Fact]
    public void A_timer_runs_only_with_its_owner_s_ticks()
    {
        var timer = new Timer(3725.5f, startOnCtor: false);
        game.Step(0.25f);
        Assert.Equal("1:02:05", timer.Tick().GetDisplayTime());

        timer.StartTimer(90_000);
        // 90,000 seconds are 25 hours; whole days are left out of the display.
        Assert.Equal("1:00:00", timer.Tick().GetDisplayTime());

        Assert.Equal(0.25f, timer.Reset().Tick().Time);
        // A stopped timer ignores Tick, so the time stays at 0.25.
        Assert.Equal(0.25f, timer.Stop().Tick().Time);
    }
}
