/*
 * Checks the values that run, player and server messages derive from their plain fields:
 * placements, outcome, clamped progress, content looked up by id, and addresses. Most tests fill
 * in a message and compare its computed properties. Where a message refers to content by id, the
 * item is first added to the test content, which is disposed after every test. The last test turns
 * the close reasons of a connection back into exceptions.
 */
namespace OskelShared.Tests;

public sealed class RunMessageTests : IDisposable
{
    private readonly TestContent content = new();

    public void Dispose() => content.Dispose();

    [Fact]
    public void Players_are_placed_by_distance_and_then_by_their_order()
    {
        var status = new RunStatusDetail { Players = [Runner("A", 5), Runner("B", 7), Runner("C", 7)] };

        // B and C have run equally far, so their order in the list decides.
        Assert.Equal(["B", "C", "A"], status.PlayersSorted.Select(player => player.TitleId));
        // Placements count from one, so C, second in the sorted list, has placement 2. An unknown
        // or missing id gives -1.
        Assert.Equal((2, -1, -1), (status.GetPlayersPlacement("C"), status.GetPlayersPlacement("D"), status.GetPlayersPlacement(null)));
        // A placement outside the range is moved to the nearest end, so 0 gives the first player
        // and 9 the last. Without players there is nobody to return.
        Assert.Equal(("B", "A"), (status.GetPlayerFromPlacement(0)!.TitleId, status.GetPlayerFromPlacement(9)!.TitleId));
        Assert.Null(new RunStatusDetail().GetPlayerFromPlacement(1));
    }

    /// <summary>
    /// Reaching the target exactly is a win, even in the last second. At 61 of 60 seconds the run
    /// is lost, and the remaining time stays at zero instead of becoming -1 second.
    /// </summary>
    [Theory]
    [InlineData(10, 60, true, false)]
    [InlineData(9, 61, false, true)]
    [InlineData(9, 59, false, false)]
    public void A_run_is_won_by_distance_and_lost_by_time(float distance, int seconds, bool won, bool lost)
    {
        var status = new RunStatusDetail
        {
            TargetDistance = 10,
            GroupDistance = distance,
            RunLength = TimeSpan.FromSeconds(60),
            TimeElapsed = TimeSpan.FromSeconds(seconds),
        };
        Assert.Equal((won, lost), (status.Won, status.Lost));
        Assert.True(status.TimeRemaining >= TimeSpan.Zero);
    }

    [Fact]
    public void Progress_is_clamped_between_zero_and_one()
    {
        var progress = new ObjectiveCheckpointProgressDetail { ProgressAmount = 12, ProgressMax = 10 };
        Assert.Equal((10, 0, 1), (progress.ProgressAmount, progress.ProgressAmountRemaining, progress.Progress));
        progress.ProgressAmount = -1;
        Assert.Equal((0, 10, 0), (progress.ProgressAmount, progress.ProgressAmountRemaining, progress.Progress));
        // With a maximum below zero there is no meaningful fraction, and the progress counts as
        // complete.
        progress.ProgressMax = -1;
        Assert.Equal(1, progress.Progress);
    }

    [Fact]
    public void Content_follows_the_id_of_a_record()
    {
        Gear first = content.Add(new Gear()), second = content.Add(new Gear());
        var player = new PlayerDetail { GearId = first.Id };
        Assert.Same(first, player.Gear);
        player.GearId = second.Id;
        Assert.Same(second, player.Gear);
        player.Gear = null;
        Assert.Null(player.GearId);

        // The failed lookup must not be remembered: once the gear is added under this id, the same
        // player finds it.
        player.GearId = "late";
        Assert.Null(player.Gear);
        var late = content.Add(new Gear { Id = "late" });
        Assert.Same(late, player.Gear);
    }

    [Fact]
    public void An_objective_message_knows_only_objectives_of_its_kind()
    {
        var collection = content.Add(new CollectionObjective());
        // The id exists, but it belongs to a collection objective, so the enemy message gives
        // null.
        Assert.Null(new EnemyObjectiveDetail { ObjectiveID = collection.Id }.EnemyObjective);
        Assert.Same(collection, new CollectionObjectiveDetail { ObjectiveID = collection.Id }.CollectionObjective);
        Assert.True(new EnemyObjectiveDetail { State = ObjectiveState.FailedTimeWindow } is { IsFailed: true, IsCompleted: false });
    }

    /// <summary>
    /// The marker may follow other text, an id in lower case is no bot, and null is handled without
    /// an exception.
    /// </summary>
    [Theory]
    [InlineData("a NPC-1", true)]
    [InlineData("npc-1", false)]
    [InlineData(null, false)]
    public void Bots_are_known_by_their_id(string? id, bool isBot) => Assert.Equal(isBot, new PlayerDetail { TitleId = id }.IsBot);

    /// <summary>
    /// Values set through PlayerVariables must be readable as integers in PlayerVariableValues.
    /// </summary>
    [Fact]
    public void The_end_of_a_game_reads_the_older_form_of_variables() =>
        Assert.Equal(3, new GameEndDetail { PlayerVariables = new() { ["runs"] = 3 } }.PlayerVariableValues.IntegerValues["runs"]);

    [Fact]
    public void An_unknown_configuration_is_replaced_by_the_default_one()
    {
        // Added first and not marked as default, so taking the first configuration found would
        // fail the test.
        content.Add(new MotionTrackerGeneralConfiguration());
        var usual = content.Add(new MotionTrackerGeneralConfiguration { IsDefault = true });
        var gps = content.Add(new MotionTrackerGpsConfiguration());

        var command = new MotionTrackerInitializeCommand("unknown", null, "unknown");
        // The unknown general id falls back to the default. The missing GPS id gets the one GPS
        // configuration there is, though it is not marked as default. No accelerometer
        // configuration exists, so that one stays null.
        Assert.Equal((usual, gps, null), (command.GeneralConfig, command.GpsConfig, command.AccelerometerConfig));
        // The result does not fall back: an unknown id stays without a configuration.
        Assert.Null(new MotionTrackerInitializeResult("unknown", null, null, default, default, default).GeneralConfig);
    }

    [Fact]
    public void A_server_listens_at_its_first_port()
    {
        var server = new MultiplayerServerDetail { Ipv4Address = "10.0.0.5" };
        // Without ports the address stands alone; with several, the first in the list is appended.
        Assert.Equal("ws://10.0.0.5", server.Url);
        server.Ports = [new() { Number = 7777 }, new() { Number = 7778 }];
        Assert.Equal("ws://10.0.0.5:7777", server.Url);
    }

    [Fact]
    public void A_refusal_is_known_by_its_exact_text()
    {
        AuthorizationException[] refusals =
        [
            new InvalidSessionTicketException(), new PlayerBannedException(), new InvalidMatchException(),
            new MatchClosedException(), new MatchClosedToNewPlayersException(), new MatchAtMaxCapacityException(),
        ];
        // Sends each message through the lookup and expects the same type back, so two refusals
        // must not share a text.
        Assert.Equal(
            refusals.Select(refusal => refusal.GetType()),
            refusals.Select(refusal => AuthorizationException.FromCloseReason(refusal.Message)!.GetType()));
        // The trailing space is enough to make the text unknown, which gives null.
        Assert.Null(AuthorizationException.FromCloseReason("This game is already full. "));
    }

    private static RunStatusDetail.Player Runner(string id, float distance) => new() { TitleId = id, Distance = distance };
}
