namespace Trailvex.Server.Tests;

/// <summary>
/// Fifty hostile connections beside twenty honest matches. Run it in Release with <c>-explicit only -class "*HostileBenchmark" -showLiveOutput</c>.
/// </summary>
public sealed class HostileBenchmark(ITestOutputHelper output)
{
    private const int Players = 60;
    private const int Attackers = 50;
    private const double LatestTickMilliseconds = 250;

    /// <summary>Allows for the freed memory that the garbage collector retains.</summary>
    private const double MaxMemoryGrowth = 1.5;

    private static readonly TimeSpan quiet = TimeSpan.FromMinutes(1.5);

    private readonly List<double> delays = [];

    [Fact(Explicit = true)]
    public async Task Hostile_frames_beside_honest_matches()
    {
        var folder = Directory.CreateTempSubdirectory("trailvex-hostile-").FullName;
        SharedGameDataControllerProvider.Instance = await ServiceContent.Load(Repository.Content);
        using var service = await ServiceProcess.Start(folder);
        using CancellationTokenSource end = new(), peace = new();
        var players = await Task.WhenAll(Enumerable.Range(0, Players + Attackers).Select(_ => TestPlayer.LogIn(service.Address, TestPlayer.NewDevice())));
        var area = await MatchBenchmark.ChooseArea(players[0]);
        var attackers = players.Skip(Players).Select((player, index) => new HostileClient(service.Address, player, index)).ToList();
        var running = players.Take(Players).Select(player => new LoadRunner(service.Address, player, area, Note).Run(end.Token)).ToList();

        output.WriteLine("           statuses   99 % late   latest   memory");
        var before = await Measure("before", quiet);
        var attacks = attackers.ConvertAll(attacker => attacker.Run(area, peace.Token));
        var during = new List<(double Latest, long Memory)>();
        for (var part = 1; part <= 5; part++)
            during.Add(await Measure($"attack {part}/5", LoadTime.Value / 5));
        await peace.CancelAsync();
        await Task.WhenAll(attacks);
        var after = await Measure("after", quiet);
        output.WriteLine($"{attackers.Sum(attacker => attacker.FramesSent)} hostile frames were sent.");

        await players[0].Call<GetQuestLinesResponse>("GetQuestLines");
        await end.CancelAsync();
        service.Kill();
        await Task.WhenAll(running);
        Directory.Delete(folder, recursive: true);
        Assert.InRange(during.Max(part => part.Latest), 0, LatestTickMilliseconds);
        Assert.InRange(after.Memory, 0, before.Memory * MaxMemoryGrowth);

        async Task<(double Latest, long Memory)> Measure(string what, TimeSpan time)
        {
            await Task.Delay(time);
            double[] sorted;
            lock (delays)
            {
                sorted = [.. delays.Order()];
                delays.Clear();
            }
            var mostly = sorted[(int)(sorted.Length * 0.99)];
            output.WriteLine($"{what,-10} {sorted.Length,8} {mostly,8:0} ms {sorted[^1],5:0} ms {service.Memory / 1_000_000,5} MB");
            return (sorted[^1], service.Memory);
        }
    }

    private void Note(double delay)
    {
        lock (delays)
            delays.Add(delay);
    }
}
