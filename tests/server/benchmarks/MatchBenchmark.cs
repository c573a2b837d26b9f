using System.Diagnostics;

namespace Trailvex.Server.Tests;

/// <summary>
/// Three hundred players in a hundred matches, with everything that goes wrong on the way. Run it in Release with
/// <c>-explicit only -class "*MatchBenchmark" -showLiveOutput</c>.
/// </summary>
public sealed class MatchBenchmark(ITestOutputHelper output)
{
    private const int Players = 300;
    private const int Attackers = 50;

    private static readonly TimeSpan startUp = TimeSpan.FromSeconds(20);
    private static readonly TimeSpan longestReturn = TimeSpan.FromSeconds(5);

    /// <summary>The kilometres run in seven seconds at 10 km/h. A run is saved every five seconds.</summary>
    private const double MaxLostKilometers = 7 / 360d;

    private readonly List<double> delays = [];

    [Fact(Explicit = true)]
    public async Task Full_matches()
    {
        var folder = Directory.CreateTempSubdirectory("trailvex-load-").FullName;
        SharedGameDataControllerProvider.Instance = await ServiceContent.Load(Repository.Content);
        using var service = await ServiceProcess.Start(folder);
        using var end = new CancellationTokenSource();
        var players = await Task.WhenAll(Enumerable.Range(0, Players + Attackers).Select(_ => TestPlayer.LogIn(service.Address, TestPlayer.NewDevice())));
        var area = await ChooseArea(players[0]);
        var runners = players.Take(Players).Select(player => new LoadRunner(service.Address, player, area, Note)).ToList();
        var attackers = players.Skip(Players).Select((player, index) => new HostileClient(service.Address, player, index)).ToList();
        var running = runners.ConvertAll(runner => runner.Run(end.Token));
        await Task.Delay(startUp);

        output.WriteLine("                            statuses   99 % late   latest   CPU cores   memory");
        await Measure("all run", () => Task.Delay(LoadTime.Value * 0.6));
        var slowestReturn = TimeSpan.Zero;
        await Measure("all thrown off and back", async () => slowestReturn = await Disconnect(runners));
        await Measure("one stops reading", () => StopReading(runners));
        await Measure("50 send broken frames", async () =>
        {
            running.AddRange(attackers.Select(attacker => attacker.Run(area, end.Token)));
            await Task.Delay(LoadTime.Value * 0.4);
        });
        await end.CancelAsync();
        service.Kill();
        await Task.WhenAll(running);
        var mostLost = await FindLoss(runners, folder);
        Directory.Delete(folder, recursive: true);

        output.WriteLine(
            $"Everyone was back within {slowestReturn.TotalSeconds:0.0} s. {attackers.Sum(attacker => attacker.FramesSent)} broken frames were sent.");
        output.WriteLine($"The service was killed: at most {mostLost * 1000:0} m of a run were lost.");
        Assert.InRange(slowestReturn, TimeSpan.Zero, longestReturn);
        Assert.InRange(mostLost, 0, MaxLostKilometers);

        async Task Measure(string what, Func<Task> phase)
        {
            lock (delays)
                delays.Clear();
            var (cpu, begun) = (service.ProcessorTime, Stopwatch.GetTimestamp());
            await phase();
            var cores = (service.ProcessorTime - cpu) / Stopwatch.GetElapsedTime(begun);
            double[] sorted;
            lock (delays)
                sorted = [.. delays.Order()];
            output.WriteLine(
                $"{what,-26} {sorted.Length,9} {sorted[(int)(sorted.Length * 0.99)],8:0} ms {sorted[^1],5:0} ms {cores,11:0.0} "
                + $"{service.Memory / 1_000_000,5} MB");
        }
    }

    /// <summary>The longest run on offer for a beginner.</summary>
    internal static async Task<string> ChooseArea(TestPlayer player)
    {
        var schedule = await player.Call<MissionAreaSchedule>("ListCurrentMissionAreas");
        return schedule.CurrentMissionAreas!.Select(entry => entry.MissionArea!).Where(area => area.RequiredPlayerLevel <= 1)
            .MaxBy(area => area.Minutes)!.Id;
    }

    private static async Task<TimeSpan> Disconnect(List<LoadRunner> runners)
    {
        var before = runners.ConvertAll(runner => runner.Distance);
        var cut = Stopwatch.GetTimestamp();
        runners.ForEach(runner => runner.Cut());
        while (runners.Exists(runner => runner.GreetedAt < cut) && Stopwatch.GetElapsedTime(cut) < 4 * longestReturn)
            await Task.Delay(10);
        var slowest = Stopwatch.GetElapsedTime(cut, runners.Max(runner => runner.GreetedAt));
        await Task.Delay(longestReturn);
        Assert.All(runners.Zip(before), pair => Assert.True(pair.First.Distance >= pair.Second || pair.First.MatchesEnded > 0));
        return runners.Exists(runner => runner.GreetedAt < cut) ? TimeSpan.MaxValue : slowest;
    }

    /// <summary>Restarts the service and returns the largest distance, in kilometres, that was acknowledged to a runner but not saved.</summary>
    private static async Task<double> FindLoss(List<LoadRunner> runners, string folder)
    {
        using var service = await ServiceProcess.Start(folder);
        var known = await Task.WhenAll(runners.Select(runner => runner.FetchDistance(service.Address)));
        return runners.Zip(known, (runner, distance) => runner.Distance - distance).Max();
    }

    /// <summary>Makes one runner stop reading, until another player sees that runner leave.</summary>
    private static async Task StopReading(List<LoadRunner> runners)
    {
        var slow = runners[0];
        slow.HasStoppedReading = true;
        var limit = Stopwatch.GetTimestamp();
        while (!runners.Exists(runner => runner.LastToLeave == slow.Id) && Stopwatch.GetElapsedTime(limit) < TimeSpan.FromMinutes(2))
            await Task.Delay(100);
        slow.Cut();
        slow.HasStoppedReading = false;
        Assert.True(runners.Exists(runner => runner.LastToLeave == slow.Id), "Whoever doesn't read must lose the connection.");
    }

    private void Note(double delay)
    {
        lock (delays)
            delays.Add(delay);
    }
}
