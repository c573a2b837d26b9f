/*
 * Tests the timed events: when they appear and vanish, how missions, raiders, steps and logins
 * score, and which rewards can be claimed. Most tests start a service, move its clock to a chosen
 * moment, act on the player through Live and read the event back with Find, which asks the service
 * as a client would. The clock decides which window applies, so the order of clock moves and
 * actions matters. Moments are written as text and read as UTC by At.
 */
using System.Globalization;

namespace Trailvex.Server.Tests;

/// <summary>Monday, 4 May 2026, is the day on which the service's clock starts; each test brings a service of its own.</summary>
public sealed class EventTests
{
    /// <summary>Moth Tide: Thursday 18:00 to Monday 06:00, rewards for 48 hours more.</summary>
    [Theory]
    [InlineData("2026-05-07 17:59", false, false)]
    [InlineData("2026-05-07 18:00", true, true)]
    [InlineData("2026-05-11 06:00", true, true)]
    [InlineData("2026-05-11 06:01", false, true)]
    [InlineData("2026-05-13 06:00", false, true)]
    [InlineData("2026-05-13 06:01", false, false)]
    public async Task A_tournament_scores_in_its_window_and_pays_until_it_vanishes(string moment, bool scores, bool isThere)
    {
        await using var service = await TestService.Start();
        var ada = await service.NewPlayer();
        // For moments after this one, the player has already met the event while it ran. For
        // earlier ones nothing happens, as the clock would otherwise have to go back.
        await Seen(service, ada, "2026-05-09 12:00", onlyBefore: moment);
        service.Clock.MoveTo(At(moment));
        await ada.LogIn();

        var before = await Find(ada, "MothTide");
        await ada.Live(player => player.OnEnemyDefeated());
        var after = await Find(ada, "MothTide");

        Assert.Equal(isThere, before is not null);
        // One defeated enemy is worth five points inside the window. An event that isn't listed
        // counts as 0, so the difference also works before the start and after the end. The cases
        // show that the closing minute itself still counts: 06:00 scores, 06:01 doesn't.
        Assert.Equal(scores ? 5 : 0, (after?.Score ?? 0) - (before?.Score ?? 0));
    }

    [Theory]
    [InlineData("WheelWeek", "2026-05-04 05:59", false)]
    [InlineData("WheelWeek", "2026-05-04 06:00", true)]
    [InlineData("LightsAlongTheRoad", "2026-05-05 07:59:59", true)]
    [InlineData("LightsAlongTheRoad", "2026-05-05 07:59:59.5", true)] // between two days
    [InlineData("KitRoomCalendar", "2026-05-31 23:59:59", true)]
    [InlineData("PlantAHedgerow", "2026-05-16 00:00", false)]
    public async Task Daily_weekly_and_monthly_events_come_and_go(string name, string moment, bool isThere)
    {
        // The service is started with its clock already at the moment instead of being moved
        // there, so no earlier time has left any trace.
        var clock = new ServiceClock(At(moment));
        await using var service = await TestService.Start(options => options with { Time = clock });
        var ada = await service.NewPlayer();

        Assert.Equal(isThere, await Find(ada, name) is not null);
    }

    [Fact]
    public async Task A_mission_over_the_turn_of_the_week_keeps_its_pulses()
    {
        // Sunday, two minutes before midnight. The mission is started in one week and completed in
        // the next.
        var clock = new ServiceClock(At("2026-05-10 23:58"));
        await using var service = await TestService.Start(options => options with { Time = clock });
        var ada = await service.NewPlayer();
        await ada.Live(async player =>
        {
            await player.OnMissionStarted();
            // OnSkillDealtDamage takes no arguments: the amount is handed over through
            // EventParameters and has to be set first.
            EventParameters.DamageAmount = new FloatValue(400);
            await player.OnSkillDealtDamage();
        });

        clock.MoveTo(At("2026-05-11 00:02"));
        await ada.Live(player => player.OnMissionCompleted());

        Assert.Equal(2, await Pulses(service, ada));
    }

    [Fact]
    public async Task An_event_whose_schedule_has_changed_reacts_once()
    {
        await using var service = await TestService.Start();
        var ada = await service.NewPlayer();
        // The result is not needed. Listing the events first means the player has the event before
        // its stored start is altered below.
        await Find(ada, "Pulses");

        await service.World.Players.Use(ada.Id, async call =>
        {
            var known = call.Player.Events.Current.Single(gameEvent => ((GameData)gameEvent.Content!).Name == "Pulses");
            // The start is shifted both in memory and in the database row, so that the two agree
            // on a schedule that differs from the content's.
            known.StartTimeUtc -= TimeSpan.FromDays(1);
            call.Sql.Execute("UPDATE events SET window_start = window_start - 1 WHERE context = $1", known.ContextId);
            await call.Player.OnMissionCompleted();
        });

        // One Pulse for one completed mission. If the event were present under both its old and
        // its new schedule, there would be two.
        Assert.Equal(1, await Pulses(service, ada));
    }

    [Fact]
    public async Task Rank_rewards_are_paid_after_the_event_has_ended()
    {
        await using var service = await TestService.Start();
        service.Clock.MoveTo(At("2026-05-08 12:00"));
        TestPlayer[] players = [await service.NewPlayer(), await service.NewPlayer(), await service.NewPlayer(), await service.NewPlayer()];
        // The players defeat 3, 2, 2 and 0 raiders. The minute between them gives the two equal
        // scores different times, which must not separate their ranks.
        foreach (var (player, raiders) in players.Zip([3, 2, 2, 0]))
        {
            for (var i = 0; i < raiders; i++)
                await player.Live(state => state.OnEnemyDefeated());
            service.Clock.Advance(TimeSpan.FromMinutes(1));
        }
        var tide = (await Find(players[0], "MothTide"))!;
        var board = await players[3].Call<GetGameEventLeaderboardResponse>(
            "GetGameEventLeaderboard",
            new GetGameEventLeaderboardRequest { GameEventId = tide.ContentId });
        // Equal scores share a rank and the next one is skipped: 1, 2, 2, 4. The player without a
        // score, who asks for the board, is listed too but is not among the three participants
        // counted below.
        Assert.Equal(
            [(players[0].Id, 1), (players[1].Id, 2), (players[2].Id, 2), (players[3].Id, 4)],
            board.LeaderboardEntries!.Select(entry => (entry.TitlePlayerId, entry.Rank)));
        Assert.Equal(3, board.TotalParticipantCount);

        // The first rank is already held, but rank rewards can't be claimed while the event runs.
        Assert.Equal(PlayFabErrorCode.InvalidRequest, await Claim(players[0], 0));
        service.Clock.MoveTo(At("2026-05-11 07:00"));
        foreach (var player in players)
            await player.LogIn();

        // An hour after the end each claim tests one rule: the winner is paid, a second claim is
        // refused, rank 2 can't take the first entry but does get the second, and a player without
        // points gets nothing.
        Assert.Equal(PlayFabErrorCode.Success, await Claim(players[0], 0));
        Assert.Equal(PlayFabErrorCode.InvalidRequest, await Claim(players[0], 0));
        Assert.Equal(PlayFabErrorCode.InvalidRequest, await Claim(players[1], 0));
        Assert.Equal(PlayFabErrorCode.Success, await Claim(players[2], 1));
        Assert.Equal(PlayFabErrorCode.InvalidRequest, await Claim(players[3], 2));
        Assert.Equal(
            20,
            await players[0].Look(state =>
                state.Inventory.GetCurrencyAmount(
                    SharedGameDataControllerProvider.Instance.GetAllOfType<VirtualCurrency>().Find(currency => currency.CurrencyCode == "MD")!)));

        async Task<PlayFabErrorCode> Claim(TestPlayer player, int entry)
        {
            // Looks the event up again for each claim and takes the entry by its position in the
            // list of rank rewards, so 0 is the reward for the first rank.
            var gameEvent = (await Find(player, "MothTide"))!;
            return await player.CodeOf(
                "ClaimGameEventRewards",
                new ClaimEventRewardsRequest { EventContextId = gameEvent.ContextId, RewardEntryId = gameEvent.RankBasedRewards[entry].RewardEntryId });
        }
    }

    /// <summary>Moth Tide has ended an hour ago and Wheel Week runs. One Raider earns the first rank, but no score tier.</summary>
    [Theory]
    [InlineData(0, "WheelWeek")]
    [InlineData(1, "MothTide")]
    public async Task A_finished_event_is_listed_first_only_while_it_has_something_to_claim(int raiders, string first)
    {
        await using var service = await TestService.Start();
        // One hour before Moth Tide ends, so the raiders below still score.
        service.Clock.MoveTo(At("2026-05-11 05:00"));
        var ada = await service.NewPlayer();
        var tide = (await Find(ada, "MothTide"))!;
        for (var i = 0; i < raiders; i++)
            await ada.Live(player => player.OnEnemyDefeated());
        service.Clock.MoveTo(At("2026-05-11 07:00"));

        Assert.Equal(first, await FirstListed());
        var board = await ada.Call<GetGameEventLeaderboardResponse>(
            "GetGameEventLeaderboard", new GetGameEventLeaderboardRequest { GameEventId = tide.ContentId });
        // A player without a score doesn't appear on the board: no raiders give no entries, one
        // raider gives one.
        Assert.Equal(raiders, board.LeaderboardEntries!.Count);

        // The code is ignored on purpose: with one raider the claim uses up the reward, and with
        // none there is nothing to claim. In both cases Wheel Week must come first afterwards.
        await ada.CodeOf(
            "ClaimGameEventRewards", new ClaimEventRewardsRequest { EventContextId = tide.ContextId, RewardEntryId = tide.RankBasedRewards[0].RewardEntryId });
        Assert.Equal("WheelWeek", await FirstListed());

        // Other events may be listed as well. Only which of these two comes first matters.
        async Task<string> FirstListed() => (await ada.Call<GetGameEventsResponse>("GetGameEvents", new GetGameEventsRequest())).GameEvents
            .Select(gameEvent => ((GameData)gameEvent.Content!).Name).First(name => name is "MothTide" or "WheelWeek");
    }

    /// <summary>Two finished missions and one that is left, which earn more points than the rows' bars can show.</summary>
    [Theory]
    [InlineData("MothTide", "2026-05-08 06:00", new[] { 1025, 350, 12 })]
    [InlineData("WheelWeek", "2026-05-05 06:00", new[] { 20, 10 })]
    [InlineData("WheelWeek", "2026-05-05 08:50", new[] { 20, 5 })]
    public async Task An_events_score_is_the_sum_of_its_rows(string name, string moment, int[] rows)
    {
        await using var service = await TestService.Start();
        service.Clock.MoveTo(At(moment));
        var ada = await service.NewPlayer();
        var seed = SharedGameDataControllerProvider.Instance.GetAllOfType<Item>().Find(item => item.Name == "LanternSeed")!;
        // The missions cover 50.66 + 50.66 + 1.27 = 102.59 km, which fits the 1025 points of Moth
        // Tide's first row at ten a kilometre, rounded down. Seventy raiders at five points make
        // the 350 of the second.
        await Mission(50.66, 70, 3);
        await Mission(50.66, 0, 1);
        await Mission(1.27, 0, 0, isLeft: true);

        var gameEvent = (await Find(ada, name))!;
        Assert.Equal(rows, gameEvent.Tasks.Select(task => task.Points));
        Assert.Equal(rows.Sum(), gameEvent.Score);

        async Task Mission(double kilometres, int raiders, int seeds, bool isLeft = false)
        {
            await ada.Live(player => player.OnMissionStarted());
            // Each mission takes twelve minutes. Begun at 08:50, the first two end at 09:02 and
            // 09:14, and Wheel Week's second row then has 5 points instead of the 10 for a start
            // at 06:00.
            service.Clock.Advance(TimeSpan.FromMinutes(12));
            await ada.Live(async player =>
            {
                // Only half the distance is reported before the end. The other half follows the
                // completion below and must still be credited, also for a mission that is left.
                await player.AddRunDistance(DistanceValue.FromKilometers(kilometres / 2));
                for (var i = 0; i < raiders; i++)
                    await player.OnEnemyDefeated();
                if (seeds > 0)
                    await player.RewardItem(seed, seeds, "");
                if (!isLeft)
                    await player.OnMissionCompleted();
                await player.AddRunDistance(DistanceValue.FromKilometers(kilometres / 2)); // the rest is credited after the mission's end
            });
        }
    }

    [Fact]
    public async Task Daily_tasks_are_dealt_anew_only_until_one_is_claimed()
    {
        await using var service = await TestService.Start();
        var ada = await service.NewPlayer();
        var deal = new ExecuteGameEventCustomActionRequest { GameEventId = (await Find(ada, "LightsAlongTheRoad"))!.ContentId, CustomActionId = "DealTasks" };
        Assert.Equal(PlayFabErrorCode.Success, await ada.CodeOf("ExecuteCustomActionOnGameEvent", deal));

        // Read again after the deal, because dealing replaces the tasks and the claim below needs
        // the ids of the current ones.
        var daily = (await Find(ada, "LightsAlongTheRoad"))!;
        var task = daily.Tasks[0];
        await ada.Live(player =>
        {
            // Gives the stored task just enough points for its first reward, without playing.
            // HasChanged is set by hand because the points are added directly to the task.
            var stored = player.Events.Find(daily.ContextId);
            stored.Tasks[0].AddPoints(task.TaskRewards[0].ScoreRequiredToClaim);
            stored.HasChanged = true;
            return FrameTask.CompletedTask;
        });
        await ada.Call<ClaimEventRewardsResponse>("ClaimGameEventRewards", new ClaimEventRewardsRequest
        {
            EventContextId = daily.ContextId,
            EventTaskContextId = task.ContextId,
            RewardEntryId = task.TaskRewards[0].RewardEntryId,
        });

        // The same request that succeeded before is now refused, and the tasks keep their ids, so
        // a player can't claim a reward and then draw new tasks.
        Assert.Equal(PlayFabErrorCode.ActionGroupNotFound, await ada.CodeOf("ExecuteCustomActionOnGameEvent", deal));
        Assert.Equal(daily.Tasks.Select(dealt => dealt.ContextId), (await Find(ada, "LightsAlongTheRoad"))!.Tasks.Select(kept => kept.ContextId));
    }

    [Fact]
    public async Task The_calendar_gives_a_day_for_each_day()
    {
        await using var service = await TestService.Start();
        var ada = await service.NewPlayer();
        await ada.LogIn();
        service.Clock.Advance(TimeSpan.FromDays(1));
        await ada.LogIn();
        var calendar = (await Find(ada, "KitRoomCalendar"))!;
        var days = Assert.Single(calendar.Tasks);
        // Points stand for days with a login: two dates give 2.
        Assert.Equal(2, days.Points);
        Assert.Contains(At("2026-06-01 00:00").ToUnixTimeSeconds(), calendar.VariablesData.IntegerValues.Values); // when the list ends

        var claim = new ClaimEventRewardsRequest { EventContextId = calendar.ContextId, EventTaskContextId = days.ContextId };
        // The order matters: day 2 is refused the second time because it has been claimed, and day
        // 3 because only two days have been reached.
        foreach (var (day, code) in new[]
        {
            (1, PlayFabErrorCode.Success),
            (2, PlayFabErrorCode.Success),
            (2, PlayFabErrorCode.InvalidRequest),
            (3, PlayFabErrorCode.InvalidRequest),
        })
        {
            // The same request object is used throughout, with only the entry changed. Entries are
            // found by the day they require.
            claim.RewardEntryId = days.TaskRewards.Single(entry => entry.ScoreRequiredToClaim == day).RewardEntryId;
            Assert.Equal(code, await ada.CodeOf("ClaimGameEventRewards", claim));
        }
        Assert.Equal(
            [1, 2],
            (await Find(ada, "KitRoomCalendar"))!.Tasks[0].TaskRewards.Where(entry => entry.Claimed).Select(entry => entry.ScoreRequiredToClaim).Order());
    }

    [Fact]
    public async Task Clients_run_only_what_an_event_offers_them()
    {
        await using var service = await TestService.Start();
        var ada = await service.NewPlayer();
        var steps = (await Find(ada, "Steps"))!;
        var shell = SharedGameDataControllerProvider.Instance.GetAllOfType<Gear>().Find(gear => gear.Name == "CairnShell")!;

        Assert.Equal(PlayFabErrorCode.ActionGroupNotFound, await ada.CodeOf("ExecuteCustomActionOnGameEvent", Action("Unknown")));
        // The action exists, but the values don't fit what it offers: first an integer named
        // Sparks, then a Tier sent as text instead of an integer.
        Assert.Equal(
            PlayFabErrorCode.ActionGroupNotFound,
            await ada.CodeOf("ExecuteCustomActionOnGameEvent", Action("LockInGoal", request => request.IntegerValues["Sparks"] = 1000)));
        Assert.Equal(
            PlayFabErrorCode.ActionGroupNotFound,
            await ada.CodeOf("ExecuteCustomActionOnGameEvent", Action("LockInGoal", request => request.StringValues["Tier"] = "3")));
        // The refused actions must not have stored any of the values they carried.
        Assert.Equal(0, (await ada.Call<GetGameEventsResponse>("GetGameEvents", new GetGameEventsRequest())).PlayerVariableValues.Count);

        var answer = await ada.Call<ExecuteGameEventCustomActionResponse>("ExecuteCustomActionOnGameEvent", Action("LockInGoal", request =>
        {
            request.WriteValue("Tier", new IntValue(3));
            request.WriteValue("Gear", new GearValue(shell));
        }));

        var reward = Assert.Single(Assert.Single(answer.UpdatedGameEvents!).ScoreBasedRewards);
        // The chosen tier and gear shape the reward: 9000 steps to reach, and 15 experience for
        // the very gear that was sent.
        Assert.Equal((9000, 15, shell.Id), (reward.ScoreRequiredToClaim, Assert.Single(reward.GearExpRewards!).Quantity, reward.GearExpRewards![0].GearId));
        Assert.Equal(2, answer.PlayerVariableValues.Count);

        ExecuteGameEventCustomActionRequest Action(string id, Action<ExecuteGameEventCustomActionRequest>? fill = null)
        {
            var request = new ExecuteGameEventCustomActionRequest { GameEventId = steps.ContentId, CustomActionId = id };
            fill?.Invoke(request);
            return request;
        }
    }

    [Fact]
    public async Task Steps_count_once_whatever_the_phone_sends()
    {
        await using var service = await TestService.Start();
        var ada = await service.NewPlayer();

        // Each pair is a counter reading and its time in seconds relative to the service's clock.
        // Send returns the running total, so each line builds on the ones before it and their
        // order can't be changed.
        Assert.Equal(0ul, await Send((5000, -60)));                                  // a single sample is only a baseline
        Assert.Equal(200ul, await Send((5000, -60), (5100, -30), (5200, 0)));
        Assert.Equal(200ul, await Send((5000, -60), (5100, -30), (5200, 0)));         // the whole batch again
        service.Clock.Advance(TimeSpan.FromMinutes(2));
        Assert.Equal(300ul, await Send((5200, -120), (5250, -60), (5300, -30)));      // continues from the last sample
        // From 5300 the counter falls to 10, which adds nothing. Only the rise from 10 to 50
        // counts: 300 + 40 = 340.
        Assert.Equal(340ul, await Send((5300, -30), (10, -20), (50, -10)));           // the phone has restarted
        service.Clock.Advance(TimeSpan.FromMinutes(2));
        // The jump from 50 to 900,000 adds nothing, as the batch doesn't continue from the last
        // sample. Only the 50 steps within it count.
        Assert.Equal(390ul, await Send((900_000, -60), (900_050, -40)));              // another phone
        // 99,949 steps in ten seconds are cut to 80, which is eight a second.
        Assert.Equal(470ul, await Send((900_050, -40), (999_999, -30)));              // capped at a plausible step rate
        Assert.Equal(470ul, await Send((999_999, -30), (1_000_100, 90)));             // a timestamp in the future
        Assert.Equal(470, (await Find(ada, "Steps"))!.Score);

        async Task<ulong> Send(params (int Count, int Seconds)[] samples) => (await ada.Call<RegisterStepSamplesResponse>(
            "RegisterStepCountSamples",
            new RegisterStepSamplesRequest
            {
                SessionTicket = ada.Ticket,
                Samples =
            [
                .. samples.Select(sample => new StepCountSample { StepCount = sample.Count, Timestamp = service.Clock.GetUtcNow().AddSeconds(sample.Seconds) }),
            ],
            })).TotalStepCount;
    }

    [Theory]
    [InlineData(3500, 2)]
    [InlineData(2, 0)]
    public void Samples_that_lie_close_together_count_no_more_steps_than_their_time_allows(int count, int steps)
    {
        var start = TestDefaults.Start;
        // One step every 100 microseconds. At eight steps a second, 3500 samples span 0.3499
        // seconds and allow 2.8 steps, so 2 count; two samples allow far less than one, so 0.
        // Rounding up for each pair of samples would let thousands through.
        var samples = Enumerable.Range(0, count).Select(i => new StepCountSample { StepCount = i, Timestamp = start.AddMicroseconds(100 * i) });

        Assert.Equal(steps, StepSamples.Count(samples, default, start).Steps);
    }

    /// <summary>Moves the clock to a moment and logs the player in. Does nothing unless the moment is before <paramref name="onlyBefore"/>.</summary>
    private static async Task Seen(TestService service, TestPlayer player, string moment, string onlyBefore)
    {
        if (At(moment) >= At(onlyBefore))
            return;
        service.Clock.MoveTo(At(moment));
        await player.LogIn();
    }

    /// <summary>
    /// Asks the service anew each time, so the result is a snapshot and doesn't follow later
    /// changes. It is null if the event isn't listed at the current moment.
    /// </summary>
    private static async Task<GameEventDetail?> Find(TestPlayer player, string name) =>
        (await player.Call<GetGameEventsResponse>("GetGameEvents", new GetGameEventsRequest())).GameEvents.Find(gameEvent =>
            ((GameData)gameEvent.Content!).Name == name);

    private static Task<int> Pulses(TestService service, TestPlayer player)
    {
        // The total goes over all stacks of the item, so it doesn't matter how the Pulses are
        // spread in the inventory.
        var pulse = service.World.Content.All<Item>().Single(item => item.Name == "Pulse");
        return player.Look(state => state.Inventory.GetItemInstances(pulse).GetTotalQuantity());
    }

    /// <summary>
    /// The texts carry no offset. Without AssumeUniversal they would be read in the time zone of
    /// the computer running the tests, and the window limits would shift.
    /// </summary>
    private static DateTimeOffset At(string moment) => DateTimeOffset.Parse(moment, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal);
}
