/*
 * Measures what the frame loop costs in time and memory, without drawing. One test steps the host
 * with 0, 1,000 and 10,000 small components and prints the time and allocated bytes per frame. The
 * other plays two simulated days, in which visitors with routines, callbacks and views come and
 * go, and fails if the second day leaves noticeably more memory in use than the first.
 */
using System.Diagnostics;

namespace Trailvex.Engine.Tests;

/// <summary>Run with <c>-explicit only -class "*Benchmarks"</c>.</summary>
public sealed class LoopBenchmarks(ITestOutputHelper output) : IDisposable
{
    /// <summary>
    /// Ten frames a second for 24 hours, 864,000 in all, which fits the 0.1 s step in RunFrames.
    /// </summary>
    private const int FramesOfADay = 24 * 60 * 60 * 10;

    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Fact(Explicit = true)]
    public void Cost_of_a_frame()
    {
        output.WriteLine("components  microseconds  bytes");
        var made = 0;
        foreach (var count in new[] { 0, 1_000, 10_000 })
        {
            // Components stay from one round to the next, so the last round adds only the missing
            // 9,000.
            for (; made < count; made++)
                new SceneObject("ticker").AddComponent<Ticker>();
            // Lets the new components start and settle before the clock and the allocation counter
            // are read.
            host.Step(frames: 2000);
            const int frames = 5000;
            var bytes = GC.GetAllocatedBytesForCurrentThread();
            var start = Stopwatch.GetTimestamp();
            host.Step(frames: frames);
            var time = Stopwatch.GetElapsedTime(start);
            // Counts allocations of this thread only, and the whole-number division shows less
            // than one byte a frame as 0.
            output.WriteLine($"{count,10}  {time.TotalMicroseconds / frames,12:0.0}  {(GC.GetAllocatedBytesForCurrentThread() - bytes) / frames,5}");
        }
    }

    /// <summary>Checks for leaks while objects, views, tweens and tasks are created and destroyed.</summary>
    [Fact(Explicit = true)]
    public void Memory_after_a_day_of_frames()
    {
        RunFrames(FramesOfADay); // fills the caches
        var before = GC.GetTotalMemory(forceFullCollection: true);
        var start = Stopwatch.GetTimestamp();
        RunFrames(FramesOfADay);
        var after = GC.GetTotalMemory(forceFullCollection: true);
        output.WriteLine($"{FramesOfADay} frames in {Stopwatch.GetElapsedTime(start).TotalSeconds:0.0} s: {before / 1024} KB before, {after / 1024} KB after");
        // A day brings 86,400 visitors, so 256 KB allows about three bytes for each; even one
        // small object left behind per visitor would fail.
        Assert.True(after - before < 256 * 1024, $"{(after - before) / 1024} KB have stayed.");
    }

    private void RunFrames(int count)
    {
        for (var i = 0; i < count; i++)
        {
            if (i % 10 == 0)
            {
                var parent = new SceneObject("visitor");
                var ticker = new SceneObject("child", parent.Transform).AddComponent<Ticker>();
                // Waits an hour, far longer than the visitor is meant to live, so it depends on
                // the token to end the routine when the visitor is destroyed.
                ticker.StartRoutine(token => FrameTask.Delay(TimeSpan.FromHours(1), token: token));
                ticker.DestroyToken.Register(() => { });
                Leave(parent).Forget();
            }
            if (i % 100 == 0)
                host.Show<Visit>().Number.Text = $"Visit {i}";
            host.Step(0.1f);
        }

        static async FrameTask Leave(SceneObject visitor)
        {
            await FrameTask.Delay(2000);
            SceneObject.Destroy(visitor);
        }
    }

    private sealed class Visit : Component, ILayout<Visit>
    {
        public Label Number { get; private set; } = null!;

        public static Element Layout(Visit v)
        {
            var button = Ui.Button(() => { }, Ui.Text("", new(24, Color.White)).As(out var number)).Back(new(new(0.2f, 0.4f, 0.6f), 24, Shadow: 12));
            // Kept during layout because RunFrames sets the text as soon as Show returns.
            v.Number = number;
            return Ui.Column(button).Padding(24, 24).Gap(12);
        }

        protected override void Start()
        {
            Number.TweenAlpha(0, 1);
            Number.FadeColor(Color.Black, 2);
        }
    }

    private sealed class Ticker : Component
    {
        /// <summary>
        /// Gives Update next to nothing to do, so the measured time is mostly that of the loop
        /// itself.
        /// </summary>
        private int count;
        protected override void Update() => count++;
    }
}
