/*
 * Plays 80 minutes of a simulated mission and measures the last 60 tick by tick. It reports times,
 * allocations and memory growth, and fails if the median tick takes 100 µs or more or if memory
 * grows by 200,000 bytes or more.
 */
using System.Diagnostics;

namespace OskelShared.Tests;

/// <summary>Run with <c>-explicit only -class *BattleBenchmark -showLiveOutput</c>.</summary>
public sealed class BattleBenchmark(ITestOutputHelper output)
{
    /// <summary>Three runners with three skills each against the raiders of a long mission, twice a second.</summary>
    [Fact(Explicit = true)]
    public void An_hour_of_ticks()
    {
        using var content = new TestContent();
        // The fixed seed gives the simulation the same random numbers each time.
        using var scope = SharedScope.Enter(new SharedServices(content, new Random(1)));
        var run = new SimulatedRun("AcrossTheFlats", minutes: 100);
        // Also comes before the memory baseline, so what is set up once doesn't count as growth.
        // The measured hour continues this same run.
        PlayMinutes(20);  // warm-up for the JIT
        var memory = GC.GetTotalMemory(forceFullCollection: true);
        var allocated = GC.GetAllocatedBytesForCurrentThread();

        var ticks = PlayMinutes(60);

        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        // The list of 7200 times is still alive here and adds about 58 KB to the growth.
        var growth = GC.GetTotalMemory(forceFullCollection: true) - memory;
        ticks.Sort();
        var median = ticks[ticks.Count / 2];
        output.WriteLine(
            $"{ticks.Count} ticks: median {median.TotalMicroseconds:F1} µs, 99 % {ticks[ticks.Count * 99 / 100].TotalMicroseconds:F1} µs, "
            + $"longest {ticks[^1].TotalMicroseconds:F0} µs, {allocated / ticks.Count} bytes a tick, memory grew by {growth / 1024} KB");
        Assert.True(median < TimeSpan.FromMicroseconds(100));
        Assert.True(growth < 200_000);

        List<TimeSpan> PlayMinutes(int minutes)
        {
            var times = new List<TimeSpan>(minutes * 120);
            for (var tick = 0; tick < minutes * 120; tick++)
            {
                var start = Stopwatch.GetTimestamp();
                // Of the 120 ticks in a minute the first 40 are fast, so 20 seconds.
                run.Step(tick % 120 < 40 ? RunPace.Fast : RunPace.Normal);
                times.Add(Stopwatch.GetElapsedTime(start));
                // Emptied after the time is taken; otherwise these records would pile up and pass
                // for memory growth.
                run.Statuses.Clear();
                run.PlayersSkillPhases.Clear();
                run.Player.Messages.Clear();
                run.Player.Notifications.Clear();
            }
            return times;
        }
    }
}
