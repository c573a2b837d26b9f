/*
 * Plays the authored live events from start to finish and checks scores, tasks and rewards. Each
 * test wraps an event in a HostedEvent, fires its triggers as the service would and reads the
 * outcome from the event, its variables or the player's inventory. Amounts reach the triggers
 * through EventParameters, which must be set before firing, and the time comes from the host's
 * clock.
 */
namespace OskelShared.Tests;

/// <summary>The game's live events, played.</summary>
public sealed class EventContentTests : IDisposable
{
    /// <summary>
    /// The clock is fixed so that rules about days do not depend on when the tests run.
    /// </summary>
    private readonly TestHost host = new() { UtcNow = new(2026, 5, 4, 7, 30, 0, TimeSpan.Zero) };
    private readonly TestContent content = GameContent.Register();
    private readonly PersistentPlayer player = new();

    public void Dispose()
    {
        content.Dispose();
        host.Dispose();
    }

    [Fact]
    public void A_tournament_counts_kilometres_raiders_and_seeds()
    {
        var tide = new HostedEvent("events/MothTide", player);
        player.Give(GameContent.Store.Get<Item>("items/LanternSeed"), 4);

        tide.Happens(e => e.StartedMissionTrigger, t => t.StartedMissionTrigger);
        // Twenty runs of 0.125 make exactly 2.5 kilometres, worth 25 points. One run is worth
        // 1.25, so dropping fractions at each run would lose 5 points.
        for (var i = 0; i < 20; i++)
            Run(tide, 0.125f);
        tide.Happens(e => e.DefeatedEnemyTrigger, t => t.DefeatedEnemyTrigger);
        tide.Happens(e => e.CompletedMissionTrigger, t => t.CompletedMissionTrigger);

        // The terms are the distance, one defeated enemy and the four seeds at 3 points apiece.
        Assert.Equal(25 + 5 + 12, tide.Score);
    }

    [Fact]
    public void Four_daily_tasks_are_dealt_anew_and_count_once()
    {
        var lights = new HostedEvent("events/LightsAlongTheRoad", player);
        lights.Content.EventStartedForPlayerTrigger!.Fire(lights);
        lights.Content.CustomActions[0].Trigger!.Fire(lights);
        // Four is the total after the start trigger and the custom action, so an earlier deal may
        // not remain beside the new one.
        Assert.Equal(4, lights.Tasks.Count);

        // The runs add up to about 6 kilometres in small steps. The score must still end at 1, so
        // later runs may not count a finished task again.
        for (var i = 0; i < 60; i++)
            Run(lights, 0.1f);

        Assert.Equal(1, lights.Score);
        Assert.NotEqual("", ((StringValue)lights.GetValue(GameContent.Store.Get<VariableDefinition>("variables/TaskTitle"))!).Value);
    }

    /// <summary>
    /// The task is withheld when the player is at level 30 and the gear at level 20; one level less
    /// in either brings it back.
    /// </summary>
    [Theory]
    [InlineData(30, 20, false)]
    [InlineData(30, 19, true)]
    [InlineData(29, 20, true)]
    public void Getting_better_is_dealt_only_to_a_player_who_can(int playerLevel, int gearLevel, bool isDealt)
    {
        player.PlayerLevel = playerLevel;
        player.Give(GameContent.Store.Get<Gear>("gear/GaleCleats"), level: gearLevel);
        var lights = new HostedEvent("events/LightsAlongTheRoad", player);
        var dealt = new HashSet<string?>();
        // One deal holds just some of the tasks, so the names of sixty deals are gathered before
        // judging that one is missing.
        for (var deal = 0; deal < 60; deal++)
        {
            lights.Content.CustomActions[0].Trigger!.Fire(lights);
            dealt.UnionWith(lights.Tasks.Select(task => task.Content!.Name));
        }

        Assert.Equal(isDealt, dealt.Contains("GetBetter"));
        // Keeps the withheld case from passing merely because nothing was dealt.
        Assert.Contains("Finish2Missions", dealt);
    }

    [Fact]
    public void The_calendar_counts_each_day_once()
    {
        var calendar = new HostedEvent("events/KitRoomCalendar", player);
        calendar.Content.EventStartedForPlayerTrigger!.Fire(calendar);
        var days = Assert.Single(calendar.Tasks);

        LogIn();
        Assert.Equal(1, days.Points);
        host.UtcNow += TimeSpan.FromDays(1);
        // The two logins on the second day add a single point, giving 2 in all.
        LogIn();
        LogIn();

        Assert.Equal(2, days.Points);

        void LogIn() => calendar.Content.PlayerLoginTrigger!.Fire(calendar);
    }

    [Fact]
    public void A_strong_mission_gives_more_pulses()
    {
        var pulses = new HostedEvent("events/Pulses", player);
        pulses.Content.StartedMissionTrigger!.Fire(pulses);
        EventParameters.DamageAmount = new FloatValue(400);
        pulses.Content.SkillDealtDamageTrigger!.Fire(pulses);
        EventParameters.HealAmount = new FloatValue(100);
        pulses.Content.SkillHealTrigger!.Fire(pulses);

        pulses.Content.CompletedMissionTrigger!.Fire(pulses);

        // The total is one higher than the pulses earned by skills: 400 damage earns one, while
        // 100 healing is not enough for any.
        Assert.Equal((2, 1, 0), (pulses.Read("TotalPulses"), pulses.Read("DamagePulses"), pulses.Read("RestorePulses")));
        Assert.Equal(2, player.Inventory.GetItemInstances(GameContent.Store.Get<Item>("items/Pulse")).Sum(instance => instance.Quantity));
    }

    [Fact]
    public void Pulses_count_the_fraction_of_every_hit()
    {
        var pulses = new HostedEvent("events/Pulses", player);
        pulses.Content.StartedMissionTrigger!.Fire(pulses);

        // Fractions have to add up across hits: 12 × 33.6 is 403.2 and reads as 403, whereas
        // cutting each hit to 33 would give 396. Likewise 5 × 12.9 reads as 64, not 60, and 28 ×
        // 5.5 is 154, not 140.
        Repeat(12, pulses.Content.SkillDealtDamageTrigger!, () => EventParameters.DamageAmount = new FloatValue(33.6f));
        Repeat(5, pulses.Content.SkillBlockDamageTrigger!, () => EventParameters.BlockAmount = new FloatValue(12.9f));
        Repeat(28, pulses.Content.SkillHealTrigger!, () => EventParameters.HealAmount = new FloatValue(5.5f));
        pulses.Content.CompletedMissionTrigger!.Fire(pulses);

        Assert.Equal((403, 64, 154), (pulses.Read("DamageTotal"), pulses.Read("DefenseTotal"), pulses.Read("RestoreTotal")));
        Assert.Equal((1, 1, 1, 4), (pulses.Read("DamagePulses"), pulses.Read("DefensePulses"), pulses.Read("RestorePulses"), pulses.Read("TotalPulses")));

        void Repeat(int times, ITrigger<IEternalGameEventContext> trigger, Action setAmount)
        {
            // Set once for the whole series, since the amount stays in place between firings.
            setAmount();
            for (var i = 0; i < times; i++)
                trigger.Fire(pulses);
        }
    }

    private static void Run(HostedEvent gameEvent, float kilometres)
    {
        EventParameters.DistanceTraveledKilometers = new FloatValue(kilometres);
        gameEvent.Happens(e => e.PlayerDistanceTraveledTrigger, t => t.PlayerDistanceTraveledTrigger);
    }
}
