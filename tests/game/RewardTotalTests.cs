/*
 * Leads the game to reward pages in several ways and compares each total on screen with a profile
 * fetched from the service at that moment. The theory gets the keys of "sources", and the action
 * behind a key brings up the pages. TurnPages then calls Check on page after page, while CheckRows
 * does the same for the rows of a run's summary. Both record what they compared in "seen", and a
 * case that compared nothing fails. The constructor sets the date before the game is entered, so
 * every source starts from the same state.
 */
using Trailvex.Client.Events;
using Trailvex.Client.Map;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.UI;

namespace Trailvex.Game.Tests;

/// <summary>Every reward page and every row of the run summary shows the total that the service has at that moment.</summary>
public sealed class RewardTotalTests : IDisposable
{
    /// <summary>Each leads to reward pages, which the test then turns.</summary>
    private static readonly Dictionary<string, Action<RewardTotalTests>> sources = new()
    {
        ["quest task"] = test => test.ClaimQuests(),
        ["quest that completes a level"] = test =>
        {
            // The experience comes before the claim, so that the claim's own reward carries the
            // player over the end of a level.
            test.Learn(150);
            test.ClaimQuests();
        },
        ["daily task that completes three levels"] = test =>
        {
            test.Learn(1500);
            test.ClaimDailyTasks();
        },
        ["login calendar"] = test => test.ClaimLoginRewards(),
        ["live event"] = test => test.ClaimEventTiers(),
        ["map"] = test => test.TravelTheMap(),
        ["run"] = test => test.Run(isInterrupted: false),
        ["run, seen at the next start"] = test => test.Run(isInterrupted: true),
        ["claim whose answer is late"] = test => test.ClaimLate(),
    };

    /// <summary>
    /// Not created at home, because the clock has to be set before the game is entered.
    /// </summary>
    private readonly PlayedGame game = new();
    /// <summary>
    /// Names of the panels and rows whose totals were compared. Pages without a known total are
    /// left out.
    /// </summary>
    private readonly HashSet<string> seen = [];

    public RewardTotalTests()
    {
        game.SkipTo(new(2026, 5, 8, 12, 0, 0, TimeSpan.Zero)); // Moth Tide is running
        game.Enter();
        game.SkipFirstRun();
        // Items owned from the start tell a total from a reward: with 3 fragments and 2 more
        // earned, a page that showed only the reward would say 2 instead of 5.
        game.Give("items/LarkKiteFragment", 3);
        game.Give("items/GaleSpark", 2);
    }

    /// <summary>
    /// Taken from the dictionary's keys, so a new entry there becomes a test case by itself.
    /// </summary>
    public static TheoryData<string> Sources => [.. sources.Keys];

    private static PlayerController Player => PlayerController.Instance;

    public void Dispose() => game.Dispose();

    [Theory]
    [MemberData(nameof(Sources))]
    public void Rewards_end_at_the_services_total(string source)
    {
        sources[source](this);
        // Without this, a source that opened no page, or only pages Check does not know, would
        // pass.
        Assert.NotEmpty(seen);
    }

    private void Learn(int experience) => game.Served.ChangePlayer(player => player.RewardPlayerExp(experience, ""));

    private void ClaimQuests()
    {
        game.CompleteQuestTasks();
        game.Press("QuestsTab", until: "Under way");
        game.Press("First Light (1/2)", until: "Reward");
        // The quest's own reward comes last, after its two tasks. The pages of one claim must be
        // gone before the next button can be pressed.
        foreach (var claim in (string[])["Finish a mission", "Run 2 km", "Claim reward"])
        {
            game.Press(claim);
            TurnPages();
        }
    }

    private void ClaimDailyTasks()
    {
        game.CompleteDailyTasks();
        // Fetched after the tasks are completed; its names serve as the buttons to press.
        var daily = game.Host.Run(EventsController.Instance.GetDailyTaskGameEventAsync())!;
        game.Press("QuestsTab", until: "Today");
        game.Press(daily.Name!, until: "Reward");
        foreach (var claim in daily.Tasks.Select(task => task.Name!).Append("Claim reward"))
        {
            game.Press(claim);
            TurnPages();
        }
    }

    private void ClaimLoginRewards()
    {
        for (var day = 0; day < 5; day++)
        {
            // 36 hours after today's midnight is noon tomorrow: from 12:00 on the 8th to 12:00 on
            // the 9th. Each new day is followed by a new start, so that it counts as a login.
            game.SkipTo(new DateTimeOffset(Time.UtcNow.Date, TimeSpan.Zero).AddHours(36));
            game.StartAgain(until: "New tasks in");
        }
        game.Press("RewardsTab", until: "Day 28");
        foreach (var day in (string[])["Day 2", "Day 4", "Day 1"])
        {
            game.Press(day);
            TurnPages();
        }
    }

    private void ClaimEventTiers()
    {
        // The defeats are entered at the service instead of being fought in a run, so the game
        // knows nothing of them until the events are fetched again past the cache.
        game.Host.Run(game.Served.Service.World.Players.Use(Player.Id!, async call =>
        {
            for (var raider = 0; raider < 124; raider++)
                await call.Player.OnEnemyDefeated();
        }).AsFrameTask());
        game.Host.Run(EventsController.Instance.GetGameEvents(ignoreCache: true));
        game.Press("EventBanner", until: "Go on");
        game.Press("Go on", until: "Claim all");
        game.Press("Claim all");
        TurnPages();
    }

    private void TravelTheMap()
    {
        game.Give("items/Pulse", 5);
        for (var stop = 0; stop < 3; stop++)
        {
            game.Host.Run(game.Served.Service.World.Players.Use(Player.Id!, call => call.Player.AddRunDistance(DistanceValue.FromMiles(2))).AsFrameTask());
            // The distance was added at the service, so the cached map has to be replaced. Opening
            // the quests and going back then shows home anew with the new map.
            PathroverMapController.Instance.CachedMapDetail = game.Host.Run(PathroverMapController.Instance.GetCurrentMap());
            game.Press("QuestsTab", until: "Under way");
            game.Press("Back");
            // The callback runs while a page is still up, which is the only time its total can be
            // compared.
            game.PlayOn(before: _ =>
            {
                game.Play(1); // waits until the page has counted up
                Check();
            });
        }
    }

    private void Run(bool isInterrupted)
    {
        game.Host.Phone.Speed = 10;
        game.OpenLobby();
        game.Press("START");
        game.PlayUntil(() => ActiveRunController.Instance.IsRunning, 60);
        var fragment = game.Served.Service.World.Content.Get<BaseItem>(Assets.Get<BaseItem>("items/LarkKiteFragment").Id)!;
        // Booked under the match's ID, so that the summary has a fragment row to check. That needs
        // the run to have begun, because only then does LastMatchID name this match.
        game.Served.ChangePlayer(player => player.RewardItem(fragment, 2, PlayerCustomDataController.Instance.LastMatchID));
        game.WaitFor("You did it", 900);
        if (isInterrupted)
        {
            game.Skip(TimeSpan.FromHours(1)); // too late to join the match again
            game.StartAgain(until: "REWARDS FOUND");
        }
        else
        {
            game.Press("Continue", until: "REWARDS FOUND");
        }
        game.Play(8); // waits out the daily task toasts
        // Before "Next", which leaves the rows behind for the reward pages.
        CheckRows();
        game.Press("Next");
        TurnPages();
    }

    /// <summary>Home fetches the player's totals before the claim's response arrives.</summary>
    private void ClaimLate()
    {
        game.CompleteDailyTasks();
        var daily = game.Host.Run(EventsController.Instance.GetDailyTaskGameEventAsync())!;
        foreach (var task in daily.Tasks)
        {
            // The claim is already booked when the totals are refreshed, and its pages open only
            // afterwards. A page that added the reward to the known total would count it twice:
            // 100 coins and a reward of 20 would show 140 instead of 120.
            var response = game.Host.Run(EventsController.Instance.ClaimGameEventRewards(daily.ContextId, task.TaskRewards[0].RewardEntryId, task.ContextId))!;
            game.Host.Run(Player.RefreshLocalPlayerInventory());
            RewardsController.Instance.DisplayRewards(response).Forget();
            TurnPages();
        }
    }

    private void TurnPages()
    {
        game.Play(3);
        // Each page gets three seconds to count up before it is compared and answered. The limit
        // of 60 ends the loop if a page never closes, and the assertion after it then fails.
        for (var page = 0; page < 60 && !RewardsController.Instance.RunningDisplay.IsCompleted; page++)
        {
            Check();
            game.Answer(PlayedGame.Panel);
            game.Play(3);
        }
        Assert.True(RewardsController.Instance.RunningDisplay.IsCompleted);
    }

    private void Check()
    {
        // Only the top panel counts, and only once its view exists. Any other panel gives two
        // empty texts, which are equal and are not recorded. Progress texts are cut at the slash,
        // so "250/300" is compared as "250".
        var (shown, actual) = Assets.Get<PanelStackSystem>(StackName.Main.StackId).Last() switch
        {
            CurrencyRewardPVC { View: { } view } page => (view.TotalCurrency.Text, $"{Amount(page.Currency)}"),
            GearFragmentRewardPVC { View: { } view } page => (view.TotalFragments.Text, $"{Count(page.itemFragment)}"),
            GearExpRewardPVC { View: { } view } page => (view.Progress.GearExpProgress.Text.Split('/')[0], $"{Count(page.Gear.SparksItem!)}"),
            PlayerExpRewardPVC { View: { } view } => (view.TotalCurrency.Text.Split('/')[0], $"{Profile().PlayerExp}"),
            _ => ("", ""),
        };
        Assert.True(shown == actual, $"The service has {actual}, but the page says:\n{game.Host.Texts()}");
        if (shown != "")
            seen.Add(PlayedGame.Panel);
    }

    private void CheckRows()
    {
        // Only rows with a visible bar carry a total. Two such rows with the same name would throw
        // here.
        var rows = SceneObject.FindAll<RunRewardListItem>().Where(row => row.expBar.SceneObject.ActiveSelf).ToDictionary(row => row.rewardName.Text);
        Assert.Equal(Profile().PlayerExp, rows["Experience"].expBar.Value);
        // The item is found by the name in its row, and its quantity is summed over all instances:
        // a total of 5 must read "5/10".
        foreach (var (name, row) in rows.Where(row => row.Key.EndsWith("Fragment")))
            Assert.Equal($"{Totals().InventoryItems!.Where(instance => instance.Item!.DisplayName == name).GetTotalQuantity()}/10", row.gearLevel.Text);
        seen.UnionWith(rows.Keys);
    }

    /// <summary>
    /// Throws unless the wallet has exactly one entry for the currency, so a missing one fails the
    /// test instead of counting as zero.
    /// </summary>
    private int Amount(VirtualCurrency currency) => Totals().Wallet!.Single(entry => entry.Currency == currency).Quantity;
    private int Count(BaseItem item) => Totals().InventoryItems!.Where(instance => instance.Item == item).GetTotalQuantity();
    private PlayerAssetsDetail Totals() => Profile().Assets!;

    /// <summary>The service's record, without a change to the game's cached one.</summary>
    private LookupPlayerProfileResponse Profile() => game.Host.Run(Player.LookupPlayerProfile(includeAssets: true))!;
}
