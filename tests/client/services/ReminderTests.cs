/*
 * Checks which local reminders get scheduled for the daily steps, the map and the tutorial, and
 * when they are due. A test sets up the game's state, asks LocalNotificationController to
 * schedule, and compares Plan, a short text made from the manager's pending notifications, with
 * the expected ids and hours. The step and map tests then cancel and expect nothing to be left.
 * The local zone is two hours ahead of UTC, so a mix-up of local and UTC times would shift the
 * hours.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Map;
using Trailvex.Client.Player;
using Trailvex.Client.Services;

namespace Trailvex.Client.Tests;

public sealed class ReminderTests : IDisposable
{
    private readonly RunGame game = new();
    private readonly LocalNotificationController reminders = LocalNotificationController.Instance;

    public ReminderTests() => game.Host.Zone = TimeZoneInfo.CreateCustomTimeZone("east", TimeSpan.FromHours(2), null, null);

    /// <summary>
    /// The manager is looked up on each use because the consent test replaces it; a stored
    /// reference would go on reading the destroyed one.
    /// </summary>
    private static IEnumerable<IGameNotification> Pending =>
        SceneObject.FindAny<GameNotificationsManager>()!.PendingNotifications.Select(pending => pending.Notification);

    /// <summary>Each pending reminder as "id@hours until delivery".</summary>
    private static string Plan =>
        string.Join(' ', Pending.Select(reminder => $"{reminder.Id}@{(reminder.DeliveryTime!.Value - Time.Now.DateTime).TotalHours:0.#}"));

    public void Dispose() => game.Dispose();

    /// <summary>
    /// One step short of 75% gives reminder 21 alone; at exactly 75%, 22 joins it at hour 17, three
    /// hours before the day ends. A reached goal gives 23 after two hours, unless the reward is
    /// claimed or, with 1.5 hours left, gone by then.
    /// </summary>
    [Theory]
    [InlineData(20, 0.75, -1, false, "21@8", "You are 74% done")]
    [InlineData(20, 0.75, 0, false, "21@8 22@17", "You are 75% done")]
    [InlineData(20, 1, 0, false, "23@2", "Don't forget to claim your Gale Cleats Sparks")]
    [InlineData(20, 1, 0, true, "", "")]
    [InlineData(1.5, 1, 0, false, "", "")] // the reward will have expired
    public void The_steps_of_the_day_choose_their_reminders(
        double hoursLeft, double share, int moreSteps, bool isClaimed, string plan, string firstBody)
    {
        var day = new GameEventDetail
        {
            ContentId = Assets.Get<GameEvent>("events/Steps").Id,
            EndTimeUtc = Time.UtcNow.AddHours(hoursLeft),
            DisappearTimeUtc = Time.UtcNow.AddHours(hoursLeft),
        };
        game.Backend.Answer("GetGameEvents", new GetGameEventsResponse { GameEvents = [day] });
        game.Host.Run(StepCounterController.Instance.LoadCachedAssetReferences());
        // The cast covers only the product, and moreSteps is added afterwards, so -1 means exactly
        // one step below the share.
        DataStore.Set(DataPaths.StepCountingDisplaySteps, (int)(share * StepCounterController.StepGoalTiers[0].RequiredSteps) + moreSteps);
        DataStore.Set(DataPaths.StepCountingRewardClaimed, isClaimed);

        game.Host.Run(reminders.ScheduleRelevantDailyStepReminders());

        Assert.Equal(plan, Plan);
        // With an empty plan there is no first reminder, and the fallback text lets the comparison
        // run without one.
        Assert.StartsWith(firstBody, Pending.FirstOrDefault()?.Body ?? "");
        reminders.CancelDailyStepReminders();
        Assert.Empty(Pending);
    }

    /// <summary>
    /// Reminder 31 comes four hours after the map's end in all rows. With 36 hours left, 30 comes a
    /// day before the end; with one hour left, 29 comes half an hour before it. With 48 hours left
    /// the place decides what comes after four hours: three pulses against a Health of 3 give 24 or
    /// 25, two pulses give 28.
    /// </summary>
    [Theory]
    [InlineData(0.5, "barricade", 3, "31@4.5")]
    [InlineData(1, "barricade", 3, "31@5 29@0.5")]
    [InlineData(12, "barricade", 3, "31@16")] // the day before its end has passed
    [InlineData(36, "barricade", 3, "31@40 30@12")]
    [InlineData(48, "barricade", 3, "31@52 24@4")]
    [InlineData(48, "barricade", 2, "31@52 28@4")]
    [InlineData(48, "stronghold", 3, "31@52 25@4")]
    [InlineData(48, "stronghold", 2, "31@52 28@4")]
    [InlineData(48, "beaten barricade", 3, "31@52 27@4")]
    [InlineData(48, "beaten stronghold", 3, "31@52")]
    [InlineData(48, "treasure", 0, "31@52 26@4")]
    [InlineData(48, "empty chest", 0, "31@52")]
    public void The_maps_end_and_the_players_place_choose_their_reminders(double hoursLeft, string place, int pulses, string plan)
    {
        var player = PlayerController.Instance;
        var pulse = game.Host.Run(player.PulseItem.LoadCached());
        player.SetupInventory(new() { InventoryItems = [new(pulse, "pulses", null, pulses)] });
        // A beaten barricade has a path onward and gets reminder 27, while the beaten stronghold
        // has none and gets nothing. The last arm serves both chests, which differ only in whether
        // a reward was chosen.
        MapPlatformNodeDetail node = place switch
        {
            "barricade" => new MapBarricadeObstaclePlatformNodeDetail { Health = 3 },
            "stronghold" => new MapStrongholdObstaclePlatformNodeDetail { Health = 3 },
            "beaten barricade" => new MapBarricadeObstaclePlatformNodeDetail { Cleared = true, PathsFrom = [new()] },
            "beaten stronghold" => new MapStrongholdObstaclePlatformNodeDetail { Cleared = true },
            _ => new MapTreasurePlatformNodeDetail { Cleared = true, ChosenRewardId = place == "treasure" ? null : "taken" },
        };
        // The node's id is also the player's current element below, which places the player on the
        // map's only node.
        node.ElementId = place;
        var map = new SingleplayerPathroverMapDetail
        {
            ContentId = Assets.Get<PathroverMap>("maps/UpToTheMill").Id,
            EndTime = Time.UtcNow.AddHours(hoursLeft),
            RootNode = node,
        };
        map.Player = new() { MapDetail = map, CurrentMapElementId = place };
        PathroverMapController.Instance.CachedMapDetail = map;

        game.Host.Run(reminders.ScheduleMapReminders());

        Assert.Equal(plan, Plan);
        reminders.CancelMapReminders();
        Assert.Empty(Pending);
    }

    [Fact]
    public void Without_consent_nothing_is_scheduled_or_reported()
    {
        // The manager is swapped for a new one that has not been given permission, with a step in
        // between for the old one to go.
        SceneObject.Destroy(SceneObject.Find(nameof(GameNotificationsManager)));
        game.Host.Step();
        _ = new SceneObject(nameof(GameNotificationsManager)).AddComponent<GameNotificationsManager>();

        reminders.ScheduleStartTutorialReminders();
        Assert.Empty(Pending);
        // The controller logs its line even though nothing is pending, and no other line about
        // notifications may appear.
        Assert.Equal(["Scheduled start tutorial notifications"], game.Log.Where(line => line.Contains("notification")));

        reminders.RequestPushNotificationsPermission();
        reminders.ScheduleStartTutorialReminders();
        Assert.Equal("10@1 11@24 12@48 13@72 14@120", Plan);
    }
}
