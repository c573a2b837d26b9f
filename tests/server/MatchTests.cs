/*
 * Plays matches over test connections, from the lobby through the run to the rewards, and checks
 * who has a place, what distance counts and what is credited. Tests advance a clock with Pass, so
 * a phase is reached by counting seconds: a lobby counts down from ten, and tests that need the
 * run wait longer than that. NewRunner supplies a joined and connected player. Ask runs code
 * within a match, which lets Disconnect and Reconnect wait until the match has dealt with a change
 * before the clock moves on. Results are then read from received records, client calls or the
 * player's state.
 */
namespace Trailvex.Server.Tests;

public sealed class MatchTests(ServiceTest.Shared shared) : RoomTest(shared)
{
    [Fact]
    public async Task A_match_goes_from_its_lobby_to_the_rewards()
    {
        var ada = await Service.NewPlayer();
        var match = await Join(ada);
        using var connection = await TestConnection.Open(Service, ada, match.MatchId!);
        await PlayToTheEnd(connection);

        // Answers to commands are left out, because the checks below depend on the position of the
        // records that the match sends by itself.
        var records = connection.Received.FindAll(record => record is not ServerCommandResult);
        Assert.Equal(match.ContentDefinitionId, Assert.IsType<PlayerListDetail>(records[0]).ContentDefinitionId);
        Assert.Equal([10, 9, 8, 7, 6, 5, 4, 3, 2, 1], records.OfType<LobbyStatusDetail>().Select(status => status.LobbyTimer.TotalSeconds));
        // One player and two bots make the three that the run status shows below.
        Assert.Equal(2, records.OfType<PlayerJoinDetail>().Count(join => join.Player!.IsBot));

        var lobbyEnd = records.FindIndex(record => record is LobbyEndDetail);
        Assert.Equal(3, Assert.IsType<BattleRunStatusDetail>(records[lobbyEnd + 1]).Players.Count);
        Assert.True(records.FindIndex(record => record is IntroObjectiveDetail) > lobbyEnd);

        var end = Assert.Single(records.OfType<GameEndDetail>());
        var rewards = await ada.Call<GetRunRewardsResponse>("GetRunRewardsForMatchId", new GetRunRewardsRequest { MatchId = match.MatchId });
        Assert.NotEmpty(end.Rewards);
        // The rewards that are asked for later must be those of the end record. They are different
        // objects, so type and quantity are compared.
        Assert.Equal(end.Rewards.Select(reward => (reward.GetType(), reward.Quantity)), rewards.Rewards!.Select(reward => (reward.GetType(), reward.Quantity)));
        // The two agree because the player is new and has no experience from anywhere else.
        Assert.Equal(await ada.Look(player => player.PlayerExp), Assert.Single(rewards.PlayerExpRewards!).PlayerExp);
        Assert.Equal((end.EnemiesDefeated, end.Points), (rewards.EnemiesDefeated, rewards.Points));
        Assert.Equal(1, await ada.Look(player => player.GetCurrentStatisticValue(BuiltInStatistic.MissionsCompleted)));
    }

    [Fact]
    public async Task A_worn_collectible_counts_the_enemies_of_every_run()
    {
        var ada = await Service.NewPlayer();
        await Service.World.Players.Use(ada.Id, async call =>
        {
            var bell = Content<Gear>("TideBell");
            await call.Player.SetRoleAndGear(bell.Role!, (await call.Player.Inventory.GrantItem(bell, "test", 1))[0]);
            // The number is the total of the match so far and not an addition. The second call for
            // "first" therefore adds 3 - 2 = 1, and with the 4 of the other match the collectible
            // has 7, not 9.
            await RunRecords.Credit(call, new() { MatchId = "first", EnemiesDefeated = 2 }, completed: false);
            await RunRecords.Credit(call, new() { MatchId = "first", EnemiesDefeated = 3 }, completed: true);
            await RunRecords.Credit(call, new() { MatchId = "second", EnemiesDefeated = 4 }, completed: true);
        });

        Assert.Equal(7ul, await ada.Look(player => player.EquippedGear.GetGearNftDetails()?.Skill1Effect));
    }

    [Fact]
    public async Task Solo_players_of_one_area_share_a_match_until_it_is_full()
    {
        var players = await Task.WhenAll(Enumerable.Range(0, 4).Select(_ => Service.NewPlayer()));

        var matches = new List<JoinMatchResponse>();
        // Joins one after the other, so that the first three fill a match and the fourth finds it
        // full.
        foreach (var player in players)
            matches.Add(await Join(player));

        Assert.Equal(matches[0].MatchId, Assert.Single(matches.Take(3).Select(match => match.MatchId).Distinct()));
        Assert.NotEqual(matches[0].MatchId, matches[3].MatchId);
        Assert.Equal(
            matches[0].MatchId,
            (await players[0].Call<JoinMatchResponse>("GetMatchById", new GetMatchByIdRequest { MatchId = matches[0].MatchId })).MatchId);
        // Someone without a place gets a different code from the one for an id that no match has.
        Assert.Equal(
            PlayFabErrorCode.MatchmakingMemberProfileInvalid,
            await players[3].CodeOf("GetMatchById", new GetMatchByIdRequest { MatchId = matches[0].MatchId }));
        Assert.Equal(
            PlayFabErrorCode.MatchmakingMatchNotFound,
            await players[0].CodeOf("GetMatchById", new GetMatchByIdRequest { MatchId = Guid.NewGuid().ToString() }));
    }

    [Fact]
    public async Task A_short_loss_of_the_connection_goes_unnoticed_and_a_long_one_costs_no_distance()
    {
        var (ada, bo) = (await Service.NewPlayer(), await Service.NewPlayer());
        var match = (await Join(ada)).MatchId!;
        Assert.Equal(match, (await Join(bo)).MatchId);
        // The second player stays connected throughout. This keeps a human in the match and shows
        // what others are told about the absence.
        using var watching = await TestConnection.Open(Service, bo, match);
        var (running, track) = (await TestConnection.Open(Service, ada, match), new TestTrack());
        await Pass(20, watching);
        var before = await RunFor(running, track, 30, start: true);
        // Thirty seconds at 10 km/h are 30 * 10 / 3600 = 0.083 km.
        Assert.InRange(before, 0.07, 0.09);

        // Drops the joins of the lobby, which would otherwise be found by the check that nobody
        // has left or joined.
        watching.Forget();
        await Disconnect(running, ada, match);
        await Pass(4, watching);
        running = await Reconnect(ada, match);
        Assert.IsType<PlayerListDetail>(await running.Get<BaseJsonObject>());
        // Goes on for six seconds after the return, so that a late announcement of the short
        // absence would still be seen.
        await Pass(6, watching);
        Assert.DoesNotContain(watching.Received, record => record is PlayerLeaveDetail or PlayerJoinDetail);

        await Disconnect(running, ada, match);
        // A minute is long enough for the absence to be announced, and so the return is announced
        // too.
        await Pass(60, watching);
        Assert.Equal(ada.Id, (await watching.Get<PlayerLeaveDetail>()).Player!.TitleId);
        using var returned = await Reconnect(ada, match);
        Assert.IsType<PlayerListDetail>(await returned.Get<BaseJsonObject>());
        await Pass(1, returned);
        Assert.Equal(ada.Id, (await watching.Get<PlayerJoinDetail>()).Player!.TitleId);
        // The same track goes on where it stopped. The new run adds another 0.083 km to the
        // distance from before the loss and doesn't start again at zero.
        Assert.InRange(await RunFor(returned, track, 30, start: true), before + 0.07, before + 0.09);
    }

    [Fact]
    public async Task Whoever_comes_back_to_the_lobby_too_late_still_runs_with_the_others()
    {
        var (_, match, watching) = await NewRunner();
        using var connection = watching;
        var ada = await Service.NewPlayer();
        Assert.Equal(match, (await Join(ada)).MatchId);
        await Disconnect(await TestConnection.Open(Service, ada, match), ada, match);
        // Fifteen seconds of absence are enough for the leave to be announced and for a bot to get
        // the place.
        await Pass(15, watching);
        Assert.Equal(ada.Id, (await watching.Get<PlayerLeaveDetail>()).Player!.TitleId);
        // From here on the watcher holds just what follows the return, so the bot's leave further
        // down can't be mixed up with the player's own.
        watching.Forget();

        using var late = await Reconnect(ada, match);
        await Pass(5, watching, late);

        Assert.Contains(ada.Id, (await watching.Get<BattleRunStatusDetail>(status => status.Players.Count > 0)).Players.Select(player => player.TitleId));
        Assert.Contains(late.Received, record => record is BattleRunStatusDetail);
        Assert.Equal(3, (await late.Get<PlayerListDetail>()).Players.Count);
        Assert.True((await watching.Get<PlayerLeaveDetail>()).Player!.IsBot); // the one that had taken the free place
    }

    [Fact]
    public async Task Whoever_comes_back_to_the_lobby_after_the_bots_finds_a_free_place()
    {
        var (_, match, watching) = await NewRunner();
        using var connection = watching;
        var ada = await Service.NewPlayer();
        Assert.Equal(match, (await Join(ada)).MatchId);
        await Disconnect(await TestConnection.Open(Service, ada, match), ada, match);
        // Stops as soon as both bots are there. Waiting out the full time could end the lobby, and
        // this test is about a return while it is still open, as the phase below confirms.
        await Pass(TimeSpan.FromSeconds(15), () => watching.Received.OfType<PlayerJoinDetail>().Count(join => join.Player!.IsBot) == 2, watching);

        using var late = await Reconnect(ada, match);
        await Pass(1, watching, late);

        Assert.Equal(MatchPhase.Lobby, await RoomOf(ada, match).Ask(() => RoomOf(ada, match).Phase));
        Assert.Equal(3, (await late.Get<PlayerListDetail>()).Players.Count);
        // The player's own leave was announced first and must be skipped to find the bot that made
        // room.
        Assert.True((await watching.Get<PlayerLeaveDetail>(leave => leave.Player!.TitleId != ada.Id)).Player!.IsBot);
    }

    [Fact]
    public async Task Whoever_comes_back_to_a_lobby_that_others_have_filled_runs_with_them()
    {
        var (ada, match, connection) = await NewRunner();
        await Disconnect(connection, ada, match);
        await Pass(10);
        var others = new List<TestConnection>();
        // Three newcomers take the three places of the lobby while its first player is away.
        for (var i = 0; i < 3; i++)
        {
            var (_, same, other) = await NewRunner();
            Assert.Equal(match, same);
            others.Add(other);
        }

        using var returned = await Reconnect(ada, match);
        await Pass(15, [returned, .. others]);

        // The returning player doesn't push anybody out and isn't turned away: the run has one
        // more than the usual three.
        Assert.Equal(4, (await returned.Get<BattleRunStatusDetail>()).Players.Count);
        others.ForEach(other => other.Dispose());
    }

    [Fact]
    public async Task A_place_that_nobody_takes_gets_a_bot()
    {
        var (_, match, connection) = await NewRunner();
        using var present = connection;
        // Joins but never opens a connection, so this place must go to a bot just like the one
        // that nobody asked for.
        Assert.Equal(match, (await Join(await Service.NewPlayer())).MatchId);

        await Pass(25, present);

        var bots = present.Received.OfType<PlayerJoinDetail>().Select(join => join.Player!).Where(player => player.IsBot);
        // Bots are counted by id, so a bot that is announced twice still counts once.
        Assert.Equal(2, bots.DistinctBy(bot => bot.TitleId).Count());
        Assert.Equal(3, (await present.Get<BattleRunStatusDetail>()).Players.Count);
    }

    [Fact]
    public async Task No_run_begins_for_a_player_who_leaves_in_the_last_seconds_of_the_lobby()
    {
        var (ada, match, connection) = await NewRunner();
        // Two of the lobby's ten seconds are left when the only player goes.
        await Pass(8, connection);
        await Disconnect(connection, ada, match);

        // Would be more than enough for the countdown to end, had it gone on without anybody
        // there.
        await Pass(10);

        var room = RoomOf(ada, match);
        Assert.Equal(MatchPhase.Lobby, await room.Ask(() => room.Phase));
    }

    [Fact]
    public async Task A_deserted_lobby_does_not_close_before_a_newcomer_arrives()
    {
        var (ada, match, connection) = await NewRunner();
        await Disconnect(connection, ada, match);
        // A minute after the last player has gone, the lobby must still take the next one.
        await Pass(60);
        var bo = await Service.NewPlayer();
        Assert.Equal(match, (await Join(bo)).MatchId);
        // The newcomer has a place but is slow to connect, and the lobby must wait for that as
        // well.
        await Pass(8);

        using var late = await TestConnection.Open(Service, bo, match);

        // Neither the player who left nor any bot is in the list.
        Assert.Single((await late.Get<PlayerListDetail>()).Players);
    }

    [Fact]
    public async Task What_a_mission_does_to_its_course_changes_no_other_match()
    {
        var (ada, match, ending) = await NewRunner();
        await Pass(14, ending);
        // The first match is already running, so this player gets another one.
        var (_, _, staying) = await NewRunner();
        await Pass(14, ending, staying);

        // EndTheGame is reached through its type and not through a match. Ask runs it within the
        // first match, and the test makes sure that the effect stays there.
        await RoomOf(ada, match).Ask(() =>
        {
            ChangeObjectiveIndexTrigger.EndTheGame!();
            return true;
        });
        await PlayToTheEnd(ending);
        // Gives the second match time to show its outro or end, in case the change had reached it
        // too.
        await Pass(10, staying);

        Assert.DoesNotContain(staying.Received, record => record is OutroObjectiveDetail or GameEndDetail);
        ending.Dispose();
        staying.Dispose();
    }

    [Fact]
    public async Task Only_what_a_runner_can_have_run_counts()
    {
        var (_, _, connection) = await NewRunner();
        using var _ = connection;
        // The same command is refused for two reasons in turn: in the lobby there is no run yet,
        // and in the run the tracker has not been initialised.
        Assert.Equal(PlayFabErrorCode.PlayerNotInGame, await connection.CodeOf(new MotionTrackerUpdateCommand(null, null)));
        await Pass(20, connection);
        Assert.Equal(PlayFabErrorCode.EventSinkNotFound, await connection.CodeOf(new MotionTrackerUpdateCommand(null, null)));
        // A distance that the client merely claims is refused; the fixes are what counts.
        Assert.Equal(PlayFabErrorCode.InvalidParams, await connection.CodeOf(new PlayerRunUpdate { Distance = 5 }));

        var track = new TestTrack();
        await connection.Command<MotionTrackerInitializeResult>(new MotionTrackerInitializeCommand(null, null, (string?)null));
        // A single fix gives a starting point but no distance.
        await connection.Command<MotionTrackerUpdateResult>(track.Run(1, Clock.GetUtcNow()));
        // Lets ten seconds pass, so that a track of ten seconds would fit in the time. The zeros
        // below are then due to the fixes themselves: one is invalid, and the others lie an hour
        // ahead or an hour back.
        await Pass(10, connection);
        Assert.Equal(0, await Distance(new([Coordinate.Invalid], null)));
        Assert.Equal(0, await Distance(track.Run(10, Clock.GetUtcNow().AddHours(1))));
        Assert.Equal(0, await Distance(track.Run(10, Clock.GetUtcNow().AddHours(-1))));

        async Task<float> Distance(MotionTrackerUpdateCommand command) =>
            (await connection.Command<MotionTrackerUpdateResult>(command)).TotalDistance.Kilometers;
    }

    [Fact]
    public async Task Readings_that_are_sent_again_count_once()
    {
        var (_, _, connection) = await NewRunner();
        using var _ = connection;
        await Pass(40, connection);
        // Twenty fixes have nineteen gaps of 2.78 m between them, which makes about 0.053 km.
        var readings = new TestTrack().Run(20, Clock.GetUtcNow());

        var distance = await MeasureAnew();
        Assert.InRange(distance, 0.04, 0.06);
        // Initialising the tracker again must not make the service take the same readings for new
        // ones. Counted twice, they would give about 0.106 km.
        Assert.Equal(distance, await MeasureAnew());

        async Task<float> MeasureAnew()
        {
            await connection.Command<MotionTrackerInitializeResult>(new MotionTrackerInitializeCommand(null, null, (string?)null));
            return (await connection.Command<MotionTrackerUpdateResult>(readings)).TotalDistance.Kilometers;
        }
    }

    [Fact]
    public async Task What_was_run_is_credited_once_however_often_it_is_settled()
    {
        var (ada, eve) = (await Service.NewPlayer(), await Service.NewPlayer());
        // The run must still be going when the first player leaves it, or that player would have
        // completed the mission.
        var area = await OpenLongRun(ada, eve);
        var match = (await Join(ada, area)).MatchId!;
        using var watching = await TestConnection.Open(Service, eve, (await Join(eve, area)).MatchId!);
        // The end of this block closes the connection, and that is how the player leaves the run.
        using (var connection = await TestConnection.Open(Service, ada, match))
        {
            await Pass(20, connection);
            var distance = await RunFor(connection, new TestTrack(), 60, start: true);
            // Asks for the profile several times, since a repeated question must not add the
            // distance again.
            for (var i = 0; i < 3; i++)
                Assert.Equal(distance, (await connection.Command<BattlePlayerProfileDetails>(new FetchBattlePlayerProfileDetailsRequest())).TotalDistanceKm, 5);
        }
        // The rest of the match goes on without this player and must not change what was credited.
        await PassUntil(() => !Service.World.Matches.IsRunning(ada.Id));
        await PlayToTheEnd(watching);

        var run = await ada.Call<GetRunRewardsResponse>("GetRunRewardsForMatchId", new GetRunRewardsRequest { MatchId = match });
        // Sixty seconds at 10 km/h are 0.167 km. The statistic must hold the same value once, not
        // once for each time the run was settled.
        Assert.InRange(run.TotalDistanceKm, 0.15, 0.18);
        Assert.Equal(run.TotalDistanceKm, await ada.Look(player => player.GetCurrentStatisticValue(BuiltInStatistic.DistanceTraveled)), 5);
        Assert.Equal(run.EnemiesDefeated, await ada.Look(player => player.GetCurrentStatisticValue(BuiltInStatistic.EnemiesDefeated)));
        // The mission counts for the one who stayed to the end and not for the one who left.
        Assert.Equal((0, 1), (await Completed(ada), await Completed(eve)));

        static Task<double> Completed(TestPlayer player) => player.Look(player => player.GetCurrentStatisticValue(BuiltInStatistic.MissionsCompleted));
    }

    /// <summary>The database is read as the next start after a crash would find it.</summary>
    [Fact]
    public async Task A_run_that_a_crash_interrupts_has_the_enemy_beside_its_rewards()
    {
        var (ada, match, connection) = await NewRunner();
        using var _ = connection;

        await Pass(20, connection);
        var track = new TestTrack();
        // Runs for at most 30 * 10 seconds and stops at the first stored reward. The tracker is
        // initialised in the first part and then kept.
        for (var part = 0; part < 30 && StoredRewards() == 0; part++)
            await RunFor(connection, track, 10, start: part == 0); // bots alone don't always win
        Assert.True(StoredRewards() > 0);
        // StoredEnemies is null while no summary is stored. Null > 0 is false, so the waiting goes
        // on until there is a number.
        await Pass(TimeSpan.FromSeconds(6), () => StoredEnemies() > 0, connection); // the write runs beside the match

        Assert.Equal(1, StoredEnemies());

        int? StoredEnemies() => Service.World.Matches.SummaryOf(ada.Id, match)?.EnemiesDefeated;
        long StoredRewards() => Service.World.Database.Read(sql => sql.Count("SELECT count(*) FROM rewards WHERE match = $1", match));
    }

    [Fact]
    public async Task Who_returns_a_minute_after_the_end_is_still_shown_it()
    {
        var (ada, match, connection) = await NewRunner();
        await PlayToTheEnd(connection);
        // The match closes the connection some time after its end. The return must come after
        // that, over a new connection.
        await PassUntil(() => connection.CloseReason is not null);
        await Pass(30);

        using var again = await TestConnection.Open(Service, ada, match);
        await Pass(5, again);

        Assert.Contains(again.Received, record => record is GameEndDetail);
        // The newcomer gets the end record again and is not sent away at once.
        Assert.Null(again.CloseReason);
    }

    [Fact]
    public async Task A_new_place_settles_the_earlier_one_and_ends_it_for_good()
    {
        var (_, first, watching) = await NewRunner();
        // This player stays in the first match, so that it goes on and can be played to its end
        // after the other has left.
        using var others = watching;
        var ada = await Service.NewPlayer();
        Assert.Equal(first, (await Join(ada)).MatchId);
        using var connection = await TestConnection.Open(Service, ada, first);
        await Pass(14, connection);
        var distance = await RunFor(connection, new TestTrack(), 15, start: true);

        // Joining again while the old connection is open gives up the earlier place. What has been
        // run there must be credited at this point, as Earned shows below.
        Assert.NotEqual(first, (await Join(ada)).MatchId);

        Assert.Equal("", await connection.Closed());
        Assert.Equal(ada.Id, (await watching.Get<PlayerLeaveDetail>()).Player!.TitleId);
        using var again = await TestConnection.Open(Service, ada, first);
        // The reason given on closing must turn into this exception at the client, which tells a
        // place that is gone from a connection that was merely lost.
        Assert.IsType<MatchClosedException>(AuthorizationException.FromCloseReason(await again.Closed()));
        Assert.Equal(PlayFabErrorCode.MatchmakingMemberProfileInvalid, await ada.CodeOf("GetMatchById", new GetMatchByIdRequest { MatchId = first }));
        var settled = await Earned();
        Assert.Equal(distance, settled.Distance, 5);
        await PlayToTheEnd(watching);
        Assert.NotEmpty((await watching.Get<GameEndDetail>()).Rewards);
        // The first match has now ended and paid the player who stayed. The one who left gets
        // nothing more: distance, missions and experience are as they were.
        Assert.Equal(settled, await Earned());

        Task<(double Distance, double Missions, int Exp)> Earned() => ada.Look(player => (
            player.GetCurrentStatisticValue(BuiltInStatistic.DistanceTraveled),
            player.GetCurrentStatisticValue(BuiltInStatistic.MissionsCompleted),
            player.PlayerExp));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task A_match_that_has_ended_or_was_left_before_its_start_is_not_offered_again(bool hasBegun)
    {
        var (ada, match, connection) = await NewRunner();
        using var _ = connection;
        // Stores what a client keeps about its match: the id and the estimated end.
        var data = new Dictionary<string, string?> { ["LastMatchID"] = match, ["LastMatchEstimatedEndTimestamp"] = "20300101000000" };
        await ada.Operate<UpdateUserDataResult>("UpdateUserData", new UpdateUserDataRequest { Data = data });

        if (hasBegun)
        {
            await PlayToTheEnd(connection);
        }
        else
        {
            await Disconnect(connection, ada, match);
            await Pass(10);
            // The answer comes after the match has dealt with what was waiting before the
            // question, so the user data is read after that.
            await RoomOf(ada, match).Ask(() => true);
        }

        var kept = (await ada.Operate<GetUserDataResult>("GetUserData", new GetUserDataRequest())).Result!.Data!;
        // The estimated end is gone and the id remains. Compare the test for a run that goes on,
        // where both stay.
        Assert.Equal(["LastMatchID"], kept.Keys);
    }

    [Fact]
    public async Task Who_was_offline_in_the_lobby_is_offered_the_way_back_into_the_run()
    {
        var (ada, match, connection) = await NewRunner();
        var data = new Dictionary<string, string?> { ["LastMatchID"] = match, ["LastMatchEstimatedEndTimestamp"] = "20300101000000" };
        await ada.Operate<UpdateUserDataResult>("UpdateUserData", new UpdateUserDataRequest { Data = data });
        await Disconnect(connection, ada, match);
        // The absence in the lobby is as long as in the test above, but this time the player comes
        // back and the run begins.
        await Pass(10);
        var returned = await Reconnect(ada, match);
        await Pass(20, returned);

        await Disconnect(returned, ada, match);

        var kept = (await ada.Operate<GetUserDataResult>("GetUserData", new GetUserDataRequest())).Result!.Data!;
        // The player has left a run that still goes on, so both entries must be as they were
        // stored.
        Assert.Equal(data, kept.ToDictionary(entry => entry.Key, entry => entry.Value.Value));
    }

    [Fact]
    public async Task Who_cancels_in_the_lobbys_last_second_is_not_paid_though_the_connection_seems_to_be_open()
    {
        var (ada, match, connection) = await NewRunner();
        using var _ = connection;
        var before = await Balance();
        await Remember(ada, match);
        // One second of the lobby is left. Cancelling now comes close to the start of the run, and
        // the connection is deliberately not closed by the client.
        await Pass(9, connection);

        // The empty id is how the client says that it is done with the match.
        await Remember(ada, "");
        // Either outcome will do, a closed connection or the end of the match. What counts is that
        // coins and experience have not changed.
        await PassUntil(() => connection.CloseReason != null || connection.End != null);

        Assert.Equal(before, await Balance());

        Task<(int, int)> Balance() => ada.Look(player => (player.Inventory.GetCurrencyAmount(Content<VirtualCurrency>("Coins")), player.PlayerExp));
    }

    [Fact]
    public async Task Who_cancels_in_a_lobby_is_in_no_mission_any_more_while_others_wait_there()
    {
        var (ada, match, connection) = await NewRunner();
        using var _ = connection;
        var bo = await Service.NewPlayer();
        // Keeps the lobby in use, so that the first player's status can't change merely because
        // the match is gone.
        using var other = await TestConnection.Open(Service, bo, (await Join(bo)).MatchId!);
        await Remember(ada, match);

        await Remember(ada, "");
        // Waits for the match to carry out the withdrawal before the status is read.
        await connection.Closed();

        Assert.Equal(PlayerOnlineStatus.Online, Service.World.StatusOf(ada.Id));
        Assert.Equal(PlayerOnlineStatus.InMission, Service.World.StatusOf(bo.Id));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // the answer to the first request is lost, and the client repeats it
    public async Task A_late_goodbye_to_a_lobby_does_not_end_the_next_place(bool joinsTwice)
    {
        var (ada, first, connection) = await NewRunner();
        await Remember(ada, first);
        // The connection goes first, without a word that the player is done with the match.
        connection.Dispose();
        if (joinsTwice)
            await Join(ada);
        var second = (await Join(ada)).MatchId!;
        using var next = await TestConnection.Open(Service, ada, second);

        // The goodbye to the first lobby arrives when the player already has the next place. It
        // must not be taken for the match that the player is in now.
        await Remember(ada, "");
        await Remember(ada, second);
        await Pass(15, next);

        // The end of the lobby shows that the place was kept until the run began.
        Assert.Contains(next.Received, record => record is LobbyEndDetail);
    }

    [Theory]
    [InlineData(6, PlayFabErrorCode.MatchmakingMemberProfileInvalid)] // too late for the same lobby
    [InlineData(20, PlayFabErrorCode.MatchmakingMatchNotFound)] // a match with only bots left ends
    public async Task Who_joins_again_is_no_longer_in_the_first_match(int seconds, PlayFabErrorCode code)
    {
        var (ada, first, connection) = await NewRunner();
        using var _ = connection;
        await Pass(seconds, connection);

        // The old connection is still open here. Joining again must give another match and close
        // that connection.
        Assert.NotEqual(first, (await Join(ada)).MatchId);

        Assert.Equal("", await connection.Closed());
        Assert.Equal(code, await ada.CodeOf("GetMatchById", new GetMatchByIdRequest { MatchId = first }));
    }

    [Theory]
    [InlineData(2, false, PlayFabErrorCode.MatchmakingMatchNotFound)] // there is no run to return to
    [InlineData(20, false, PlayFabErrorCode.Success)]
    [InlineData(20, true, PlayFabErrorCode.MatchmakingMatchNotFound)]
    public async Task A_disconnected_player_keeps_a_place_in_a_run_until_the_client_forgets_the_match(int seconds, bool forgets, PlayFabErrorCode code)
    {
        var (ada, match, connection) = await NewRunner();
        await Remember(ada, match);
        await Pass(seconds, connection);
        connection.Dispose();
        // Waits until the service has noticed the loss, since the question below is about a player
        // who is away.
        await PassUntil(() => !Service.World.Matches.IsRunning(ada.Id));

        if (forgets)
        {
            await Remember(ada, "");
            await Service.World.Matches.Settle(ada.Id); // runs in the match's mailbox after the withdrawal
        }

        Assert.Equal(code, await ada.CodeOf("GetMatchById", new GetMatchByIdRequest { MatchId = match }));
    }

    [Fact]
    public async Task Who_is_in_the_outro_when_the_service_stops_is_paid_in_full()
    {
        var (ada, match, connection) = await NewRunner();
        using var _ = connection;
        // Ends as soon as the outro has begun; the forty minutes are the upper limit for getting
        // there. In the outro the objectives are done, but the end record has not come yet.
        await Pass(TimeSpan.FromMinutes(40), () => connection.Received.Exists(record => record is OutroObjectiveDetail), connection);

        var room = RoomOf(ada, match);
        // Stops the match from within, as its own work, so that nothing else in the match runs at
        // the same time.
        await room.Ask(room.Stop);

        var run = await ada.Call<GetRunRewardsResponse>("GetRunRewardsForMatchId", new GetRunRewardsRequest { MatchId = match });
        // Ten for each enemy and sixty besides: with 7 enemies that makes 130. The sixty would be
        // missing if stopping paid just for the enemies.
        Assert.Equal(10 * run.EnemiesDefeated + 60, run.Rewards!.OfType<CurrencyRunReward>().Sum(reward => reward.Quantity));
        Assert.Equal(1, await ada.Look(player => player.GetCurrentStatisticValue(BuiltInStatistic.MissionsCompleted)));
    }

    /// <summary>Stores the match that the client may return to; an empty id when it is done with it.</summary>
    private static Task Remember(TestPlayer player, string match) =>
        player.Operate<UpdateUserDataResult>("UpdateUserData", new UpdateUserDataRequest { Data = new() { ["LastMatchID"] = match } });

    /// <summary>Raises the players to level 2 and returns an area whose run is far from over when a test leaves it.</summary>
    private async Task<string> OpenLongRun(params TestPlayer[] players)
    {
        foreach (var player in players)
            await player.Live(player =>
            {
                player.Account.Level = 2;
                return default;
            });
        // Single fails unless exactly one of the two areas is on offer at the moment.
        return Service.World.Missions.Current().CurrentMissionAreas!.Single(entry => entry.MissionArea!.Name is "MillLane" or "OldWeirLoop").MissionAreaId!;
    }

    /// <summary>
    /// Gives the match object itself, so that a test can ask for its phase or stop it, which no
    /// client message does here.
    /// </summary>
    private Match RoomOf(TestPlayer player, string match) => Service.World.Matches.Open(new(Service.World, player.Id, new(0, 0)), match);

    /// <summary>Cuts the connection and waits, without advancing the clock, until the match has noticed. The absence counts from then.</summary>
    private async Task Disconnect(TestConnection connection, TestPlayer player, string match)
    {
        connection.Dispose();
        var room = RoomOf(player, match);
        // The loss is noticed in real time, so this looks every 2 ms and gives up after 5000
        // tries, which is at least ten seconds. The player must still be in the match, since
        // FindPlayer has to find one.
        for (var i = 0; await room.Ask(() => room.FindPlayer(player.Id)!.Socket is not null); i++)
        {
            Assert.True(i < 5000, "The match has not noticed the lost connection.");
            await Task.Delay(2);
        }
    }

    /// <summary>
    /// Also waits until the match has sent its welcome. The match then holds responses back for a moment of its clock, so advancing the clock earlier would
    /// leave the next command unanswered.
    /// </summary>
    private async Task<TestConnection> Reconnect(TestPlayer player, string match)
    {
        var connection = await TestConnection.Open(Service, player, match);
        await RoomOf(player, match).Ask(() => true);
        return connection;
    }

    /// <summary>Returns the kilometres that the service has counted for the whole run.</summary>
    private async Task<float> RunFor(TestConnection connection, TestTrack track, int seconds, bool start)
    {
        // To be left out when the same connection goes on with its tracker, as in a run that is
        // made in several parts.
        if (start)
            await connection.Command<MotionTrackerInitializeResult>(new MotionTrackerInitializeCommand(null, null, (string?)null));
        var distance = 0f;
        for (var second = 0; second < seconds; second++)
        {
            // The clock moves before the fix is made, so that a second has passed for each second
            // of running. Fixes sent faster than that would claim more than a runner can have run.
            await Pass(1, connection);
            // The answer holds the total and not the last step, so the latest one is kept and
            // nothing is added up. With no seconds to run the result is 0.
            distance = (await connection.Command<MotionTrackerUpdateResult>(track.Run(1, Clock.GetUtcNow()))).TotalDistance.Kilometers;
        }
        return distance;
    }
}
