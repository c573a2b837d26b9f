/*
 * Plays the game and checks which local reminders are still pending after the facts behind them
 * have changed. A test enters at a chosen hour with EnterAt, schedules a reminder itself or lets
 * play bring it about, changes what it rests on, such as the player, the map or a reward, and then
 * looks it up with Find. xUnit makes a new instance of the class for each test, so each one plays
 * a game of its own, which Dispose ends.
 */
using Trailvex.Client.Map;
using Trailvex.Client.Player;
using Trailvex.Client.Services;
using static Trailvex.Client.Services.LocalNotificationController.Notifications;

namespace Trailvex.Game.Tests;

/// <summary>A reminder that was true when it was scheduled is cancelled or renewed when it no longer is.</summary>
public sealed class ReminderUpdateTests : IDisposable
{
    private readonly PlayedGame game = new();

    private static LocalNotificationController Reminders => LocalNotificationController.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_next_player_gets_no_reminder_of_the_last_one()
    {
        EnterAt(9);
        Reminders.SchedulePostMissionReminders();
        // Makes sure that something is pending; otherwise the empty list at the end would prove
        // nothing.
        Assert.NotNull(Find(CheckGear));

        // The logout is only started here. Waiting for the text "New User" lets it run until the
        // restart has come through.
        AuthenticationManagementController.Instance.LogoutAndRestartAsync(false).Forget();
        game.WaitFor("New User");

        Assert.Empty(SceneObject.FindAny<GameNotificationsManager>()!.PendingNotifications);
    }

    /// <summary>
    /// The reward exists in the first and third case. At 7.5, which is 07:30, it would be gone half
    /// an hour later, so it is not announced.
    /// </summary>
    [Theory]
    [InlineData(9, true, true)]
    [InlineData(9, false, false)] // claimed meanwhile
    [InlineData(7.5, true, false)] // other tasks begin at 08:00
    public void Daily_tasks_are_announced_only_while_they_last_and_have_a_reward(double hour, bool hasReward, bool isAnnounced)
    {
        EnterAt(hour);
        if (hasReward)
            game.CompleteDailyTasks();
        Reminders.ScheduleDailyTaskRewardReminders();

        // The reminder was scheduled above in every case. Opening and leaving the quests and
        // playing on lets the game look at it again, and the result of that is what is checked.
        game.Press("QuestsTab", until: "Under way");
        game.Press("Back", until: "Find run");
        game.Play(3);

        Assert.Equal(isAnnounced, Find(DailyTaskReward) != null);
    }

    [Fact]
    public void The_step_reminder_names_the_steps_that_were_made_at_home_once_they_are_counted()
    {
        EnterAt(9);
        // Nothing is pending before the permission is granted, so the reminder found below comes
        // from the steps walked after it.
        Assert.Null(Find(TwelveHoursLeftStepCountReminder));
        game.Host.Phone.Grant("android.permission.ACTIVITY_RECOGNITION", true);
        // Focus is lost and regained after the grant, as when a player leaves the game for the
        // phone's settings and returns.
        game.Host.SetFocus(false);
        game.Host.SetFocus(true);

        game.Walk(650);

        // The dot stands for the second digit, so 30 to 49 percent pass.
        Assert.Matches("You are [34].% done", Find(TwelveHoursLeftStepCountReminder)!.Body);
    }

    [Fact]
    public void A_new_map_ends_the_reminders_of_the_old_one()
    {
        EnterAt(9);
        Reminders.ScheduleMapFarExpirationReminder(Time.Now.DateTime.AddHours(20));

        // The map is ended on the served player, not in the client, so the reminder still rests on
        // an end 20 hours ahead until the reset fetches a new map.
        game.Served.ChangePlayer(player =>
        {
            player.Map.Detail!.EndTime = Time.UtcNow;
            return FrameTask.CompletedTask;
        });
        game.Host.Run(PathroverMapController.Instance.pathroverMapMainView!.ResetMap());
        game.Play(1);

        Assert.Null(Find(MapFarExpiration));
    }

    [Fact]
    public void A_barricade_that_was_destroyed_at_home_is_not_announced()
    {
        EnterAt(9);
        game.Give("items/Pulse", 1);
        game.Served.ChangePlayer(player => player.AddRunDistance(DistanceValue.FromMiles(0.5f)));
        // The distance was added on the served player, past the client, so the client's cached map
        // is fetched again before play goes on.
        PathroverMapController.Instance.CachedMapDetail = game.Host.Run(PathroverMapController.Instance.GetCurrentMap());
        game.Press("QuestsTab", until: "Under way");
        game.Press("Back", until: "Find run");

        game.PlayOn(until: "AttackBarricade");
        Assert.NotNull(Find(MapDestroyBarricade));
        game.PlayOn();

        // Comparing both at once shows that only the barricade's reminder went, while the one for
        // the path ahead is pending.
        Assert.Equal((null, true), (Find(MapDestroyBarricade), Find(MapMidPathReminder) != null));
    }

    /// <summary>
    /// Notifications carry the enum's number as their id. The result is null if none with that id
    /// is pending; the manager itself must exist, so call this after EnterAt.
    /// </summary>
    private static IGameNotification? Find(LocalNotificationController.Notifications id) => SceneObject.FindAny<GameNotificationsManager>()!
        .PendingNotifications.Select(pending => pending.Notification).FirstOrDefault(notification => notification.Id == (int)id);

    /// <summary>
    /// The hour counts from midnight UTC and may have a fraction: 7.5 is 07:30. The clock is set
    /// before entering, so that the game starts at that time.
    /// </summary>
    private void EnterAt(double hour)
    {
        game.SkipTo(new DateTimeOffset(2026, 5, 8, 0, 0, 0, TimeSpan.Zero).AddHours(hour));
        game.Enter();
        game.SkipFirstRun();
        game.Play(3);
    }
}
