/*
 * Measures the service at three levels: the time until a fresh process is ready, the latency of
 * writing calls made one by one, and latency, CPU and memory under a steady mixed load. The tests
 * are explicit, so they run only when asked for. They assert nothing about speed; the figures go
 * to the test output. Both call benchmarks run against TestService with the system clock and the
 * limits lifted, collect elapsed milliseconds and hand them to Print.
 */
using System.Collections.Concurrent;
using System.Diagnostics;

namespace Trailvex.Server.Tests;

/// <summary>Run the table in Release with <c>-explicit only -class "*ServiceBenchmark" -showLiveOutput</c>.</summary>
public sealed class ServiceBenchmark(ITestOutputHelper output)
{
    [Fact(Explicit = true)]
    public async Task Start()
    {
        // The three starts share this folder, so the second and third meet whatever the earlier
        // ones left in it.
        var folder = Directory.CreateTempSubdirectory("trailvex-bench-").FullName;
        for (var i = 0; i < 3; i++)
        {
            var start = Stopwatch.GetTimestamp();
            using var process = await ServiceProcess.Start(folder);
            output.WriteLine($"program started to ready: {Stopwatch.GetElapsedTime(start).TotalMilliseconds:0} ms");
            // Killed before the next round, which starts a new process on the same folder.
            process.Kill();
        }
        Directory.Delete(folder, recursive: true);
    }

    [Fact(Explicit = true)]
    public async Task One_writing_call_after_the_other()
    {
        // The real clock lets the service's time pass along with the stopwatch, and without limits
        // 3000 quick calls from one player aren't refused for their number.
        await using var service = await TestService.Start(options => options with { Time = TimeProvider.System, Limits = NoLimits });
        var ada = await service.NewPlayer();
        var times = new List<double>();
        for (var i = 0; i < 3000; i++)
        {
            var start = Stopwatch.GetTimestamp();
            // The changing number and the new GUID make each call differ from the one before.
            await ada.Call<PlayerProfileSettingsDetail>(
                "UpdatePlayerSettings",
                new UpdatePlayerProfileSettingsRequest { NumRunsSincePaceCalibration = i },
                Guid.NewGuid().ToString());
            // The first 500 calls are warm-up, which leaves 2500 samples.
            if (i >= 500)
                times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        Print("writing call", times);
    }

    /// <summary>300 players, 500 calls a second for ten seconds: the mix of a start, some browsing and a purchase.</summary>
    [Fact(Explicit = true)]
    public async Task Mixed_calls()
    {
        await using var service = await TestService.Start(options => options with { Time = TimeProvider.System, Limits = NoLimits });
        var players = await Task.WhenAll(Enumerable.Range(0, 300).Select(_ => service.NewPlayer()));
        (string Name, Func<TestPlayer, Task> Run)[] calls =
        [
            ("events", player => player.Call<GetGameEventsResponse>("GetGameEvents", new GetGameEventsRequest())),
            ("quest lines", player => player.Call<GetQuestLinesResponse>("GetQuestLines")),
            ("profile", player => player.Call<LookupPlayerProfileResponse>(
                "LookupPlayerProfile",
                new LookupPlayerProfileRequest { IncludeAssets = true, IncludeBasicStatistics = true })),
            ("map", player => player.Call<GetCurrentSingleplayerMapResponse>("TravelToMap", new TravelToMapRequest())),
            ("mission areas", player => player.Call<MissionAreaSchedule>("ListCurrentMissionAreas")),
            (
                "write user data",
                player => player.Operate<UpdateUserDataResult>("UpdateUserData", new UpdateUserDataRequest { Data = new() { ["seen"] = "1" } })),
            ("write settings", player => player.Call<PlayerProfileSettingsDetail>(
                "UpdatePlayerSettings",
                new UpdatePlayerProfileSettingsRequest { BaselinePaceKmh = 9 },
                Guid.NewGuid().ToString())),
            ("user data", player => player.Operate<GetUserDataResult>("GetUserData", new GetUserDataRequest())),
        ];
        // Each of the 300 players makes all eight calls once before the clock starts, so these
        // 2400 first calls count neither as latency nor as CPU time.
        foreach (var (_, run) in calls)
            await Task.WhenAll(players.Select(run));
        // Measure can finish on several threads at once, which a List wouldn't survive.
        var times = new ConcurrentBag<(string Name, double Time)>();
        var process = Process.GetCurrentProcess();
        var cpu = process.TotalProcessorTime;
        var begun = Stopwatch.GetTimestamp();
        var running = new List<Task>();
        for (var i = 0; i < 5000; i++)
        {
            // Call i is due i / 500 seconds after the start, so call 1000 waits for second 2. Slow
            // answers don't hold back later calls, and after a delay that took too long the loop
            // catches up without waiting.
            while (Stopwatch.GetElapsedTime(begun).TotalSeconds * 500 < i)
                await Task.Delay(1);
            // 7 and 300 share no factor, so 300 calls in a row go to 300 different players: 0, 7,
            // 14 and so on.
            running.Add(Measure(calls[i % calls.Length], players[i * 7 % players.Length]));
        }
        await Task.WhenAll(running);
        // Process keeps the figures it has read; without this the later reads could return old
        // ones.
        process.Refresh();
        foreach (var kind in times.GroupBy(time => time.Name))
            Print(kind.Key, kind.Select(time => time.Time));
        Print("500 mixed calls a second", times.Select(time => time.Time));
        output.WriteLine(
            $"CPU, clients included: {(process.TotalProcessorTime - cpu) / Stopwatch.GetElapsedTime(begun):0.0} cores; "
            + $"memory {process.WorkingSet64 / 1_000_000} MB");

        async Task Measure((string Name, Func<TestPlayer, Task> Run) call, TestPlayer player)
        {
            var start = Stopwatch.GetTimestamp();
            await call.Run(player);
            times.Add((call.Name, Stopwatch.GetElapsedTime(start).TotalMilliseconds));
        }
    }

    private static ServiceLimits NoLimits => new()
    {
        Calls = new(int.MaxValue, TimeSpan.FromSeconds(1)),
        UserDataWrites = new(int.MaxValue, TimeSpan.FromSeconds(1)),
    };

    private void Print(string what, IEnumerable<double> times)
    {
        // Percentiles are picked by index, without interpolation: of 2500 times the median is
        // number 1250 and the 99 % mark number 2475, counted from 0. At least one time is needed.
        var sorted = times.Order().ToArray();
        output.WriteLine(
            $"{what}: median {sorted[sorted.Length / 2]:0.00} ms, 99 % {sorted[(int)(sorted.Length * 0.99)]:0.00} ms, slowest {sorted[^1]:0.00} ms");
    }
}
