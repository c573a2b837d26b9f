/*
 * Connects test clients to the service's WebSocket and checks how it turns them away, answers them
 * and cuts them off. A refused client still gets a connection, which is then closed with a reason
 * that RefusalOf turns back into an exception; the other closes seen here have an empty reason.
 * NewRunner supplies a player, a match and an open connection, and time passes by moving the test
 * clock. Tests with a second player in the match also check that one client's trouble does not
 * reach the other.
 */
using System.Net.WebSockets;
using log4net.Core;

namespace Trailvex.Server.Tests;

public sealed class RealtimeTests(ServiceTest.Shared shared) : RoomTest(shared)
{
    [Fact]
    public async Task A_rejected_connection_gets_its_close_reason()
    {
        var (ada, match, connection) = await NewRunner();
        using var _ = connection;
        var (late, eve) = (await Service.NewPlayer(), await Service.NewPlayer());
        // Late joins but does not connect, so the later refusal comes from the match having closed
        // and not from a missing place. Eve never joins.
        Assert.Equal(match, (await Join(late)).MatchId);

        Assert.IsType<InvalidSessionTicketException>(await RefusalOf("wrong", match));
        Assert.IsType<InvalidMatchException>(await RefusalOf(eve.Ticket, match));
        Assert.IsType<InvalidMatchException>(await RefusalOf(eve.Ticket, Guid.NewGuid().ToString()));
        // A room that is no match id at all, even one shaped like a path, gets the same answer as
        // an unknown match.
        Assert.IsType<InvalidMatchException>(await RefusalOf(eve.Ticket, "../service.db"));
        Assert.IsType<InvalidMatchException>(await RefusalOf(eve.Ticket, "QQQQQQ"));

        await Pass(30, connection);
        Assert.IsType<MatchClosedToNewPlayersException>(await RefusalOf(late.Ticket, match));
        await PlayToTheEnd(connection);
        await Pass(20, connection);
        await PassUntil(() => connection.CloseReason is not null);
        Assert.Equal("", await connection.Closed());
        Clock.Advance(TimeSpan.FromMinutes(2));
        // Ada did play in this match, but once it is over her place no longer lets her in.
        Assert.IsType<MatchClosedException>(await RefusalOf(ada.Ticket, match));

        Service.World.Database.Write(sql => sql.Execute("UPDATE accounts SET banned_until = $2 WHERE player = $1", eve.Id, Clock.GetUtcNow().AddDays(1)));
        // Eve's ticket and match are the same as before, so the ban is checked ahead of the match.
        Assert.IsType<PlayerBannedException>(await RefusalOf(eve.Ticket, match));
    }

    [Fact]
    public async Task An_answer_tells_the_servers_time()
    {
        var (_, _, connection) = await NewRunner();

        await connection.CatchUp();

        var answer = await connection.Get<ServerCommandResult>();
        // The time is sent in Unix milliseconds and comes from the service's clock, which the
        // tests control, not from the machine's.
        Assert.Equal(Clock.GetUtcNow().ToUnixTimeMilliseconds(), answer.CustomProperties![ServerCommandResult.ServerTimeKey]);
    }

    [Fact]
    public async Task Another_login_ends_the_connection()
    {
        var (ada, _, connection) = await NewRunner();

        await ada.LogIn();

        // The client learns why from this message, which comes before the close, as the close
        // reason itself stays empty.
        await connection.Get<PlayerSessionTicketNoLongerValid>();
        Assert.Equal("", await connection.Closed());
    }

    [Fact]
    public async Task Malformed_messages_are_ignored_for_a_while_and_affect_nobody_else()
    {
        var (_, match, neighbour) = await NewRunner();
        using var calm = neighbour;
        var eve = await Service.NewPlayer();
        Assert.Equal(match, (await Join(eve)).MatchId);
        using var hostile = await TestConnection.Open(Service, eve, match);
        // Creating either of the next two types as told would make this file. Its absence at the
        // end shows that a type name in a message can't bring an arbitrary class to life.
        var file = Path.Combine(Service.Options.DataFolder, "created");

        await hostile.Send($$"""{"$type":"System.IO.FileStream, System.Private.CoreLib","path":"{{file}}","mode":2}""");
        await hostile.Send($$"""{"$type":"System.Diagnostics.ProcessStartInfo, System.Diagnostics.Process","FileName":"touch","Arguments":"{{file}}"}""");
        await hostile.Send("""{"$type":"OskelShared.Package.Model.Multiplayer.NoSuchCommand, OskelShared"}""");
        await hostile.Send(new LobbyEndDetail());
        await hostile.Send("");
        await hostile.Send("""{"$type":"OskelShared""");
        // Arrays nested 100,000 deep, which would exhaust the stack of a parser that recurses
        // without a limit.
        await hostile.Send(new string('[', 100_000));
        // The bytes 0xff and 0xfe never occur in valid UTF-8, and the frame is binary instead of
        // text.
        await hostile.Send([0, 1, 2, 0xff, 0xfe], WebSocketMessageType.Binary);
        // The connection still works after the eight messages above; the three that follow use up
        // the service's patience.
        await hostile.CatchUp();
        for (var i = 0; i < 3; i++)
            await hostile.Send("nonsense");

        Assert.Equal("", await hostile.Closed());
        Assert.False(File.Exists(file));
        await PlayToTheEnd(neighbour);
    }

    [Fact]
    public async Task A_delegate_in_a_command_is_refused_with_one_line_in_the_log()
    {
        var (eve, _, connection) = await NewRunner();
        using var hostile = connection;
        using var log = new ServiceLog();

        // The type name holds a line break and 5000 more characters, which would split or flood
        // the log if it were copied there unchanged.
        await hostile.Send($$"""
            {
              "$type": "{{typeof(ConnectionCheckRequest)}}, OskelShared",
              "CustomProperties": { "a": { "$type": "{{typeof(SkillStateChangedDelegate)}}, OskelShared\n{{new string('x', 5000)}}", "Method": 2000000000 } }
            }
            """);
        await hostile.CatchUp();

        // A dot doesn't match a line break, so the pattern allows one line only. The lookahead
        // asks for the delegate's name, and at most 200 characters may follow the player's id.
        Assert.Matches($@"\ARefused a message of {eve.Id}: (?=.*{nameof(SkillStateChangedDelegate)}).{{1,200}}\z", Assert.Single(log.At(Level.Warn)));
    }

    /// <summary>
    /// Three kinds of excess: one message of 3,145,728 characters, five that add up to 9,500,000,
    /// and 300 tiny ones.
    /// </summary>
    [Theory]
    [InlineData(3 * 1024 * 1024, 1)]
    [InlineData(1_900_000, 5)]
    [InlineData(10, 300)]
    public async Task A_client_that_sends_too_much_is_disconnected(int length, int times)
    {
        var (_, _, connection) = await NewRunner();
        var frame = new ConnectionCheckRequest { CustomProperties = new() { ["much"] = new string('x', length) } }.ToTypedString();

        try
        {
            for (var i = 0; i < times; i++)
                await connection.Send(frame);
        }
        catch (WebSocketException)
        {
            // The service has closed it meanwhile.
        }

        Assert.Equal("", await connection.Closed());
    }

    /// <summary>
    /// Waits until the service closes the connection, so it is only of use where a refusal is
    /// expected.
    /// </summary>
    private async Task<AuthorizationException?> RefusalOf(string ticket, string room)
    {
        using var connection = await TestConnection.Open(Service.Address, ticket, room);
        return AuthorizationException.FromCloseReason(await connection.Closed());
    }
}
