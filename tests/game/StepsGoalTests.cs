/*
 * Plays the steps tab and its goal panel as a player would, by pressing labels and waiting for
 * texts. OpenForTheFirstTime leads each test through the permission question to the goal panel,
 * and ChooseSunlamp swaps the gear that receives the reward. From there the tests lock a goal in
 * under good, slow, failing and answerless connections, and compare the screen with the goal in
 * the data store. Others cover the refused permission, the claim and the countdown to midnight.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;

namespace Trailvex.Game.Tests;

/// <summary>The steps tab and its goal panel.</summary>
public sealed class StepsGoalTests : IDisposable
{
    private const string Permission = "android.permission.ACTIVITY_RECOGNITION";
    private const string Warning = "Open settings";

    private readonly PlayedGame game = PlayedGame.AtHome();

    private static Gear Sunlamp => Assets.Get<Gear>("gear/Sunlamp");
    /// <summary>
    /// The index selects a tier: 0 stands for 3000 steps, 1 for 6000 and 2 for 9000. The gear's
    /// name is null while no gear is selected.
    /// </summary>
    private static (int, string?) Goal =>
        (DataStore.Get<int>(DataPaths.StepCountingCurrentGoalIndex), DataStore.Get<Gear>(DataPaths.StepCountingSelectedGear)?.DisplayName);

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_goal_is_chosen_walked_met_and_claimed_and_stands_again_the_next_day()
    {
        OpenForTheFirstTime("Allow");
        var sparks = PlayerController.GetCountOfSparksForGear(Sunlamp);
        game.Press("6000 steps");
        ChooseSunlamp();
        game.Press("Lock it in", until: "0/6000");
        Assert.Equal(["Home", "DailyPopup"], PlayedGame.MainStack);

        // The speed is in kilometres per hour, so 1000 seconds make about 3.3 km, which is short
        // of 6000 steps. The button is there but disabled, and pressing it throws. Another 400
        // seconds bring about 4.7 km in all and complete the goal.
        game.Walk(1000, speed: 12);
        Assert.Contains("disabled", Assert.Throws<TestHostException>(() => game.Press("Claim")).Message);
        game.Walk(400, speed: 12);
        Assert.True(game.Sees("6000/6000"));
        game.Press("Close", until: "Find run");
        Assert.Equal("!", PlayedGame.BadgeOf("DailyStepsButton"));

        game.Press("DailyStepsButton", until: "Claim");
        game.Press("Claim");
        game.CloseRewardPages();
        Assert.Equal(sparks + 10, PlayerController.GetCountOfSparksForGear(Sunlamp));
        // A new start takes the claimed state from the service and not from the open panel: the
        // badge is gone, the button says that the reward is claimed, and the goal can no longer be
        // changed.
        game.StartAgain(until: "Not now");
        game.Press("Not now");
        Assert.Equal("", PlayedGame.BadgeOf("DailyStepsButton"));
        game.Press("DailyStepsButton", until: "Claimed");
        Assert.False(game.Sees("Change goal"));

        // Twelve hours on, the next day has begun. The progress is back at zero and the goal can
        // be changed again, while tier and gear are kept.
        game.Skip(TimeSpan.FromHours(12));
        game.WaitFor("0/6000");
        Assert.True(game.Sees("Change goal"));
        Assert.Equal((1, "Sunlamp"), Goal);
    }

    [Fact]
    public void A_failed_lock_in_restores_the_goal_that_the_panel_opened_with()
    {
        OpenForTheFirstTime("Allow");
        game.Press("6000 steps");
        // Two tiers are tried in a row so that the test can tell the opening goal from the
        // previous choice. The failure has to bring back 3000 with the Gale Cleats, not 6000.
        game.Press("9000 steps");
        ChooseSunlamp();
        game.Served.StopService();
        game.Press("Lock it in", until: "0/3000");
        game.PlayUntil(() => !game.Sees("Lock it in"), 60);
        Assert.Equal(["Home", "DailyPopup"], PlayedGame.MainStack);
        Assert.Equal((0, "Gale Cleats"), Goal);

        game.Served.RestartService();
        game.Press("Change goal", until: "Lock it in");
        game.Press("9000 steps");
        game.Press("Lock it in", until: "0/9000");
    }

    [Fact]
    public void A_goal_whose_answer_is_lost_shows_once_the_signal_is_back()
    {
        OpenForTheFirstTime("Allow");
        game.Press("9000 steps");
        ChooseSunlamp();
        // The service has already stored the goal when the answer is lost. The panel must
        // therefore end on 9000 with the Sunlamp and not roll back as it does after a real
        // failure.
        game.Line.Losses.Enqueue(PlayFabErrorCode.ConnectionError);
        game.Press("Lock it in", until: "0/9000");
        Assert.Equal((2, "Sunlamp"), Goal);
    }

    [Fact]
    public void An_upload_that_is_answered_after_a_lock_in_does_not_bring_the_old_goal_back()
    {
        OpenForTheFirstTime("Allow");
        game.Press("6000 steps");
        game.Press("Lock it in", until: "0/6000");
        var events = EventsController.Instance;
        // These are the events and variables from the time of the 6000 goal. Handing them to the
        // cache later imitates an upload that left before the second lock-in and was answered
        // after it.
        var (details, variables) = (events.CurrentEvents, events.PlayerVariablesData);
        game.Press("Change goal", until: "Lock it in");
        game.Press("9000 steps");
        game.Press("Lock it in", until: "0/9000");

        // The stale data arrives twice, because a guard that is used up by the first late answer
        // would let the second one through.
        for (var upload = 0; upload < 2; upload++)
        {
            events.UpdateCachedGameEventsAndPlayerVariables(details, variables);
            game.Play(1);
            Assert.Equal((2, "Gale Cleats"), Goal);
        }
    }

    [Fact]
    public void A_slow_lock_in_takes_no_other_choice_and_cannot_be_left()
    {
        OpenForTheFirstTime("Allow");
        game.Press("9000 steps");
        // Four failed attempts keep the lock-in busy long enough to press other things. Back must
        // leave the panel open and another tier must refuse the press, until a later attempt
        // succeeds and closes the panel.
        for (var attempt = 0; attempt < 4; attempt++)
            game.Line.Losses.Enqueue(PlayFabErrorCode.CloudScriptAzureFunctionsHTTPRequestError);
        game.Press("Lock it in");
        game.Press("Back");
        Assert.Throws<TestHostException>(() => game.Press("6000 steps"));
        Assert.Equal(["Home", "DailyPopup", "StepsGoal"], PlayedGame.MainStack);

        game.WaitFor("0/9000");
        Assert.Equal(["Home", "DailyPopup"], PlayedGame.MainStack);
    }

    [Fact]
    public void The_goal_panel_shows_its_tiers_also_when_the_events_cannot_be_renewed()
    {
        OpenForTheFirstTime("Don't allow");
        game.Press("Back", until: Warning);
        game.SkipTo(Time.UtcNow.AddHours(2)); // the events are due
        // The queue holds enough failures to defeat the repeated attempts at renewing the events.
        // The panel then has to open with the tiers that it already knows.
        for (var attempt = 0; attempt < 12; attempt++)
            game.Line.Losses.Enqueue(PlayFabErrorCode.CloudScriptAzureFunctionsHTTPRequestError);
        game.Press("Change goal");
        Assert.True(game.Sees("Lock it in"));

        game.Press("Back");
        Assert.Equal(["Home", "DailyPopup"], PlayedGame.MainStack);
    }

    [Fact]
    public void A_refused_permission_shows_the_way_to_the_settings_and_a_grant_there_starts_the_count()
    {
        OpenForTheFirstTime("Don't allow");
        game.Press("Back", until: Warning);
        var isSettingsPageOpen = false;
        game.Host.Phone.SettingsOpened += () => isSettingsPageOpen = true;
        game.Press(Warning);
        Assert.True(isSettingsPageOpen);

        game.Host.SetFocus(false);
        game.Host.Phone.Grant(Permission, true);
        game.Host.SetFocus(true);
        game.Walk(10);
        Assert.False(game.Sees(Warning));
        // Ten seconds of walking give between 10 and 29 steps, and the pattern accepts just these.
        // A count that had stayed at zero would not match.
        Assert.Matches(@"\b[12]\d/3000", game.Host.Texts());
    }

    [Fact]
    public void Without_the_permission_the_countdown_starts_again_at_midnight()
    {
        OpenForTheFirstTime("Don't allow");
        game.Press("Lock it in", until: Warning);
        // Half an hour after midnight, 23 hours and 30 minutes remain. The seconds that pass while
        // the test waits turn this into 23h 29m.
        game.SkipTo(new(Time.UtcNow.Date.AddDays(1).AddMinutes(30), TimeSpan.Zero));
        game.WaitFor("23h 29m", limitSeconds: 10);
    }

    [Fact]
    public void The_countdown_also_starts_again_on_a_phone_whose_clock_is_ahead()
    {
        OpenForTheFirstTime("Don't allow");
        game.Press("Lock it in", until: Warning);
        game.SkipTo(new(Time.UtcNow.Date.AddDays(1).AddSeconds(-10), TimeSpan.Zero));
        // From ten seconds before midnight the phone's clock jumps to five seconds after it. The
        // countdown must begin a new day and show neither zero nor a negative time.
        game.Host.UtcNow += TimeSpan.FromSeconds(15);
        game.WaitFor("23h 59m", limitSeconds: 30);
    }

    /// <summary>The phone asks for the permission, then the game for a goal.</summary>
    private void OpenForTheFirstTime(string answer)
    {
        // The player needs a Sunlamp in the inventory, or ChooseSunlamp would find no card for it.
        game.Give("gear/Sunlamp", 1);
        game.Host.Phone.AsksPlayer = true;
        game.Press("DailyStepsButton", until: answer);
        game.Press(answer, until: "Lock it in");
    }

    private void ChooseSunlamp()
    {
        game.Press("Change", until: "Sparks for which gear?");
        Assert.False(game.Sees("WORN"), "The tick marks the choice, not the worn gear.");
        // The card is found by its item and submitted directly, since its place in the list
        // depends on what the player owns.
        SceneObject.FindAll<InventoryListItem>().Single(card => card.Item == Sunlamp).selectButton.OnSubmit();
        game.WaitFor("Lock it in");
    }
}
