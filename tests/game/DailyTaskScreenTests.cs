/*
 * Plays the daily-task screen through a PlayedGame, in which phone and service move through the
 * same seconds. xUnit builds the class anew for each test, so each one starts with a new player
 * whose introduction is already done. Most tests call Open, press visible texts, and compare the
 * screen with Daily, which asks the EventsController again at each read. What is needed of the old
 * day therefore has to be kept in a local before the clock is moved.
 */
using Trailvex.Client.Events;
using Trailvex.Client.Player;

namespace Trailvex.Game.Tests;

/// <summary>The daily-task screen, against the real service.</summary>
public sealed class DailyTaskScreenTests : IDisposable
{
    private const string AdButton = "Watch for new tasks";

    private readonly PlayedGame game = new();

    public DailyTaskScreenTests()
    {
        game.Enter();
        game.SkipFirstRun();
    }

    private GameEventDetail Daily => game.Host.Run(EventsController.Instance.GetDailyTaskGameEventAsync())!;
    private List<string> TaskIds => Daily.Tasks.ConvertAll(task => task.ContextId);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_task_and_then_the_day_pay_once_and_the_next_day_brings_new_tasks()
    {
        game.CompleteDailyTasks();
        Open();
        var title = Daily.VariablesData.StringValues[Assets.Get<GameEventVariableDefinition>("variables/TaskTitle").Id];
        Assert.Equal((true, false), (game.Sees(title!), game.Sees(AdButton))); // the ad would replace the finished tasks

        var coins = PlayerController.Instance.Coins;
        foreach (var task in Daily.Tasks)
        {
            // The day's own reward has to stay hidden until the last task is claimed.
            Assert.False(game.Sees("Claim reward"));
            game.Host.Click(task.Name!);
            // The second click comes before the test lets any time pass, so the row must refuse a
            // double claim at once.
            Assert.Throws<TestHostException>(() => game.Host.Click(task.Name!));
            // Read before the claim is played out, so that the difference below holds the levels
            // it brings. A task that pays 50 coins and lifts the player by one level must add 50 +
            // 100 = 150.
            var level = PlayerController.Instance.LocalPlayerLevel;
            coins += task.TaskRewards[0].CurrencyRewards?.Sum(reward => reward.Quantity) ?? 0;
            game.WaitFor("Next");
            game.ClaimPages();
            coins += 100 * (PlayerController.Instance.LocalPlayerLevel - level); // what each new level pays
            Assert.Equal(coins, PlayerController.Instance.Coins);
        }

        game.Press("Claim reward", until: "Next");
        game.ClaimPages();
        Assert.True(game.Sees("RETURN TOMORROW TO COMPLETE MORE DAILY TASKS!"));
        Assert.False(game.Sees("Reward") || game.Sees("Claim reward") || game.Sees("Claim"));
        Assert.InRange(PlayerController.Instance.Coins, coins + 300, int.MaxValue); // a level-up adds its own

        // The pooled rows were claimed yesterday, and must take a claim again.
        game.SkipTo(Daily.DisappearTimeUtc.AddMinutes(1));
        game.CompleteDailyTasks();
        game.Press("Back", until: "Today");
        game.Press(Daily.Name!, until: Daily.Tasks[0].Name!);
        game.Press(Daily.Tasks[0].Name!, until: "Next");
    }

    [Theory]
    [InlineData("QuestsTab")]
    [InlineData("DailyTasksButton")]
    public void An_open_list_does_not_offer_the_day_s_rewards_after_its_end(string list)
    {
        game.CompleteDailyTasks();
        game.Host.Run(EventsController.Instance.GetGameEvents(ignoreCache: true));
        game.Press(list, until: Daily.Name!);
        Assert.Equal(2, CountOfNew()); // the day's tasks and the first quest
        // Nothing is pressed from here on: the open list has to drop the badge by itself.
        game.SkipTo(Daily.DisappearTimeUtc);
        game.Play(5);
        Assert.Equal(1, CountOfNew());

        // Compares whole lines, so a longer text with NEW in it doesn't count.
        int CountOfNew() => game.Host.Texts().Split('\n').Count(text => text == "NEW");
    }

    [Fact]
    public void Only_an_ad_that_is_watched_to_its_end_deals_new_tasks()
    {
        Open();
        var first = TaskIds;
        game.Press(AdButton, until: "This is where an ad would be.");
        game.Press("Close");
        Assert.Equal(first, TaskIds);

        game.Press(AdButton, until: "This is where an ad would be.");
        // Ends only when no old id is left; a partly changed set would not do.
        game.PlayUntil(() => !TaskIds.Intersect(first).Any(), 30);
        game.Play(2);
        Assert.All(Daily.Tasks, task => Assert.True(game.Sees(task.Name!)));
        // Also shows that the closed ad paid nothing: a coin for each of the two would make 202.
        Assert.Equal(201, PlayerController.Instance.Coins); // the ad's coin
        game.Press(AdButton, until: "This is where an ad would be.");
    }

    [Fact]
    public void New_tasks_whose_answer_is_lost_show_once_the_signal_is_back()
    {
        Open();
        var first = TaskIds;
        game.Line.Hold("ExecuteCustomActionOnGameEvent");
        game.Press(AdButton, until: "This is where an ad would be.");
        game.PlayUntil(() => !game.Sees("This is where an ad would be."), 30);
        game.Play(2);
        // Queued only now because TestLine spends a loss on whichever answer comes next. It
        // replaces the answer after the service has acted, so the phone reports a failure although
        // the tasks are new.
        game.Line.Losses.Enqueue(PlayFabErrorCode.ConnectionError);
        game.Line.Release();
        game.WaitFor("The tasks couldn't be changed.");
        game.Play(2);

        Assert.Empty(TaskIds.Intersect(first));
        Assert.All(Daily.Tasks, task => Assert.True(game.Sees(task.Name!), game.Host.Texts()));
    }

    [Fact]
    public void A_task_that_is_finished_during_the_ad_for_new_ones_cannot_be_claimed_meanwhile()
    {
        Open();
        var task = Daily.Tasks[0];
        game.Line.Hold();
        game.Host.Click(AdButton);

        // Finishes the task on the phone alone. This needs Daily to hand out the same object that
        // the screen reads.
        task.Points = 1000;
        SceneObject.FindAny<DailyTaskItemPanelPV>()!.InitializeDisplayState(0).Forget();
        // Steps the phone only; Play would also move the service's clock and wait for the line to
        // fall quiet.
        game.Host.Step(frames: 4);

        Assert.True(game.Sees("Claim"));
        Assert.Throws<TestHostException>(() => game.Host.Click(task.Name!));
    }

    [Fact]
    public void An_ad_after_a_claim_that_the_phone_has_missed_says_that_the_tasks_stay()
    {
        Open();
        var first = TaskIds;
        game.Press(AdButton, until: "This is where an ad would be.");
        game.CompleteDailyTasks();
        var task = Daily.Tasks[0];
        // Goes to EventsService directly instead of through the screen, so the claim counts at the
        // service while the ad is still running.
        game.Host.Run(EventsService.Instance.ClaimGameEventRewards(Daily.ContextId, task.TaskRewards[0].RewardEntryId, task.ContextId));

        game.WaitFor("The tasks couldn't be changed.");
        Assert.Equal(first, TaskIds);
    }

    [Fact]
    public void The_countdown_runs_and_a_claim_after_the_day_has_ended_is_refused()
    {
        game.CompleteDailyTasks();
        Open();
        var yesterday = Daily;
        game.SkipTo(yesterday.DisappearTimeUtc.AddMinutes(-62));
        // Counts down from 62 minutes: after the first second 1h 1m 59s are left, and the seconds
        // are cut off.
        game.WaitFor("1h 1m", 20);

        game.SkipTo(yesterday.DisappearTimeUtc.AddMinutes(1));
        game.Press(yesterday.Tasks[0].Name!, until: "Event not found.");
        Assert.False(game.Sees("Claim") || game.Sees("Next"));
        Assert.All(Daily.Tasks, task => Assert.True(game.Sees(task.Name!)));
    }

    [Fact]
    public void An_open_screen_shows_the_next_days_tasks_when_the_day_ends()
    {
        Open();
        var yesterday = TaskIds;

        // Daily is read before the jump, so this is the old day's end. About 22 seconds into the
        // new day, 24 hours have become 23h 59m.
        game.SkipTo(Daily.EndTimeUtc.AddSeconds(2));
        game.Play(20);

        Assert.True(game.Sees("23h 59m"));
        // Rows that are switched off may still hold an old task, so the first active one is taken.
        Assert.DoesNotContain(SceneObject.FindAll<DailyTaskPanelListItem>().First(row => row.SceneObject.ActiveInHierarchy).task!.ContextId, yesterday);
    }

    /// <summary>
    /// Waits for a line that reads exactly "Reward". That line is gone once the whole day is
    /// claimed, so this can't reopen the screen then.
    /// </summary>
    private void Open()
    {
        game.Press("QuestsTab", until: "Today");
        game.Press(Daily.Name!, until: "Reward");
    }
}
