/*
 * Times the run controller's Update over ten simulated minutes of a mission and prints the median
 * and the 99th percentile of time and allocated bytes. The host steps the rest of the game between
 * the measured calls.
 */
using System.Diagnostics;
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;

namespace Trailvex.Client.Tests;

/// <summary>Run with <c>-explicit only -class *RunBenchmark -showLiveOutput</c>.</summary>
public sealed class RunBenchmark(ITestOutputHelper output)
{
    /// <summary>Measures the run with its graphs and motion tracking, without the battle or drawing.</summary>
    [Fact(Explicit = true)]
    public void Ten_minutes_of_frames()
    {
        using var game = new RunGame { Paces = new() { BaselinePaceKmh = 9, FastPaceKmh = 10.5f, SlowPaceKmh = 7 } };
        game.Host.Phone.Speed = 9;
        MatchmakingController.Instance.SimulateLobby(Assets.Get<ContentDefinition>("missions/TheWeirRoad"), null);
        game.PlayUntil(() => game.Run.IsRunning);
        // Otherwise Host.Step would update the run as well, outside the measurement. This must
        // follow PlayUntil, which needs those updates to get the run started.
        GameMaster.Instance.UpdatableControllers.Remove(game.Run);
        var (times, bytes) = (new List<double>(), new List<long>());

        // 36,000 frames of 1/60 s are 600 s; a run that ends sooner gives fewer samples.
        for (var frame = 0; frame < 36_000 && game.Run.IsRunning; frame++)
        {
            game.Host.Step(1 / 60f);
            var (start, allocated) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
            game.Run.Update();
            // The argument is worked out before Add runs, so growth of the list isn't counted in
            // this frame's bytes.
            bytes.Add(GC.GetAllocatedBytesForCurrentThread() - allocated);
            times.Add(Stopwatch.GetElapsedTime(start).TotalMicroseconds);
        }

        // Times and bytes are sorted apart, so the two medians may come from different frames.
        times.Sort();
        bytes.Sort();
        var (middle, late) = (times.Count / 2, times.Count * 99 / 100);
        output.WriteLine($"{times.Count} frames: median {times[middle]:F1} µs and {bytes[middle]} bytes, 99 % {times[late]:F1} µs and {bytes[late]} bytes");
        // The limits apply to the medians; the 99 % values are just printed.
        Assert.True(times[middle] < 1000);
        Assert.True(bytes[middle] < 4096);
    }
}
