/*
 * Plays a DownstreamController, the channel under test, against a ScriptedServer to check
 * connecting, health, reconnecting and the matching of answers to commands. Connect starts a
 * server with one script per expected connection, in order, and runs frames until the first
 * attempt has ended. Play and Finish then step the game and update the channel by hand, so
 * timeouts follow the game's clock. The changes list records announced health values, because a
 * state may be over before a test can look at it. The constructor must log in and initialize the
 * channel before a test connects.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Client.Tests;

public sealed class RealtimeChannelTests : IDisposable
{
    /// <summary>
    /// The controller is read from the project's own asset, so the tests run with the settings
    /// stored there.
    /// </summary>
    private readonly DownstreamController channel =
        Assets.Read<DownstreamController>(File.ReadAllText(Path.Combine(Assets.Store.Folder, "controllers", "DownstreamController.json")));
    private readonly List<ServerConnectionHealth> changes = [];
    private readonly PlayerGame game;
    private ScriptedServer server = new();

    public RealtimeChannelTests()
    {
        game = new(channel, new DownstreamService());
        AuthenticationManagementController.Login = PlayerGame.Account("ada");
        channel.Initialize();
        channel.ConnectionHealthChanged += (_, health) => changes.Add(health);
    }

    public void Dispose()
    {
        // The channel lets go of its connection before the server and the game are disposed, so no
        // reconnect begins while they end.
        channel.DisconnectFromCurrentMatch();
        server.Dispose();
        game.Dispose();
    }

    [Fact]
    public void The_connection_is_healthy_after_the_first_valid_message()
    {
        var request = "";
        Connect(async peer =>
        {
            request = peer.Request;
            // A message that is no record must neither fail the connection nor make it healthy;
            // only what ScriptedServer.Play sends afterwards does that.
            await peer.Send("no record at all");
            await ScriptedServer.Play(peer);
        });

        Assert.Contains("X-Authorization: ada's ticket\r\n", request);
        Assert.Contains("X-MatchId: match\r\n", request);
        Assert.Equal([ServerConnectionHealth.EstablishingConnection, ServerConnectionHealth.Healthy], changes);

        channel.DisconnectFromCurrentMatch();
        // Disconnecting resets the health but keeps the match id.
        Assert.Equal((ServerConnectionHealth.None, "match"), (channel.Health, channel.CurrentMatch));
    }

    /// <summary>
    /// The text is the reason with which the server closes, except for the last three rows, which
    /// name other ways to fail. The final value says whether the health is announced by the event;
    /// in the other rows only the property changes. The reason must match exactly: "this match is
    /// closed", in lower case and without its full stop, is a plain failure.
    /// </summary>
    public static TheoryData<string, Type, ServerConnectionHealth, bool> Failures => new()
    {
        { "Your session ticket is either invalid or expired.", typeof(InvalidSessionTicketException), ServerConnectionHealth.Unauthorized, true },
        { "Player is currently banned.", typeof(PlayerBannedException), ServerConnectionHealth.Unauthorized, true },
        { "Player does not belong in this match.", typeof(InvalidMatchException), ServerConnectionHealth.Unauthorized, false },
        { "This match is closed.", typeof(MatchClosedException), ServerConnectionHealth.Unauthorized, false },
        {
            "This match is closed to new players. Players may only connect if they previously lost connection.",
            typeof(MatchClosedToNewPlayersException),
            ServerConnectionHealth.Unauthorized,
            false
        },
        { "This game is already full.", typeof(MatchAtMaxCapacityException), ServerConnectionHealth.Unauthorized, false },
        { "this match is closed", typeof(RequestErrorException), ServerConnectionHealth.Failed, false },
        { "logged in elsewhere", typeof(InvalidSessionTicketException), ServerConnectionHealth.Unauthorized, true },
        { "silence", typeof(TimeoutException), ServerConnectionHealth.Failed, false },
        { "hangs up", typeof(RequestErrorException), ServerConnectionHealth.Failed, false },
    };

    [Theory, MemberData(nameof(Failures))]
    public void A_connection_can_fail_in_many_ways(string how, Type error, ServerConnectionHealth health, bool isTold)
    {
        var failure = Assert.ThrowsAny<Exception>(() => Connect(peer => how switch
        {
            "logged in elsewhere" => peer.Send(PlayerSessionTicketNoLongerValid.Instance),
            "silence" => peer.Sleep(),
            "hangs up" => throw new IOException(),
            _ => peer.Close(how),
        }));

        Assert.IsType(error, failure);
        Assert.Equal((health, isTold, false), (channel.Health, changes.Contains(health), channel.IsConnectionMaintenanceActive));
        // For a failure that is no AuthorizationException the cast gives null, so the property
        // must then be null as well.
        Assert.Equal(failure as AuthorizationException, channel.LastAuthorizationException);
        if (failure is RequestErrorException request)
            Assert.Equal(PlayFabErrorCode.ServerFailedToStart, request.ErrorCode);
    }

    [Fact]
    public void A_slow_line_leads_into_the_match_and_back()
    {
        // These two sources hold the greetings back until the test has moved the clock on.
        var (first, second) = (new TaskCompletionSource(), new TaskCompletionSource());
        // The first connection is greeted late and closed after one message, the second stays
        // silent until the channel gives it up, and the third is greeted late again. That makes
        // three connections in total.
        server = new(
            async peer =>
            {
                await first.Task;
                await peer.Greet();
                await peer.Receive();
                await peer.Close();
            },
            peer => peer.Sleep(),
            async peer =>
            {
                await second.Task;
                await peer.Greet();
                await peer.Sleep();
            });
        var connecting = channel.ConnectToMatch(server.Address, "match", default);
        GreetAfter(seconds: 10, first);
        Play(() => connecting.IsCompleted);

        // The first script waits for this message before it closes the connection.
        channel.Send(new ConnectionCheckRequest());
        Play(() => server.Connections == 3);
        GreetAfter(seconds: 8, second);
        Play(() => channel.Health == ServerConnectionHealth.Healthy);

        Assert.Equal(3, server.Connections);

        void GreetAfter(int seconds, TaskCompletionSource greeting)
        {
            // A single long frame lets the channel see all the seconds pass before the greeting is
            // released. Being connected without a greeting for 10 or 8 seconds must therefore not
            // count as a failure.
            game.Host.Step(1, seconds);
            greeting.SetResult();
            // The wait goes on until the socket is connected, so that later frames can't use up
            // the time limit before the real connection exists.
            game.Host.WaitForService(() =>
            {
                channel.Update();
                return DownstreamService.Instance.IsConnected;
            });
        }
    }

    [Fact]
    public void Answers_find_their_commands_in_any_order()
    {
        Connect(async peer =>
        {
            await peer.Greet();
            // All three commands are in before the first answer goes out. The second and third are
            // of the same type, so neither order nor type can tell their answers apart.
            var (first, second, third) = (await peer.Receive(), await peer.Receive(), await peer.Receive());
            await peer.Answer(third!);
            await peer.Refuse(second!, PlayFabErrorCode.PartyConflict);
            await peer.Answer(first!);
            // This takes the last command of the test and leaves it unanswered, so it is still
            // pending when the channel disconnects.
            await peer.Receive();
            await peer.Sleep();
        });

        var check = channel.SendAndWaitForResponse<ConnectionCheckResponse>(new ConnectionCheckRequest());
        var refused = channel.SendAndWaitForResponse<SuccessVoid>(new SetReadyStatus());
        var ready = channel.SendAndWaitForResponse<SuccessVoid>(new SetReadyStatus());

        Assert.True(Finish(check)!.Connected);
        Assert.NotNull(Finish(ready));
        Assert.Equal(PlayFabErrorCode.PartyConflict, Assert.Throws<RequestErrorException>(() => Finish(refused)).ErrorCode);

        // A deliberate disconnect fails the pending command but logs no error.
        using var log = new EngineLogTail();
        var lost = channel.SendAndWaitForResponse<SuccessVoid>(new SetReadyStatus());
        channel.DisconnectFromCurrentMatch();
        Assert.Equal("Command timed out.", Assert.Throws<RequestErrorException>(() => Finish(lost)).Error!.ErrorMessage);
        Assert.Empty(log.Errors);
    }

    [Fact]
    public void A_shared_command_is_answered_as_often_as_it_is_sent()
    {
        Connect(ScriptedServer.Play);
        var shared = new ConnectionCheckRequest();

        // ToList sends all twenty before the first wait; a lazy sequence would send each only
        // after the previous answer. The commands are one object, so an answer can't be matched by
        // the object alone.
        var checks = Enumerable.Range(0, 20).Select(_ => channel.SendAndWaitForResponse<ConnectionCheckResponse>(shared)).ToList();

        foreach (var check in checks)
            Assert.True(Finish(check)!.Connected);
    }

    [Fact]
    public void A_closed_connection_comes_back_and_commands_wait_for_it()
    {
        Connect(
            async peer =>
            {
                await peer.Greet();
                await peer.Receive();
                await peer.Close();
            },
            peer => peer.Close("try again later"),
            ScriptedServer.Play);
        channel.Send(new ConnectionCheckRequest());
        Play(() => changes.Contains(ServerConnectionHealth.Unhealthy));

        // The command is sent while the connection is down and must be delivered over the third
        // one instead of failing.
        Assert.NotNull(Finish(channel.SendAndWaitForResponse<SuccessVoid>(new SetReadyStatus())));
        Play(() => channel.Health == ServerConnectionHealth.Healthy);
        Assert.Equal(3, server.Connections);
    }

    [Fact]
    public void An_unanswered_connection_check_causes_a_reconnect()
    {
        var checks = 0;
        Connect(
            async peer =>
            {
                await peer.Greet();
                // The count rises after each check: those received at 0 and 1 are answered, the
                // one at 2 is not. The loop ends when Receive gives null. The test sends no
                // command itself, so the checks come from the channel.
                for (; await peer.Receive() is { } check; checks++)
                    if (checks < 2)
                        await peer.Answer(check);
            },
            ScriptedServer.Play);

        Play(() => checks == 2);
        // Two answered checks must leave the first connection in place.
        Assert.Equal((1, ServerConnectionHealth.Healthy), (server.Connections, channel.Health));
        Play(() => changes.Contains(ServerConnectionHealth.Unhealthy)); // the state itself may be over within a frame
        Play(() => channel.Health == ServerConnectionHealth.Healthy);
        Assert.Equal(2, server.Connections);
    }

    [Fact]
    public void A_server_that_stays_away_is_given_up_after_a_minute()
    {
        Connect(peer =>
        {
            // The server is gone before the greeting, so this connection still succeeds but later
            // attempts find nobody.
            server.Dispose();
            return peer.Greet();
        });

        Play(() => channel.Health == ServerConnectionHealth.Unhealthy);
        var begun = game.Host.UtcNow;
        Play(() => channel.Health == ServerConnectionHealth.Failed);

        // The minute is measured on the game's clock from the first loss; the margin allows for
        // the moment at which an attempt ends.
        Assert.InRange((game.Host.UtcNow - begun).TotalSeconds, 55, 65);
        Assert.False(channel.IsConnectionMaintenanceActive);
    }

    [Fact]
    public void A_socket_reset_fails_the_connection_without_a_reconnect()
    {
        Connect(async peer =>
        {
            await peer.Greet();
            await peer.Receive();
            // Unlike a close, a reset leads straight to Failed, without Unhealthy in between and
            // without a second connection.
            peer.Reset();
        });
        channel.Send(new ConnectionCheckRequest());

        Play(() => channel.Health == ServerConnectionHealth.Failed);

        Assert.Equal((1, false, false), (server.Connections, changes.Contains(ServerConnectionHealth.Unhealthy), channel.IsConnectionMaintenanceActive));
    }

    [Fact]
    public void An_authorization_error_ends_the_reconnect_attempts()
    {
        Connect(
            async peer =>
            {
                await peer.Greet();
                await peer.Close();
            },
            peer => peer.Close("This match is closed."));

        Play(() => channel.Health == ServerConnectionHealth.Unauthorized);

        Assert.IsType<MatchClosedException>(channel.LastAuthorizationException);
        Assert.Equal(2, server.Connections);
    }

    [Fact]
    public void Reconnecting_waits_until_the_phone_is_online()
    {
        Connect(ScriptedServer.Play, ScriptedServer.Play);
        // This subscriber throws at each change and must not keep the channel from reconnecting.
        channel.ConnectionHealthChanged += (_, _) => throw new InvalidOperationException("A screen is broken.");

        game.Host.Phone.Network = Reachability.None;
        Play(() => channel.Health == ServerConnectionHealth.Unhealthy);
        // The condition is never true, so this simply lets 20 seconds pass, in which no new
        // connection may be tried.
        Play(() => false, seconds: 20);
        Assert.Equal(1, server.Connections);

        game.Host.Phone.Network = Reachability.Local;
        Play(() => channel.Health == ServerConnectionHealth.Healthy);
    }

    [Fact]
    public void A_socket_that_ends_while_the_phone_has_no_network_is_given_up_in_time()
    {
        var offline = new TaskCompletionSource();
        Connect(async peer =>
        {
            await peer.Greet();
            await offline.Task;
            peer.Reset();
        });

        // The network goes first and the reset follows, so the channel already knows of the outage
        // when the socket ends. That is why Unhealthy is announced here, unlike after a reset with
        // the phone online.
        game.Host.Phone.Network = Reachability.None;
        offline.SetResult();
        // Waiting for the socket to notice its end keeps the following frames from running ahead
        // of it.
        game.Host.WaitForService(() => DownstreamService.Instance.IsEnding);
        Play(() => channel.Health == ServerConnectionHealth.Failed);

        Assert.Contains(ServerConnectionHealth.Unhealthy, changes);
    }

    [Fact]
    public void An_abandoned_connect_leaves_the_health_of_the_next_connection_alone()
    {
        // This server has its own variable because Connect overwrites the field while the
        // abandoned attempt is still open.
        using var silent = new ScriptedServer(peer => peer.Sleep());
        var abandoned = channel.ConnectToMatch(silent.Address, "match", default);
        channel.DisconnectFromCurrentMatch();
        Connect(ScriptedServer.Play);

        // The old attempt fails only after the new connection is healthy, and its late failure
        // must not be written over that health.
        Play(() => abandoned.IsCompleted);

        Assert.True(abandoned.IsFaulted);
        Assert.Equal(ServerConnectionHealth.Healthy, channel.Health);
    }

    [Fact]
    public void Records_arrive_whole_and_in_order_whatever_their_subscribers_do()
    {
        var seen = new List<string?>();
        // The throwing subscriber is registered first, so "join" is seen only if the later
        // subscribers are still called.
        channel.PlayerJoin += _ => throw new InvalidOperationException("A screen is broken.");
        channel.PlayerJoin += _ => seen.Add("join");
        channel.PlayerList += detail => seen.Add(detail.ContentDefinitionId);
        channel.LobbyEnd += _ => seen.Add("end");
        Connect(async peer =>
        {
            await peer.Greet();
            await peer.Receive();
            await peer.Send(new PlayerJoinDetail());
            // In UTF-8 the 5000 letters take two bytes each, 10,000 in all. With a frame length of
            // 700 the record arrives in many pieces that must be joined before it is read.
            await peer.Send(new PlayerListDetail { ContentDefinitionId = new('ü', 5000) }.ToTypedString(), frameLength: 700);
            await peer.Send(new LobbyEndDetail());
            await peer.Sleep();
        });
        // The wait begins before the command that makes the server send, so the record can't be
        // missed. It must reach both this task and the event's subscriber.
        var awaited = channel.WaitForMessage<PlayerListDetail>(12, default);
        channel.Send(new ConnectionCheckRequest());

        Play(() => seen.Count == 3);

        Assert.Equal(["join", new('ü', 5000), "end"], seen);
        Assert.Equal(5000, Finish(awaited).ContentDefinitionId!.Length);
    }

    [Fact]
    public void Disconnecting_from_a_server_that_ignores_the_close_does_not_abort_the_socket()
    {
        Connect(async peer =>
        {
            // The script never receives, so it takes no notice of the close and keeps sending.
            while (true)
                await peer.Greet();
        });

        // The socket is taken before the disconnect, so that the same object can be examined
        // afterwards.
        var socket = DownstreamService.Instance.SocketClient!;
        channel.DisconnectFromCurrentMatch();

        Assert.False(socket.WasAborted);
    }

    private void Connect(params Func<ScriptedServer.Peer, Task>[] scripts)
    {
        server = new(scripts);
        var connecting = channel.ConnectToMatch(server.Address, "match", default);
        Play(() => connecting.IsCompleted);
        // This rethrows a failed attempt's own exception, whose exact type the failure test
        // checks.
        connecting.GetAwaiter().GetResult();
    }

    /// <summary>Runs the task with the game's clock paused while a command is pending, so that a busy machine can't cause a timeout.</summary>
    private T Finish<T>(FrameTask<T> task)
    {
        Play(() =>
        {
            game.Host.WaitForService(HasNoPendingCommands);
            return task.IsCompleted;
        });
        return task.GetAwaiter().GetResult();

        bool HasNoPendingCommands()
        {
            channel.Update();
            // Having nothing pending also ends the wait, even if the task is unfinished; the game
            // then runs another frame and the wait begins again.
            return task.IsCompleted || !channel.HasPendingCommands;
        }
    }

    /// <summary>Runs frames, updating the channel in each, until the condition is true or the seconds have passed.</summary>
    private void Play(Func<bool> test, float? seconds = null)
    {
        // Without seconds the end is never looked at, and only the condition stops the loop. With
        // seconds, running out of time is a normal return, not a failure.
        var end = game.Host.UtcNow.AddSeconds(seconds ?? 0);
        game.Host.StepUntil(() =>
        {
            // The update comes before the test, so the condition sees what this frame has changed.
            channel.Update();
            return test() || (seconds is not null && game.Host.UtcNow >= end);
        }, 120);
    }
}
