/*
 * Pins down when the awaitable FrameTask completes and in which order its waiters continue. A
 * TestHost stands in for the running game: waits move on when a test calls Step, or Run, which
 * steps until a task has ended. Many tests pass a wait to Tell, which adds a name to story once
 * the wait is over, so the order of story is the order of continuation. The last test does the
 * same with a frame context of its own instead of the host.
 */
namespace Trailvex.Engine.Tests;

public sealed class FrameTaskTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly List<string> story = [];

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Each row holds a factory, not a task, so the wait begins and Time.Scale changes inside the
    /// test, on its own host. The number is the count of 0.25 second frames, and -1 means the wait
    /// does not end. For example, 251 ms needs 2 frames, and 500 ms at half speed needs 4 because
    /// each frame adds 0.125 s.
    /// </summary>
    public static TheoryData<string, Func<FrameTask>, int> Waits => new()
    {
        { "next frame", () => FrameTask.NextFrame(), 1 },
        { "three frames", () => FrameTask.Frames(3), 3 },
        { "no frame", () => FrameTask.Frames(0), 0 },
        { "a second in quarters", () => FrameTask.Delay(1000), 4 },
        { "a little more than a quarter", () => FrameTask.Delay(251), 2 },
        { "nothing", () => FrameTask.Delay(0), 0 },
        { "less than nothing", () => FrameTask.Delay(TimeSpan.FromSeconds(-1)), 0 },
        { "for ever", () => FrameTask.Delay(TimeSpan.MaxValue), -1 },
        { "true already", () => FrameTask.WaitUntil(() => true), 0 },
        { "true in frame 5", () => FrameTask.WaitUntil(() => Time.Frame == 5), 5 },
        { "end of frame", () => FrameTask.Yield(FrameStep.EndOfFrame), 1 },
        { "half a second, at half speed", () => { Time.Scale = 0.5f; return FrameTask.Delay(500); }, 4 },
        { "half a second unscaled, at half speed", () => { Time.Scale = 0.5f; return FrameTask.Delay(500, DelayKind.Unscaled); }, 2 },
        { "half a second of the clock, while time stands still", () => { Time.Scale = 0; return FrameTask.Delay(500, DelayKind.Real); }, 2 },
        { "scaled, while time stands still", () => { Time.Scale = 0; return FrameTask.Delay(500); }, -1 },
    };

    /// <summary>
    /// The rows hold delegates, which cannot be serialized, so they are not enumerated during test
    /// discovery.
    /// </summary>
    [Theory]
    [MemberData(nameof(Waits), DisableDiscoveryEnumeration = true)]
    public void A_wait_takes_its_number_of_quarter_second_frames(string name, Func<FrameTask> begin, int frames)
    {
        var task = begin();
        var taken = 0;
        // The cap of 50 frames ends the loop for waits that never complete, and the assertion
        // below expects exactly 50 for them.
        while (!task.IsCompleted && taken < 50)
        {
            host.Step(0.25f);
            taken++;
        }
        Assert.True((frames < 0 ? 50 : frames) == taken, $"{name}: {taken} frames");
    }

    /// <summary>
    /// TrySetResult runs the waiter before it returns, so "now" falls between "before" and "after".
    /// Awaiting a completed task does not give up control either, since "begin" is followed by the
    /// wait on the source without a frame. Settling a source a second time returns false.
    /// </summary>
    [Fact]
    public void A_waiter_continues_inside_the_call_that_settles_its_source()
    {
        var source = new FrameTaskSource<string>();
        Wait().Forget();
        story.Add("before");
        Assert.True(source.TrySetResult("now"));
        story.Add("after");
        Assert.False(source.TrySetResult("again"));
        Assert.Equal(["begin", "before", "now", "after"], story);

        async FrameTask Wait()
        {
            story.Add("begin");
            await FrameTask.CompletedTask;
            story.Add(await source.Task);
        }
    }

    /// <summary>
    /// All four waits end in frame 2. The delay was begun a frame earlier and so goes first, the
    /// next two follow in the order they were begun, and "late" waits for the LateUpdate step.
    /// </summary>
    [Fact]
    public void Waits_that_end_in_one_frame_continue_oldest_first()
    {
        Tell("delay", FrameTask.Delay(500)).Forget();
        host.Step();
        Tell("until", FrameTask.WaitUntil(() => Time.Frame >= 2)).Forget();
        Tell("next", FrameTask.NextFrame()).Forget();
        Tell("late", FrameTask.Yield(FrameStep.LateUpdate)).Forget();
        host.Step();
        Assert.Equal(["delay", "until", "next", "late"], story);
    }

    /// <summary>
    /// If a new wait could end in the frame that began it, this loop would record one frame number
    /// again and again instead of 1, 2, 3.
    /// </summary>
    [Fact]
    public void A_wait_begun_by_a_continuation_waits_for_the_next_frame()
    {
        Loop().Forget();
        host.Step(frames: 3);
        Assert.Equal(["1", "2", "3"], story);

        async FrameTask Loop()
        {
            while (true)
            {
                await FrameTask.NextFrame();
                story.Add(Time.Frame.ToString());
            }
        }
    }

    [Fact]
    public void A_cancelled_wait_ends_in_the_next_frame_and_a_cancelled_source_at_once()
    {
        using var cancel = new CancellationTokenSource();
        var source = new FrameTaskSource();
        FrameTask[] waits = [FrameTask.Delay(9999, token: cancel.Token), FrameTask.WaitUntil(() => false, cancel.Token), source.Task.WithToken(cancel.Token)];
        cancel.Cancel();
        // Cancelling the token does not end waits already begun; the next step does. A wait begun
        // with a token that is already cancelled is cancelled from the start.
        Assert.DoesNotContain(waits, wait => wait.IsCompleted);
        Assert.True(FrameTask.NextFrame(cancel.Token).IsCanceled);
        host.Step();
        Assert.All(waits, wait => Assert.True(wait.IsCanceled));
        // WithToken gives up the waiting, not the work: the source stays pending and can still be
        // settled by its owner.
        Assert.True(source.IsPending);
        Assert.True(source.TrySetCanceled());
        Assert.True(source.Task.IsCanceled);
    }

    [Fact]
    public void WhenAll_fails_with_the_first_failure_while_the_other_tasks_continue()
    {
        FrameTaskSource slow = new(), broken = new();
        var all = FrameTask.WhenAll(Tell("slow", slow.Task), broken.Task);
        broken.TrySetException(new FormatException("broken"));
        // The combined task has already failed although "slow" is still pending, and "slow" still
        // runs to its end afterwards.
        Assert.Throws<FormatException>(() => all.GetAwaiter().GetResult());
        Assert.Empty(story);
        slow.TrySetResult();
        Assert.Equal(["slow"], story);
        // With no tasks to wait for, WhenAll is complete at once.
        Assert.True(FrameTask.WhenAll().IsCompleted);
    }

    /// <summary>
    /// The second task is complete before the first, yet the results follow the order of the
    /// arguments. One source serves two waiters here.
    /// </summary>
    [Fact]
    public void All_give_their_results_in_order()
    {
        var first = new FrameTaskSource<int>();
        var both = FrameTask.WhenAll(first.Task, FrameTask<string>.FromResult("two"));
        var many = FrameTask.WhenAll(new[] { first.Task, FrameTask<int>.FromResult(2) });
        first.TrySetResult(1);
        Assert.Equal((1, "two"), host.Run(both));
        Assert.Equal([1, 2], host.Run(many));
    }

    [Fact]
    public void Of_several_the_first_to_end_is_named_and_the_order_decides_a_tie()
    {
        FrameTaskSource a = new(), b = new();
        var any = FrameTask.WhenAny(a.Task, b.Task);
        b.TrySetResult();
        Assert.Equal(1, host.Run(any));
        // Now both tasks are complete, so the lower index wins, although b ended first.
        a.TrySetResult();
        Assert.Equal(0, host.Run(FrameTask.WhenAny(a.Task, b.Task)));
    }

    [Fact]
    public void A_forgotten_failure_reaches_the_log_and_a_cancellation_ends_quietly()
    {
        using var log = new EngineLogTail();
        Fail().Forget();
        Task.FromCanceled(new(canceled: true)).Forget();
        host.Step();
        // The single entry is the exception; the cancelled task must have added none.
        Assert.Contains("lost on the way", Assert.Single(log.Texts));

        async FrameTask Fail()
        {
            await FrameTask.NextFrame();
            throw new IOException("lost on the way");
        }
    }

    [Fact]
    public void Work_from_another_thread_comes_back_to_the_frames()
    {
        var main = SynchronizationContext.Current;
        // Pool threads have no synchronization context. Once ToMainThread has moved the flow over,
        // an ordinary await captures the main context and returns to it by itself.
        var task = Task.Run(async () =>
        {
            Assert.Null(SynchronizationContext.Current);
            await FrameTask.ToMainThread();
            Assert.Same(main, SynchronizationContext.Current);
            await Task.Run(() => { });
            Assert.Same(main, SynchronizationContext.Current);
        });
        // Run keeps stepping the host, which lets the continuations reach the main thread, and
        // brings a failed assertion inside the task back to the test.
        host.Run(task.AsFrameTask());
    }

    /// <summary>
    /// The value set before the first await must not leak to the caller when Set returns, nor
    /// during later steps, yet it must still be there when Set itself continues.
    /// </summary>
    [Fact]
    public void Values_of_an_asynchronous_flow_stay_away_from_the_caller()
    {
        var local = new AsyncLocal<string>();
        Set().Forget();
        Assert.Null(local.Value);
        host.Step(frames: 2);
        Assert.Null(local.Value);
        Assert.Equal(["inside"], story);

        async FrameTask Set()
        {
            local.Value = "inside";
            await FrameTask.NextFrame();
            story.Add(local.Value);
        }
    }

    /// <summary>
    /// Two default steps cover half a second of game time and one does not.
    /// </summary>
    [Fact]
    public void A_source_of_cancellation_can_follow_game_time()
    {
        using var cancel = new CancellationTokenSource();
        cancel.CancelAfterFrameTime(TimeSpan.FromSeconds(0.5));
        host.Step();
        Assert.False(cancel.IsCancellationRequested);
        host.Step();
        Assert.True(cancel.IsCancellationRequested);
    }

    [Fact]
    public void A_room_with_frames_of_its_own_runs_the_same_code()
    {
        var room = new Room();
        FrameTask task;
        // Inside this scope Time and FrameTask refer to the room, so the doubled speed does not
        // touch the host.
        using (room.Enter())
        {
            Time.Scale = 2;
            task = Tell("room", FrameTask.Delay(1000));
        }
        // Ten seconds on the host do not move the room's delay. Half a second on the room's own
        // clock does, since at scale 2 it counts as the full 1000 ms.
        host.Step(10);
        Assert.Empty(story);
        room.Hands.Advance(TimeSpan.FromSeconds(0.5));
        room.RunFrame();
        Assert.Equal(["room"], story);
        Assert.Equal(1, Time.Scale);
    }

    /// <summary>
    /// The name is recorded by the continuation, so it shows when the wait was resumed and not when
    /// it was begun.
    /// </summary>
    private async FrameTask Tell(string name, FrameTask wait)
    {
        await wait;
        story.Add(name);
    }

    /// <summary>
    /// Its clock is moved by hand and its frames are run by hand, so there is nothing to wake.
    /// </summary>
    private sealed class Room(HandClock clock) : FrameContext(clock)
    {
        public Room() : this(new()) { }

        public HandClock Hands => clock;

        protected override void Wake() { }
    }
}
