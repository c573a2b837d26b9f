/*
 * Carries each WebSocket from its handshake to its end. The public Serve checks the ticket and
 * finds the room; the private one enters the room, registers the socket and passes messages to
 * Receive, while WatchSession keeps checking the ticket. When the socket's Run is over, the room
 * loses the socket and the watch is stopped. Concurrent connections, EndSession and DisposeAsync
 * share the dictionary of sockets, which is read and changed under its own lock.
 */
using System.Net;
using System.Net.WebSockets;
using System.Text;
using log4net;
using Microsoft.AspNetCore.Http;

namespace Trailvex.Server;

/// <summary>Accepts WebSocket connections to matches and parties, and closes them when their sessions end.</summary>
internal sealed class RealtimeEndpoint(ServerWorld world) : IAsyncDisposable
{
    /// <summary>For each player: one for a match and one for a party.</summary>
    private const int MostSockets = 2;

    private const int LongestReason = 200;

    private static readonly ILog log = LogManager.GetLogger(nameof(RealtimeEndpoint));
    private static readonly TimeSpan betweenLooks = TimeSpan.FromMinutes(1);
    private static readonly TimeSpan longestGoodbye = TimeSpan.FromSeconds(1);

    /// <summary>
    /// By title player id, with the oldest socket first. Lock the dictionary for access to its
    /// lists too.
    /// </summary>
    private readonly Dictionary<string, List<RealtimeSocket>> sockets = [];
    private readonly RateLimit<string> openings = new(world.Options.Limits.RealtimeOpenings, world.Time);
    private readonly CancellationTokenSource closing = new();

    /// <summary>Serves one socket from its handshake to its end.</summary>
    public async Task Serve(HttpContext opening)
    {
        // Accepted before the ticket is checked, because a refusal is told in the close frame,
        // which needs an open WebSocket.
        using var accepted = await opening.WebSockets.AcceptWebSocketAsync();
        var socket = new RealtimeSocket(accepted, world.Time);
        var headers = opening.Request.Headers;
        try
        {
            var player = PlayerOf(headers["X-Authorization"]);
            var connection = opening.Connection;
            var caller = new Caller(world, player, new IPEndPoint(connection.LocalIpAddress ?? IPAddress.Loopback, connection.LocalPort));
            // Asks whether the player has openings left. One is taken later, when the room has let
            // the player in, so an entry that the room refuses doesn't count.
            if (openings.IsUsedUp(player))
                await Dismiss(socket, reason: null);
            else
                await Serve(caller, socket, FindRoom(caller, headers["X-MatchId"].ToString()), headers["X-Authorization"].ToString());
        }
        catch (AuthorizationException refusal)
        {
            await Dismiss(socket, refusal.Message);
        }
    }

    /// <summary>The player has logged in anew or is banned: tells the open sockets so and closes them.</summary>
    public void EndSession(string titlePlayerId)
    {
        List<RealtimeSocket> own;
        // Copies the list, since Register and Forget may change it while the sockets are being
        // closed outside the lock.
        lock (sockets)
            own = [.. sockets.GetValueOrDefault(titlePlayerId) ?? []];
        own.ForEach(EndSession);
    }

    /// <summary>
    /// Stops the rooms, then the session watches, then the sockets. Close only starts a goodbye, so
    /// this waits for the sockets to end, but for one second at most: a silent client could
    /// otherwise delay the shutdown by the longer close timeout.
    /// </summary>
    public async ValueTask DisposeAsync()
    {
        await world.Matches.Stop();
        world.Parties.Stop();
        await closing.CancelAsync();
        List<RealtimeSocket> open;
        lock (sockets)
            open = [.. sockets.Values.SelectMany(own => own)];
        open.ForEach(socket => socket.Close(WebSocketCloseStatus.EndpointUnavailable));
        await Task.WhenAny(Task.WhenAll(open.Select(socket => socket.Ended)), Task.Delay(longestGoodbye));
    }

    private static void EndSession(RealtimeSocket socket)
    {
        // Must come before Close, which completes the send queue; a record sent later would be
        // lost.
        socket.Send(PlayerSessionTicketNoLongerValid.Instance);
        socket.Close();
    }

    private static Task Dismiss(RealtimeSocket socket, string? reason)
    {
        // Run is needed even after Close: it sends the close frame and reads until the client
        // answers. The callback isn't reached, as the socket skips messages once it has a goodbye.
        socket.Close(WebSocketCloseStatus.PolicyViolation, reason);
        return socket.Run(static _ => true);
    }

    private async Task Serve(Caller caller, RealtimeSocket socket, IRoom room, string ticket)
    {
        // Stands outside the try block: if the room refuses, the socket is neither counted nor
        // registered, and there is nothing to undo.
        await room.Enter(caller, socket);
        openings.TryTake(caller.TitlePlayerId);
        Register(caller.TitlePlayerId, socket);
        using var end = CancellationTokenSource.CreateLinkedTokenSource(closing.Token);
        // Starts after Register and checks the ticket at once. A session that ended after the
        // first check but before Register, when EndSession couldn't find this socket, is caught
        // here.
        var watch = WatchSession(ticket, socket, end.Token);
        try
        {
            await socket.Run(message => Receive(message, caller, socket, room));
        }
        finally
        {
            room.Lose(socket);
            Forget(caller.TitlePlayerId, socket);
            // Wakes the watch from its delay. Awaiting it then makes sure that it no longer uses
            // the token source when that is disposed.
            await end.CancelAsync();
            await watch;
        }
    }

    private string PlayerOf(string? ticket)
    {
        try
        {
            return world.Sessions.Check(ticket);
        }
        catch (Refusal refusal)
        {
            // Refusals other than a ban become an invalid ticket. WatchSession relies on the
            // difference: a ban closes the socket with a reason, an invalid ticket sends a record
            // first.
            throw refusal.Code == PlayFabErrorCode.AccountBanned ? new PlayerBannedException() : new InvalidSessionTicketException();
        }
    }

    private IRoom FindRoom(Caller caller, string id) =>
        id.IsValidPartyCodeValue() ? world.Parties.Open(caller, id) : world.Matches.Open(caller, id);

    /// <summary>False for a message that is not a command. A command without an id gets no response.</summary>
    private bool Receive(ReadOnlySpan<byte> message, Caller caller, RealtimeSocket socket, IRoom room)
    {
        // False makes the socket count the message against its allowance of unreadable ones,
        // beyond which it closes the connection.
        if (Read(Encoding.UTF8.GetString(message), caller, room.Scope) is not { } command)
            return false;
        // Such a command is also dropped before the room sees it, yet it was readable, hence true.
        if (command.CustomProperties?.GetValueOrDefault(CommandAnswer.CommandIdKey) is not string id)
            return true;
        // Answered here without passing through the room, though with the room's time.
        if (command is ConnectionCheckRequest)
            new CommandAnswer(id, socket.Send, room.Clock).Succeed(new ConnectionCheckResponse { Connected = true });
        else
            room.Take(socket, command, id);
        return true;
    }

    private static BaseServerCommand? Read(string text, Caller caller, SharedServices scope)
    {
        using var here = SharedScope.Enter(scope);
        try
        {
            return BaseJsonObject.FromTypedJson<BaseServerCommand>(text) ?? throw new FormatException("The message is empty.");
        }
        catch (Exception error)
        {
            // Any exception here means a bad message. The reason quotes the message, so it is cut to one short line.
            var reason = string.Concat(error.Message.Take(LongestReason).Select(letter => char.IsControl(letter) ? ' ' : letter));
            log.Warn($"Refused a message of {caller.TitlePlayerId}: {reason}");
            return null;
        }
    }

    /// <summary>A ban or another login ends the connection too, even one while it was being opened.</summary>
    private async Task WatchSession(string ticket, RealtimeSocket socket, CancellationToken end)
    {
        try
        {
            // Left only by an exception: a failed check or the cancelled delay. An ended session
            // is thus noticed within about a minute, even if nobody calls EndSession.
            while (true)
            {
                PlayerOf(ticket);
                await Task.Delay(betweenLooks, world.Time, end);
            }
        }
        catch (PlayerBannedException ban)
        {
            socket.Close(WebSocketCloseStatus.PolicyViolation, ban.Message);
        }
        catch (InvalidSessionTicketException)
        {
            EndSession(socket);
        }
        catch (OperationCanceledException)
        {
            // The connection has ended first.
        }
    }

    /// <summary>At the limit, the player's oldest sockets are closed: they are most likely dead.</summary>
    private void Register(string player, RealtimeSocket socket)
    {
        lock (sockets)
        {
            if (!sockets.TryGetValue(player, out var own))
                sockets.Add(player, own = []);
            own.Add(socket);
            // A third socket closes the first. Closed sockets stay listed until Forget removes
            // them, so one may be closed again; it keeps its first status and reason.
            foreach (var old in own.SkipLast(MostSockets))
                old.Close(WebSocketCloseStatus.PolicyViolation);
        }
    }

    private void Forget(string player, RealtimeSocket socket)
    {
        // The player's entry goes with the last socket, so the dictionary doesn't keep an empty
        // list for everyone who ever connected.
        lock (sockets)
            if (sockets.TryGetValue(player, out var own) && own.Remove(socket) && own.Count == 0)
                sockets.Remove(player);
    }
}
