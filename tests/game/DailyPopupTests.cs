/*
 * Follows the daily popup through days of simulated time: its calendar of rewards, its tasks tab
 * and the badges at home. SkipTo moves the clock, StartAgain restarts the game and Play lets it
 * run on, so a new day can arrive at a start or while a page is open. Day changes fall at midnight
 * UTC, new tasks at eight. Lost answers and a stopped service check that a day is paid once and
 * stays claimable after a failure.
 */
using Trailvex.Client.Events;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;
using Trailvex.Server;

namespace Trailvex.Game.Tests;

/// <summary>The popup with its calendar and its tasks tab, day after day.</summary>
public sealed class DailyPopupTests : IDisposable
{
    private readonly PlayedGame game = PlayedGame.AtHome();

    private static int Coins => PlayerController.Instance.Coins;
    /// <summary>
    /// The next midnight in UTC, worked out at each read, so it moves on with the clock. At noon on
    /// 18 May it is the start of 19 May; adding 12 hours gives noon on the 19th.
    /// </summary>
    private static DateTimeOffset Midnight => new(Time.UtcNow.Date.AddDays(1), TimeSpan.Zero);
    /// <summary>
    /// Searched anew at each read and sorted, so Days[0] is day 1 whatever order the scene yields.
    /// </summary>
    private static List<DailyRewardListItem> Days => [.. SceneObject.FindAll<DailyRewardListItem>().OrderBy(day => day.DayNumber)];
    private static int[] ClaimableDays => [.. Days.Where(day => day.IsClaimable).Select(day => day.DayNumber)];

    public void Dispose() => game.Dispose();

    [Fact]
    public void For_nine_days_the_popup_comes_once_a_day_and_each_day_is_paid_once()
    {
        // Keeps the email prompt away for longer than the nine days of the test, so it can't come
        // between the expected pages.
        OskelPlayerPrefs.NextEmailAndPasswordRepromptTime = Time.Now.AddDays(30);
        var coins = Coins;
        Assert.Equal("1", PlayedGame.BadgeOf("DailyRewardButton"));
        game.Press("DailyRewardButton", until: "Day 28");
        for (var day = 1; day <= 9; day++)
        {
            // Only the current day may be open: earlier ones are claimed and later ones haven't
            // come.
            Assert.Equal([day], ClaimableDays);
            // Added before the claim, from what the calendar promises. A day without currency adds
            // 0.
            coins += Days[day - 1].RewardList.OfType<CurrencyRunReward>().Sum(reward => reward.Quantity);
            game.Press("Claim");
            game.CloseRewardPages();
            Assert.Empty(ClaimableDays);
            game.Press("Close", until: day == 1 ? "Find run" : "Not now"); // the other prompts were queued behind the popup
            Assert.Equal((coins, ""), (Coins, PlayedGame.BadgeOf("DailyRewardButton")));

            // A second start on the same day must not bring the popup again.
            game.StartAgain(until: "Not now");
            Assert.Equal(["Home"], PlayedGame.MainStack);
            // Noon of the next day; the start after it opens the popup without a press.
            game.SkipTo(Midnight.AddHours(12));
            game.StartAgain(until: "New tasks in");
            game.Press("RewardsTab", until: "Day 28");
        }

        Assert.Equal(Enumerable.Range(1, 9), Days.Where(day => day.IsClaimed).Select(day => day.DayNumber));
    }

    [Fact]
    public void Home_shows_what_a_new_day_brings_and_takes_while_it_stays_open()
    {
        game.DealDailyTask("events/tasks/Beat5Raiders");
        // Changes the player at the service, behind the client's back, so the game must start
        // again to learn that the task is done.
        game.Served.ChangePlayer(async player =>
        {
            for (var raider = 0; raider < 5; raider++)
                await player.OnEnemyDefeated();
        });
        game.StartAgain(until: "Not now");
        game.Press("Not now", until: "Find run");
        Assert.Equal(("1", "!"), Badges());

        // Five seconds before midnight plus ten of play crosses into the new day with home open.
        // The calendar gains a day, while the finished task keeps its mark until eight.
        game.SkipTo(Midnight.AddSeconds(-5));
        game.Play(10);
        Assert.Equal(("2", "!"), Badges());
        // Midnight has moved on a day by now, so 16 hours less is eight o'clock today. The mark
        // goes with the old tasks.
        game.SkipTo(Midnight.AddHours(-16)); // the next daily tasks
        game.Play(5);
        Assert.Equal(("2", ""), Badges());

        static (string Calendar, string Tasks) Badges() => (PlayedGame.BadgeOf("DailyRewardButton"), PlayedGame.BadgeOf("DailyTasksButton"));
    }

    [Fact]
    public void Home_keeps_its_badge_at_midnight_on_a_phone_whose_clock_is_ahead()
    {
        game.SkipTo(Midnight.AddSeconds(-10));
        // The phone is now 5 seconds past midnight while the service is 10 seconds before it.
        // After 5 seconds of play the service's day still hasn't changed, so the badge must stay
        // at 1; a minute later it has.
        game.Host.UtcNow += TimeSpan.FromSeconds(15);
        game.Play(5);
        Assert.Equal("1", PlayedGame.BadgeOf("DailyRewardButton"));
        game.Play(60);
        Assert.Equal("2", PlayedGame.BadgeOf("DailyRewardButton"));
    }

    [Fact]
    public void During_the_charity_event_the_popup_waits_for_its_tour()
    {
        var tour = Assets.Get<Tutorial>("tutorials/HedgerowTour");
        // A tour that counts as completed wouldn't start, and the popup would have nothing to wait
        // for.
        TutorialController.Instance.MarkAsUncomplete(tour);
        OskelPlayerPrefs.NextEmailAndPasswordRepromptTime = Time.Now.AddDays(30);
        game.Play(3);
        game.SkipTo(new(2026, 6, 2, 12, 0, 0, TimeSpan.Zero));
        game.StartAgain(until: "Not now");
        game.Press("Not now");
        game.PlayOn(); // last month's map has ended
        game.WaitFor(tour.States[0].Message);
        Assert.False(game.Sees("New tasks in"));

        game.Press("Tap to go on");
        game.Press("StoreTab");
        // With the tour done, the return to the Run tab brings the popup.
        game.Press("Run", until: "New tasks in");
    }

    [Fact]
    public void Days_that_were_left_are_claimed_one_by_one_or_all_at_once()
    {
        // Days 1 to 3 pay 25, 30 and 35 coins; day 4, also claimed below, adds none.
        var coins = Coins + 25 + 30 + 35;
        ComeBackFor(days: 3);
        Assert.Equal("4", PlayedGame.BadgeOf("RewardsTab"));

        // A second press on a day is ignored, and a claim of another day is queued.
        Days[1].claimButton.OnSubmit();
        Days[1].claimButton.OnSubmit();
        Days[3].claimButton.OnSubmit();
        game.CloseRewardPages();
        Assert.Equal([1, 3], ClaimableDays);
        Assert.Equal("2", PlayedGame.BadgeOf("RewardsTab"));

        // Claims the remaining days together. Escape follows without a frame between, while the
        // claim is still running.
        game.Host.Click("Claim");
        game.Host.Key(KeyCode.Escape); // the popup cannot be closed during a claim
        game.CloseRewardPages();
        Assert.Empty(ClaimableDays);
        Assert.Equal(["Home", "DailyPopup"], PlayedGame.MainStack);
        Assert.Equal((coins, ""), (Coins, PlayedGame.BadgeOf("RewardsTab")));
    }

    [Fact]
    public void Each_page_of_a_claim_of_several_days_counts_on_from_the_page_before()
    {
        var coins = Coins;
        ComeBackFor(days: 2);
        // Starting from 200 coins, the pages would count to 225, 255 and 290. Escape moves on from
        // the first, and the last must show the full sum.
        game.Press("Claim", until: $"{coins + 25}");
        game.Host.Key(KeyCode.Escape);
        game.WaitFor($"{coins + 25 + 30 + 35}", limitSeconds: 10);
        // The total has to appear on the reward page itself, not on a page behind it.
        Assert.Equal("CurrencyReward", PlayedGame.MainStack.Last());
    }

    /// <summary>
    /// The time left runs to the end of the month. Just after midnight on 19 May, 13 days remain,
    /// shown as 12d 23h 59m a minute later; on 1 June it is 30 days. The old month's unclaimed days
    /// are gone by then.
    /// </summary>
    [Theory]
    [InlineData(18, "12d 23h 59m", new[] { 1, 2 })]
    [InlineData(31, "29d 23h 59m", new[] { 1 })] // a new month brings a new calendar
    public void Midnight_moves_the_open_calendar_on(int dayInMay, string timeLeft, int[] claimable)
    {
        game.SkipTo(new(2026, 5, dayInMay, 23, 59, 30, TimeSpan.Zero));
        // On another day than the test's first, a restart brings the popup by itself; on the first
        // day the button opens it.
        if (dayInMay != TestDefaults.Start.Day)
            game.StartAgain(until: "New tasks in");
        else
            game.Press("DailyTasksButton", until: "New tasks in");
        game.Press("RewardsTab", until: "Day 28");
        // Thirty seconds to midnight and up to a minute until the display changes fit into the
        // limit.
        game.WaitFor(timeLeft, limitSeconds: 100);
        Assert.Equal(claimable, ClaimableDays);
    }

    [Fact]
    public void A_claim_whose_answer_is_lost_is_paid_once_and_not_offered_again()
    {
        var coins = Coins;
        game.Press("DailyRewardButton", until: "Day 28");
        // The claim reaches the service but its answer doesn't. The retry must end with the day
        // claimed and 25 coins paid, not 50.
        game.Line.Losses.Enqueue(PlayFabErrorCode.CloudScriptAzureFunctionsHTTPRequestError);
        game.Press("Claim");
        game.CloseRewardPages();
        Assert.True(Days[0].IsClaimed);
        Assert.Equal(coins + 25, Coins);
        game.Press("Close", until: "Find run");
    }

    [Fact]
    public void A_refused_day_does_not_look_claimed_and_can_be_pressed_again()
    {
        game.Press("DailyRewardButton", until: "Day 28");
        // Unlike the lost connection above, this error is shown to the player instead of being
        // retried away.
        game.Line.Losses.Enqueue(PlayFabErrorCode.InvalidRequest);
        game.Press("Day 1", until: "The answer is lost.");
        Assert.Equal((false, true), (Days[0].readyBackgroundGo.ActiveSelf, Days[0].claimButton.Interactable));
        // The badge still counts the day, since the client never got a claim confirmed.
        Assert.Equal("1", PlayedGame.BadgeOf("RewardsTab"));
    }

    [Fact]
    public void Without_a_calendar_the_tab_searches_for_a_while_and_then_says_so()
    {
        var shown = game.Host.Run(EventsController.Instance.GetDailyLoginRewardsEventAsync())!;
        PlayerEvent? calendar = null;
        // An end in the distant past takes the calendar away, so the tab gives up its search and
        // shows the message.
        SetEnd(DateTimeOffset.MinValue);
        game.Press("DailyRewardButton");
        game.WaitFor("The calendar is off its hook just now. Look in again a little later.");

        SetEnd(shown.DisappearTimeUtc);
        // Leaving the tab and coming back makes it look for the calendar again.
        game.Press("TasksTab");
        game.Press("RewardsTab", until: "Day 28");
        Assert.Equal([1], ClaimableDays);

        void SetEnd(DateTimeOffset time)
        {
            game.Served.ChangePlayer(player =>
            {
                // Looked up on the first call only and then kept, so the second call changes the
                // same event back.
                calendar ??= player.Events.Find(shown.ContextId);
                calendar.DisappearTimeUtc = time;
                return FrameTask.CompletedTask;
            });
            // Without ignoring the cache, the client could go on showing the events it loaded
            // before the change.
            game.Host.Run(EventsController.Instance.GetGameEvents(ignoreCache: true));
        }
    }

    [Fact]
    public void A_claim_while_the_service_is_away_says_so_and_can_be_made_later()
    {
        var coins = Coins;
        game.Press("DailyRewardButton", until: "Day 28");
        // Stopped only after the calendar has loaded, so the claim is what fails.
        game.Served.StopService();
        game.Press("Claim", until: "The game service can't be reached.");
        Assert.False(Days[0].IsClaimed);
        game.Served.RestartService();

        // The popup is still open and takes the second press without being reopened.
        game.Press("Claim");
        game.CloseRewardPages();
        Assert.Equal(coins + 25, Coins);
    }

    [Fact]
    public void Each_button_opens_its_own_tab_and_the_tasks_tab_leads_to_tasks_and_quests()
    {
        game.Press("DailyRewardButton", until: "Day 28");
        game.Host.Key(KeyCode.Escape);
        game.WaitFor("Find run");
        game.Press("DailyTasksButton", until: "New tasks in");
        Assert.False(game.Sees("Day 28"));

        // A quest opens on top of the popup, which is there again after the pop; "All quests"
        // below takes the popup's place instead.
        SceneObject.FindAll<QuestLineListItem>()[0].OnSelected();
        game.Play(1);
        Assert.Equal(["Home", "DailyPopup", "QuestLine"], PlayedGame.MainStack);
        game.Host.Run(PVCHelper.Instance.PopMain().AsFrameTask());
        game.Play(1);
        game.Press("All quests");
        Assert.Equal(["Home", "Quests"], PlayedGame.MainStack);
    }

    [Fact]
    public void The_tasks_tab_counts_down_to_eight_and_then_leads_to_new_tasks()
    {
        var yesterday = game.Host.Run(EventsController.Instance.GetDailyTaskGameEventAsync())!;
        game.Press("DailyTasksButton", until: "New tasks in");
        // Kept in a variable, because Midnight would point a day further once the clock has passed
        // it.
        var reset = Midnight.AddHours(8);
        // Ninety and a half minutes are left, so the display, which drops the seconds, shows 1h
        // 30m.
        game.SkipTo(reset.AddMinutes(-90.5));
        game.WaitFor("1h 30m");

        game.SkipTo(reset.AddSeconds(-5));
        // Forty seconds from five before the reset end 35 seconds after it, so the next countdown
        // reads 23h 59m.
        game.Play(40);
        Assert.Equal(2, game.Host.Texts().Split('\n').Count(text => text == "23h 59m")); // the tab and the frame
        SceneObject.FindAll<DailyListItem>().Single().OnSelected();
        game.Play(1);
        Assert.Equal(["Home", "DailyPopup", "DailyTasks"], PlayedGame.MainStack);
        Assert.NotEqual(yesterday.ContextId, game.Host.Run(EventsController.Instance.GetDailyTaskGameEventAsync())!.ContextId);
    }

    /// <summary>
    /// Each case names an optional button to press first, the button to click twice and the page
    /// stack that one click leaves. A second action would show up as a page too many or too few.
    /// </summary>
    [Theory]
    [InlineData(null, "DailyRewardButton", "Home DailyPopup")]
    [InlineData("DailyRewardButton", "Close", "Home")]
    [InlineData("DailyTasksButton", "All quests", "Home Quests")]
    [InlineData("DailyStepsButton", "Change goal", "Home DailyPopup StepsGoal")]
    public void A_double_click_acts_once(string? opener, string button, string stack)
    {
        // Marks the steps tab as seen, so its first visit can't get in the way of the last case.
        PlayerCustomDataController.Instance.HasSeenStepsTabFirstTime = true;
        if (opener != null)
            game.Press(opener);
        // Host.Click is used twice with no frame stepped here in between, so the second click
        // comes before the first has played out.
        game.Host.Click(button);
        Record.Exception(() => game.Host.Click(button)); // it may be locked or covered already
        game.Play(3);
        Assert.Equal(stack, string.Join(' ', PlayedGame.MainStack));
    }

    /// <summary>Starts the game on each of the next days and claims nothing; ends on the calendar.</summary>
    private void ComeBackFor(int days)
    {
        for (var day = 0; day < days; day++)
        {
            // Noon of the following day, counted from the current clock, so each round moves on by
            // one day.
            game.SkipTo(Midnight.AddHours(12));
            game.StartAgain(until: "New tasks in");
        }

        game.Press("RewardsTab", until: "Day 28");
    }
}
