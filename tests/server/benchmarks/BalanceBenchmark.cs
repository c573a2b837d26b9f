using static Trailvex.Server.Tests.SimulatedPlayer;

namespace Trailvex.Server.Tests;

/// <summary>
/// A new player's weeks against the real service: four visits a week, three of them with 20 minutes of running.
/// Run it in Release with <c>-explicit only -class "*BalanceBenchmark" -showLiveOutput</c>.
/// </summary>
public sealed class BalanceBenchmark(ITestOutputHelper output) : IAsyncLifetime
{
    private const int MinutesADay = 20;
    private const int MaxWeeks = 16;

    /// <summary>The weekly income that prices and level tables are made for.</summary>
    private static readonly Income planned = new(Coins: 2700, Experience: 3800, Sparks: 190, Pulses: 12);

    private static readonly (int AfterMonday, bool Runs)[] visits = [(0, true), (2, false), (4, true), (6, true)];

    private readonly List<Bundle> bought = [];
    private TestService service = null!;
    private SimulatedPlayer ada = null!;

    private static IEnumerable<Gear> PlayerGear => All<Gear>().Where(gear => gear.SparksItem != null);

    public async ValueTask InitializeAsync()
    {
        // The service's clock stands still between runs, so the limit on calls would never refill.
        service = await TestService.Start(options => options with { Limits = new() { Calls = new(100_000, TimeSpan.FromSeconds(1)) } });
        ada = await Create(service);
    }

    public ValueTask DisposeAsync() => service.DisposeAsync();

    [Fact(Explicit = true)]
    public async Task A_week_pays_about_what_the_prices_are_made_for()
    {
        const int Weeks = 4;
        var gear = Named<Gear>("GaleCleats");
        var incomes = new List<Income>();
        for (var week = 0; week < Weeks; week++)
        {
            await PlayWeek(week, () => Task.FromResult(gear));
            var bySource = IncomeOf(week);
            incomes.Add(bySource.Values.Aggregate((sum, income) => sum + income));
            output.WriteLine($"Week {week + 1}: level {await ada.Level()}, gear level {await ada.LevelOf(gear)}, {incomes[^1]}");
            foreach (var (source, income) in bySource)
                output.WriteLine($"    {source,-26}{income}");
        }

        await Books.AssertAreRight(service.World, ada.Phone.Id);
        var mapsFinished = service.World.Database.Read(sql => sql.Query(
            "SELECT finished FROM maps WHERE player = $1 ORDER BY entered", row => row.GetBoolean(0), ada.Phone.Id));
        Assert.DoesNotContain(false, mapsFinished.SkipLast(1));
        Assert.All(
            new Func<Income, long>[] { income => income.Coins, income => income.Experience, income => income.Sparks, income => income.Pulses },
            amount => Assert.InRange(incomes.Average(amount) / amount(planned), 0.7, 1.3));
    }

    [Fact(Explicit = true)]
    public async Task Every_item_piece_of_gear_and_quest_can_be_had()
    {
        await ada.Register();
        await ada.WatchBarricadeAd();
        TestPlayer[] friends = [await service.NewPlayer(), await service.NewPlayer()];
        var missing = await Missing();
        for (var week = 0; week < MaxWeeks && missing.Count > 0; week++)
        {
            await PlayWeek(week, LeastUsedGear);
            foreach (var friend in friends)
                await friend.LogIn();
            await ada.Run((await ada.ChooseArea(minutes: 5, await LeastUsedGear()))!, friends);
            await ada.ClaimAll();
            foreach (var bundle in All<Bundle>().Where(bundle => missing.Contains(bundle.Name)))
                if (await ada.Buy(bundle))
                    bought.Add(bundle);

            var before = missing;
            missing = await Missing();
            output.WriteLine($"Week {week + 1}, level {await ada.Level()}: {string.Join(", ", before.Except(missing))}");
        }

        Assert.Equal("", string.Join(", ", missing));
    }

    private async Task PlayWeek(int week, Func<Task<Gear>> chooseGear)
    {
        foreach (var (day, runs) in visits)
        {
            service.Clock.MoveTo(TestDefaults.Start.AddDays(7 * week + day));
            await ada.Phone.LogIn();
            await ada.ClaimAll();
            var gear = await chooseGear();
            await ada.Wear(gear);
            await ada.WalkFor(gear);
            for (var left = MinutesADay; runs && await ada.ChooseArea(left, gear) is { } area; left -= area.Minutes!.Value)
            {
                var end = await ada.Run(area);
                output.WriteLine($"  {area.Title}: {end.PlayTime:mm\\:ss}, {end.TotalDistanceKm:0.0} km, {end.EnemiesDefeated} beaten, {end.PercentSuccess} %");
                await ada.ClaimAll();
                await ada.Upgrade(gear);
            }
            await ada.ClaimAll();
            await ada.Craft();
            await ada.Upgrade(gear);
        }
    }

    private async Task<Gear> LeastUsedGear()
    {
        var owned = new List<(Gear Gear, int Level)>();
        foreach (var gear in PlayerGear)
            owned.Add((gear, await ada.LevelOf(gear)));
        return owned.Where(piece => piece.Level > 0).MinBy(piece => piece.Level).Gear;
    }

    /// <summary>The names of the items, bundles and gear that the player has never received, and of the unfinished quests.</summary>
    private async Task<List<string>> Missing()
    {
        var claimed = (await ada.QuestLines()).SelectMany(line => line.Quests).Where(quest => quest.RewardClaimed).Select(quest => quest.ContentId);
        var received = service.World.Database.Read(sql => sql.Query(
            "SELECT DISTINCT asset FROM rewards WHERE player = $1 AND asset IS NOT NULL", row => row.GetString(0), ada.Phone.Id));
        var had = received.Concat(claimed).Concat(bought.Select(bundle => bundle.Id)).ToHashSet();
        GameData[] all = [.. All<Item>(), .. All<Bundle>(), .. PlayerGear, .. All<Quest>()];
        return [.. all.Where(content => !had.Contains(content.Id)).Select(content => content.Name)];
    }

    private Dictionary<string, Income> IncomeOf(int week)
    {
        var start = TestDefaults.Start.AddDays(7 * week);
        var sparks = PlayerGear.Select(gear => gear.SparksItem!.Id).ToHashSet();
        var (coins, pulse) = (Named<VirtualCurrency>("Coins").Id, Named<Item>("Pulse").Id);
        var entries = service.World.Database.Read(sql => sql.Query(
            "SELECT source, coalesce(asset, ''), quantity FROM rewards WHERE player = $1 AND quantity > 0 AND time >= $2 ORDER BY source",
            row => (Source: row.GetString(0), Asset: row.GetString(1), Quantity: row.GetInt64(2)),
            ada.Phone.Id,
            start));
        return entries.GroupBy(entry => entry.Source).ToDictionary(source => source.Key, source =>
        {
            return new Income(Sum(asset => asset == coins), Sum(asset => asset == ""), Sum(sparks.Contains), Sum(asset => asset == pulse));

            long Sum(Func<string, bool> counts) => source.Where(entry => counts(entry.Asset)).Sum(entry => entry.Quantity);
        });
    }

    private sealed record Income(long Coins, long Experience, long Sparks, long Pulses)
    {
        public static Income operator +(Income a, Income b) => new(a.Coins + b.Coins, a.Experience + b.Experience, a.Sparks + b.Sparks, a.Pulses + b.Pulses);

        public override string ToString() => $"{Coins,5} coins {Experience,5} experience {Sparks,4} sparks {Pulses,3} pulses";
    }
}
