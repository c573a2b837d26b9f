/*
 * Plays the game across moments when something has to renew itself, such as an event's end,
 * midnight or a lost network, and checks that the text "Start again" stays away. A test moves the
 * clock, or cuts the phone's network or the service, through its own PlayedGame, plays on,
 * restores what it cut, and then reads the screen or the controllers. The order of skipping,
 * cutting, playing and restoring decides what is tested, because the moment in question has to
 * fall inside the gap. Tests that count steps call AllowSteps before anything else.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Player;
using Trailvex.Client.Run;

namespace Trailvex.Game.Tests;

/// <summary>What nobody has asked for is renewed without a panel: events at their end, a new day, the steps' goal.</summary>
public sealed class QuietRenewalTests : IDisposable
{
    private readonly PlayedGame game = PlayedGame.AtHome();

    /// <summary>
    /// Read from the data store at each access, so a value kept from before a Play can be compared
    /// with one read after it.
    /// </summary>
    private static int ShownSteps => DataStore.Get<int>(DataPaths.StepCountingTotalSteps);

    /// <summary>
    /// The next midnight in UTC, worked out from the current game time at each read: 23:58 on the
    /// 7th gives 00:00 on the 8th, and 00:01 on the 8th gives the 9th. Keep it in a local before
    /// skipping past it.
    /// </summary>
    private static DateTimeOffset Midnight => new(Time.UtcNow.UtcDateTime.Date.AddDays(1), TimeSpan.Zero);

    /// <summary>
    /// Asks the controller again at each read, so after a renewal it can return another event. A
    /// test that compares old and new has to keep the old one.
    /// </summary>
    private GameEventDetail Tasks => game.Host.Run(EventsController.Instance.GetDailyTaskGameEventAsync())!;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("an hour later")]
    [InlineData("08:00")]
    [InlineData("midnight")]
    public void A_signal_that_is_away_when_the_events_are_due_leaves_no_panel(string when)
    {
        AllowSteps();
        // Fixed before the first skip, because Midnight moves with the clock. "08:00" is the next
        // day's: from noon on the 7th it gives 08:00 on the 8th.
        var due = when switch
        {
            "08:00" => Midnight.AddHours(8),
            "midnight" => Midnight,
            _ => Time.UtcNow.AddHours(1),
        };
        game.SkipTo(due.AddMinutes(-2));
        game.Play(5);
        // The network goes only five seconds before the due moment, so the game comes this far
        // with a signal and the walk crosses the moment without one.
        game.SkipTo(due.AddSeconds(-5));
        game.Host.Phone.Network = Reachability.None;
        game.Walk(80);
        Assert.False(game.Sees("Start again"), game.Host.Texts());
        Assert.True(game.Sees("EVENT ONGOING"), game.Host.Texts());

        game.Host.Phone.Network = Reachability.Carrier;
        game.Play(5);
        Assert.False(game.Sees("Start again"), game.Host.Texts());
        Assert.All(EventsController.Instance.CurrentEvents!, detail => Assert.True(detail.DisappearTimeUtc > Time.UtcNow));
    }

    [Fact]
    public void A_calendar_that_is_open_over_midnight_without_a_signal_counts_the_day_afterwards()
    {
        game.SkipTo(Midnight.AddMinutes(-2));
        game.Press("DailyRewardButton", until: "Day 28");
        Assert.Equal(1, ClaimableDays());
        game.Host.Phone.Network = Reachability.None;
        // 150 seconds from two minutes before midnight end about half a minute into the new day,
        // with the calendar still open.
        game.Play(150);
        Assert.False(game.Sees("Start again"), game.Host.Texts());

        game.Host.Phone.Network = Reachability.Carrier;
        game.Play(20);
        Assert.Equal(2, ClaimableDays());

        // Counts list items in the scene, so it needs the calendar on screen.
        static int ClaimableDays() => SceneObject.FindAll<DailyRewardListItem>().Count(day => day.IsClaimable);
    }

    [Fact]
    public void Steps_without_a_signal_go_on_showing_and_are_sent_again_after_a_minute()
    {
        AllowSteps();
        // Opened before the service stops, so that the first failure is in the log too.
        using var log = new EngineLogTail();
        game.Host.Phone.Speed = 6;
        game.Served.StopService();
        // The iterator renews "before" after each second, so the shown count may stand still but
        // must not fall from one second to the next.
        for (int second = 0, before = ShownSteps; second < 200; second++, before = ShownSteps)
        {
            game.Play(1);
            Assert.InRange(ShownSteps, before, int.MaxValue);
        }

        // At 6 km/h, 200 seconds make about 333 m, or some 437 steps of 0.762 m, so 300 leaves
        // room for a slow start.
        Assert.True(ShownSteps > 300);
        Assert.InRange(log.Texts.Count(text => text.StartsWith("Failed to send collected step count samples")), 1, 3);
        Assert.False(game.Sees("Start again"), game.Host.Texts());

        game.Served.RestartService();
        // A little more than a minute, so that a retry falls inside it. The score must then
        // include the steps taken without the service, but no more than the phone shows.
        game.Play(65);
        Assert.InRange(StepCounterController.stepsEventDetail!.Score, 300, ShownSteps);
    }

    [Fact]
    public void A_setting_that_could_not_be_saved_is_sent_when_the_signal_is_back()
    {
        var data = PlayerCustomDataController.Instance;
        game.Host.Phone.Network = Reachability.None;
        data.EnableIndoorMode = true;
        game.Play(30);
        Assert.False(game.Sees("Start again"), game.Host.Texts());

        game.Host.Phone.Network = Reachability.Carrier;
        game.Play(15);
        // Fetches after the signal is back, so that the assertion does not rest only on what the
        // setter left in memory.
        game.Host.Run(data.GetUserData());
        Assert.True(data.EnableIndoorMode);
    }

    [Fact]
    public void A_balance_that_could_not_be_fetched_comes_with_the_signal()
    {
        var coins = PlayerController.Instance.Coins;
        game.Host.Phone.Network = Reachability.None;
        // The service adds the coins while the phone is offline, so the refresh that follows
        // cannot learn of them. The new total has to arrive later without another request from the
        // test.
        game.Served.ChangePlayer(player => player.RewardCurrency(Assets.Get<VirtualCurrency>("currencies/Coins"), 500, ""));
        game.Host.Run(PlayerController.Instance.RefreshLocalPlayerInventory());
        game.Play(2);
        Assert.False(game.Sees("Start again"), game.Host.Texts());

        game.Host.Phone.Network = Reachability.Carrier;
        game.Play(12);
        Assert.True(game.Sees($"{coins + 500}"), game.Host.Texts());
    }

    [Fact]
    public void A_run_begins_while_the_events_are_on_their_way()
    {
        game.Host.Phone.Speed = 10;
        game.OpenLobby();
        game.Press("START");
        EventsController.Instance.MarkStale(); // as an upgrade in the lobby does
        game.PlayUntil(() => ActiveRunController.Instance.IsInRun, 60);
        EventsController.Instance.MarkStale();
        // From here answers are held back, so both waits have to succeed on what the game already
        // has.
        game.Line.Hold();
        game.WaitFor("PACE", limitSeconds: 20);
        game.WaitFor("Skills", limitSeconds: 20);
        game.Line.Release();
        Assert.False(game.Sees("Start again"), game.Host.Texts());
    }

    [Fact]
    public void On_a_phone_whose_clock_is_ahead_the_open_tasks_stay_until_the_next_ones_begin()
    {
        game.Press("QuestsTab", until: "Today");
        game.Press(Tasks.Name!, until: "Reward");
        var yesterday = Tasks;
        game.SkipTo(yesterday.EndTimeUtc.AddSeconds(-100));
        // The phone's clock is now 10 seconds before the end, while 100 seconds really remain.
        // After the 80 seconds below, the phone is 70 seconds past the end but the service still
        // has 20 to go, so the old tasks must stay.
        game.Host.UtcNow += TimeSpan.FromSeconds(90);
        for (var second = 0; second < 80; second++)
        {
            game.Play(1);
            Assert.True(game.Sees(yesterday.Tasks[0].Name!), game.Host.Texts());
        }

        // Ends 130 seconds past the old end by the phone's clock. Of the next 24 hours that leaves
        // 23:57:50, shown as "23h 57m".
        game.Play(60);
        Assert.NotEqual(yesterday.ContextId, Tasks.ContextId);
        Assert.True(game.Sees(Tasks.Tasks[0].Name!), game.Host.Texts());
        Assert.True(game.Sees("23h 57m"), game.Host.Texts());
    }

    [Fact]
    public void A_claim_without_a_signal_says_so_and_can_be_tried_again()
    {
        game.CompleteDailyTasks();
        game.Press("QuestsTab", until: "Today");
        game.Press(Tasks.Name!, until: "Claim");
        game.Host.Phone.Network = Reachability.None;
        game.Press(Tasks.Tasks[0].Name!, until: "The phone has no connection.");
        Assert.False(game.Sees("Start again"), game.Host.Texts());

        game.Host.Phone.Network = Reachability.Carrier;
        game.Play(5);
        // The failed claim must have left the task claimable, so the same press now leads to a
        // reward page.
        game.Press(Tasks.Tasks[0].Name!, until: "Next");
    }

    private void AllowSteps()
    {
        // The permission changes while the game is out of focus, as it does when a player leaves
        // for the system's dialog, and the returning focus gives the game its occasion to notice.
        game.Host.SetFocus(false);
        game.Host.Phone.Grant("android.permission.ACTIVITY_RECOGNITION", true);
        game.Host.SetFocus(true);
        game.Play(3);
    }
}
