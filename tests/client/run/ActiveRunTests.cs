using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

/// <summary>A run from its lobby to its end, driven by simulated messages.</summary>
public sealed class ActiveRunTests : IDisposable
{
    private readonly RunGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 2)]
    public void A_run_starts_with_the_first_status_or_two_seconds_after_the_lobby(bool lobbyEnds, float expected)
    {
        game.EnterLobby(ScheduledRunType.CLASSIC);
        if (lobbyEnds)
            RunGame.Receive(new LobbyEndDetail());
        RunGame.Receive(new RunStatusDetail { RunLength = TimeSpan.FromMinutes(10) });

        var waited = 0f;
        for (; !game.Run.IsRunning; waited += 0.5f)
            game.Host.Step(0.5f);

        Assert.Equal(expected, waited);
    }

    [Fact]
    public void Leaving_a_lobby_cancels_its_pending_start_even_if_a_new_lobby_opens()
    {
        game.EnterLobby();
        RunGame.Receive(new LobbyEndDetail());
        game.Run.EndRun(RunEndReason.Quit_Lobby);
        game.EnterLobby();

        game.Host.Step(1, 5);

        Assert.Equal((true, false), (game.Run.IsInLobby, game.Run.IsRunning));
    }

    [Theory]
    [InlineData(false, RunEndReason.GameEnd)]
    [InlineData(true, RunEndReason.GameEnd_ExceededEndTimeThreshold)]
    public void A_run_ends_when_the_server_says_so_or_long_after_its_time(bool isOverdue, RunEndReason reason)
    {
        var run = game.EnterLobby();
        StartPlaying();
        RunGame.Receive(new BattleRunStatusDetail { RunLength = TimeSpan.FromSeconds(60), TimeElapsed = TimeSpan.FromSeconds(isOverdue ? 359 : 60) });
        if (!isOverdue)
            RunGame.Receive(new GameEndDetail { Points = 5 });

        game.Host.Step(1);

        Assert.Equal((reason, isOverdue ? 0 : 5), (game.Run.LastRunDetails!.RunEndReason, game.Run.LastRunDetails.GameEndDetail?.Points));
        Assert.Equal((false, null), (game.Run.IsInRun, game.Run.CurrentRun));
        Assert.Equal(isOverdue ? 360 : 61, run.TimeElapsed.TotalSeconds);
    }

    [Fact]
    public void A_group_run_ranks_the_top_three_and_ends_with_its_time()
    {
        game.EnterLobby(ScheduledRunType.CLASSIC);
        LocalSimController.Instance.InitializeSim(Battle());
        RunGame.Receive(new PlayerListDetail { Players = [RunGame.Player(RunGame.PlayerId), RunGame.Player("bo"), RunGame.Player("cy")] });

        RunGame.Receive(new RunStatusDetail
        {
            RunLength = TimeSpan.FromMinutes(1),
            TimeElapsed = TimeSpan.FromMinutes(1),
            GroupDistance = 5,
            TargetDistance = 6,
            Players = [new() { TitleId = RunGame.PlayerId, Distance = 1 }, new() { TitleId = "cy", Distance = 3 }, new() { TitleId = "bo", Distance = 1 }],
        });

        Assert.Equal(
            ("cy", RunGame.PlayerId, "bo"),
            (game.Run.FirstPlace_Adjective.Value, game.Run.SecondPlace_Adjective.Value, game.Run.ThirdPlace_Adjective.Value));
        Assert.Equal((2, false, true), (game.Run.PlayersPlacement.Value, game.Run.Won.Value, game.Run.Lost.Value));
        game.Host.Step();
        Assert.False(game.Run.IsRunning);
    }

    [Fact]
    public void A_remote_player_slot_is_refilled_when_its_runner_leaves()
    {
        game.EnterLobby();
        RunGame.Receive(
            new PlayerListDetail { Players = [RunGame.Player(RunGame.PlayerId), RunGame.Player("bo"), RunGame.Player("cy"), RunGame.Player("di")] });
        Assert.Equal(["bo", "cy"], Places());

        RunGame.Receive(new PlayerLeaveDetail { Player = RunGame.Player("bo") });
        Assert.Equal(["di", "cy"], Places());

        game.Run.EndRun(RunEndReason.Quit_Lobby);
        Assert.Equal([null, null], Places());

        IEnumerable<string?> Places() => game.Run.RemotePlayers.Select(place => place.Remote_ID.Value);
    }

    [Fact]
    public void A_listener_that_fails_neither_stops_the_start_nor_the_end()
    {
        game.Paces = new() { BaselinePaceKmh = 10, FastPaceKmh = 12, SlowPaceKmh = 8 };
        game.Run.RunStarted += _ => throw new InvalidOperationException("No.");
        game.Run.RunEnded += _ => throw new InvalidOperationException("No.");
        List<string> heard = [];
        game.Run.RunStarted += _ => heard.Add("started");
        game.Run.RunEnded += _ => heard.Add("ended");
        game.EnterLobby();

        StartPlaying();
        Assert.Equal((6, 5, 7.5f), (game.Run.NormalPace.Value, game.Run.FastPace.Value, game.Run.SlowPace.Value));

        game.Run.EndRun(RunEndReason.Quit_Running);
        Assert.Null(game.Run.CurrentRun);
        Assert.False(LocationController.Instance.LocationSource.LocationReady);
        Assert.Equal(["started", "ended"], heard);
    }

    [Fact]
    public void A_graph_that_is_released_while_it_loads_stays_for_the_next_run_that_asks_for_it()
    {
        var mission = Assets.Get<ContentDefinition>("missions/AShortErrand");
        var graph = mission.GraphReferences[0];
        graph.LoadCached().Forget();
        graph.ReleaseCached().Forget();

        game.Host.Run(graph.LoadCached());
        game.Host.Step();

        Assert.NotNull(graph.Cached);
    }

    [Fact]
    public void A_graph_that_fails_is_reported_once_and_the_run_still_ends()
    {
        var run = game.EnterLobby();
        StartPlaying();
        game.Host.Step(frames: 4);
        var graph = (RunGraph)run.Definition!.GraphReferences[1].Cached!;
        graph.StartingNodes!.Insert(0, new Broken());

        game.Host.Step(frames: 4);
        RunGame.Receive(new GameEndDetail());
        game.Host.Step();

        Assert.Single(game.Log, text => text.Contains($"The graph {graph.Name} has failed"));
        Assert.False(game.Run.IsRunning);
    }

    [Fact]
    public void A_marker_at_the_start_of_a_sound_that_a_graph_plays_is_heard_once()
    {
        var run = game.EnterLobby();
        StartPlaying();
        game.Host.Step(frames: 4);
        var player = new MarkedSoundPlayer(run.Definition!);
        ((RunGraph)run.Definition!.GraphReferences[1].Cached!).StartingNodes!.Add(player);

        game.Host.Step(frames: 4);

        Assert.Equal(["start"], player.Heard);
    }

    [Fact]
    public void Graphs_that_load_late_leave_the_players_paces_alone()
    {
        game.Paces = new() { BaselinePaceKmh = 10, FastPaceKmh = 12, SlowPaceKmh = 8 };
        game.EnterLobby();
        LocalSimController.Instance.InitializeSim(Battle("FindYourPace"));

        RunGame.Receive(new BattleRunStatusDetail());
        Assert.True(game.Run.IsRunning);
        game.Host.Step(frames: 4);

        Assert.True(((RunGraph)game.Run.CurrentRun!.Definition!.GraphReferences[1].Cached!).IsInitialized);
        Assert.Equal(6, game.Run.NormalPace.Value);
    }

    [Theory]
    [InlineData(6, 1)]
    [InlineData(0, 0)]
    public void Only_a_pace_that_was_found_becomes_the_players_own(float minutesPerKilometer, int saved)
    {
        game.EnterLobby();
        StartPlaying();
        game.Run.NormalPace.Value = minutesPerKilometer;

        RunGame.Receive(new SetBaselineObjectiveDetail { State = ObjectiveState.Completed });
        game.Host.Step(1, 5);

        Assert.Equal(saved, game.Backend.CountOf("UpdatePlayerSettings"));
    }

    [Fact]
    public void The_gear_that_was_worn_before_comes_back_once()
    {
        game.Backend.Answer("SetPlayerRoleAndLoadout", null);
        OskelPlayerPrefs.LastEquippedGear = Assets.Get<Gear>("gear/CairnShell").Id;

        foreach (var _ in new int[2])
        {
            game.EnterLobby();
            game.Run.EndRun(RunEndReason.Quit_Lobby);
            game.Host.Step();
        }

        Assert.Equal(1, game.Backend.CountOf("SetPlayerRoleAndLoadout"));
        Assert.Equal("CairnShell", PlayerController.Instance.EquippedGear!.Name);
    }

    [Fact]
    public void A_run_waits_for_the_location_permission_and_continues_once_it_is_granted()
    {
        game.Host.Phone.Grant("android.permission.ACCESS_FINE_LOCATION", false);
        var creating = game.Run.CreateLocalSimRun(ScheduledRunType.BATTLE);
        game.PlayUntil(() => creating.IsCompleted, 31);
        var run = game.Run.CurrentRun!;
        StartPlaying();
        game.Host.Step(1, 3);
        Assert.Equal(TimeSpan.Zero, run.TimeElapsed);

        game.Host.Phone.Grant("android.permission.ACCESS_FINE_LOCATION", true);
        game.Host.Step(1, 3);

        Assert.InRange(run.TimeElapsed.TotalSeconds, 2, 3);
    }

    [Fact]
    public void Leaving_the_lobby_during_the_permission_request_cancels_the_run()
    {
        game.Host.Phone.Grant("android.permission.ACCESS_FINE_LOCATION", false);
        var creating = game.Run.CreateLocalSimRun(ScheduledRunType.BATTLE);
        game.PlayUntil(() => game.Run.IsInLobby);
        game.Host.Step();

        game.Run.EndRun(RunEndReason.Quit_Lobby);
        game.Host.Step(frames: 2);

        Assert.True(creating.IsCanceled);
    }

    [Fact]
    public void A_server_that_is_not_there_closes_the_lobby()
    {
        var match = new JoinMatchResponse
        {
            MatchId = "m",
            RunType = ScheduledRunType.BATTLE,
            MissionAreaId = "a",
            MultiplayerServer = new() { Ipv4Address = "127.0.0.1", Ports = [new() { Number = 9 }] },
        };

        Assert.Throws<RequestErrorException>(() => game.Host.Run(game.Run.CreateMatchedRun(match)));

        Assert.False(game.Run.IsInRun);
    }

    [Theory]
    [InlineData(9.144f, 200)]
    [InlineData(0, 0)]
    public void Steps_follow_from_the_stride(float speed, int steps)
    {
        game.Host.Step(frames: 4);

        Assert.Equal(steps, game.Run.GetStepsPerMinute(new PaceValue(speed)));
    }

    private static void StartPlaying()
    {
        LocalSimController.Instance.InitializeSim(Battle());
        RunGame.Receive(new BattleRunStatusDetail { RunLength = TimeSpan.FromMinutes(10) });
    }

    /// <summary>A local battle that is prepared but never started.</summary>
    private static LocalBattleRun Battle(string mission = "AShortErrand") =>
        new(null, Assets.Get<ContentDefinition>("missions/" + mission), Assets.Get<LocalSimConfig>("local-runs/Calibration"), prepareOnInit: true);

    /// <summary>Plays a sound in the first frame, whose first marker is reached at once.</summary>
    private class MarkedSoundPlayer(ContentDefinition mission) : StarterNode
    {
        private bool hasPlayed;

        public List<string> Heard { get; } = [];

        public override void Process()
        {
            if (!hasPlayed)
                mission.WwiseEvent(null, SoundCallbacks.AK_Marker, new("start"));
            hasPlayed = true;
        }

        public override void HandleWWiseEvent(string callback) => Heard.Add(callback);
    }

    private class Broken : StarterNode
    {
        public override void Process() => throw new InvalidOperationException("No.");
    }
}
