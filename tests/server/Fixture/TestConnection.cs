/*
 * Holds a websocket to a room and collects its records in the background. Open starts the reading
 * loop, which turns each message into a record, stores it under a lock and signals its arrival.
 * Get searches the stored records and waits for further arrivals, and commands rest on it to find
 * their answers.
 */
using System.Net.WebSockets;
using System.Text;

namespace Trailvex.Server.Tests;

/// <summary>A player's realtime connection, which keeps everything that arrives.</summary>
public sealed class TestConnection : IDisposable
{
    /// <summary>
    /// Real time, not that of the test's clock. It applies to each wait for an arrival, so a Get
    /// may take longer in total while other records keep coming.
    /// </summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);

    private readonly ClientWebSocket socket = new();
    private readonly List<BaseJsonObject> received = [];
    /// <summary>
    /// Released once per record and once when reading ends. The count may exceed what is still
    /// unseen, because Get also finds records without waiting; a surplus only costs another search.
    /// </summary>
    private readonly SemaphoreSlim arrived = new(0);
    private Task reading = Task.CompletedTask;

    /// <summary>A copy of what has arrived so far.</summary>
    public List<BaseJsonObject> Received
    {
        get
        {
            lock (received)
                return [.. received];
        }
    }

    public string? CloseReason => socket.CloseStatusDescription;

    public static Task<TestConnection> Open(TestService service, TestPlayer player, string room) => Open(service.Address, player.Ticket, room);

    public static async Task<TestConnection> Open(Uri service, string ticket, string room)
    {
        var connection = new TestConnection();
        connection.socket.Options.SetRequestHeader("X-Authorization", ticket);
        connection.socket.Options.SetRequestHeader("X-MatchId", room);
        await connection.socket.ConnectAsync(new UriBuilder(service) { Scheme = "ws" }.Uri, CancellationToken.None);
        // Not awaited: the loop runs alongside the test until the connection ends.
        connection.reading = connection.Read();
        return connection;
    }

    /// <summary>The first record of that type that fits, be it there already or still to come.</summary>
    public async Task<T> Get<T>(Func<T, bool>? fits = null) where T : BaseJsonObject
    {
        while (true)
        {
            // Must be read before the search. If it were read afterwards, the last record could
            // arrive and the reading end in between, and Get would throw although the record is
            // there.
            var isOver = reading.IsCompleted;
            if (Received.OfType<T>().FirstOrDefault(record => fits is null || fits(record)) is { } found)
                return found;
            if (isOver)
                throw new InvalidOperationException($"The connection has ended without {typeof(T).Name}: \"{CloseReason}\".");
            if (!await arrived.WaitAsync(Patience))
                throw new TimeoutException($"{typeof(T).Name} has not arrived. The last records were {string.Join(", ", Received.TakeLast(5).Select(record => record.GetType().Name))}.");
        }
    }

    /// <summary>Sends a command that must succeed.</summary>
    public async Task<T> Command<T>(BaseServerCommand command)
    {
        var answer = await Try(command);
        // An answer without a result of type T counts as a failure and throws with its code and
        // message.
        return answer is ServerCommandResult<T> success ? success.Result! : throw new InvalidOperationException($"{answer.Code}: {answer.Message}");
    }

    public async Task<PlayFabErrorCode> CodeOf(BaseServerCommand command) => (await Try(command)).Code;

    /// <summary>Waits until the room has taken note of the time, and the client of everything that the room has sent.</summary>
    public Task CatchUp() => Try(new PlayerRunUpdate());

    public Task Send(BaseJsonObject record) => Send(record.ToTypedString());

    public Task Send(string text) => Send(Encoding.UTF8.GetBytes(text));

    public Task Send(byte[] bytes, WebSocketMessageType type = WebSocketMessageType.Text) => socket.SendAsync(bytes, type, endOfMessage: true, CancellationToken.None);

    /// <summary>Waits until the service has closed the connection.</summary>
    public async Task<string?> Closed()
    {
        // Returns only when the reading loop has ended. The reason stays null if the service gave
        // none.
        await reading;
        return CloseReason;
    }

    /// <summary>
    /// Get searches from the oldest record on, so a test that wants the next one of a type has to
    /// drop the earlier ones first.
    /// </summary>
    public void Forget()
    {
        lock (received)
            received.Clear();
    }

    /// <summary>The way clients leave, and networks too.</summary>
    public void Dispose() => socket.Abort();

    private async Task<ServerCommandResult> Try(BaseServerCommand command)
    {
        // Answers arrive among all other records, so a fresh id marks the command, and the result
        // that carries the same id is its answer. Results without an id don't match and are passed
        // over.
        var id = Guid.NewGuid().ToString();
        command.CustomProperties = new() { ["ClientUID"] = id };
        await Send(command);
        return await Get<ServerCommandResult>(result => id.Equals(result.CustomProperties?["ClientUID"]));
    }

    private async Task Read()
    {
        var buffer = new byte[64 * 1024];
        var message = new MemoryStream();
        try
        {
            while (true)
            {
                var part = await socket.ReceiveAsync(buffer.AsMemory(), CancellationToken.None);
                if (part.MessageType == WebSocketMessageType.Close)
                {
                    // Answers the service's close, which completes the closing handshake.
                    await socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, CancellationToken.None);
                    return;
                }
                // A message may come in parts and is gathered until its end: one of 150 KB takes
                // at least three reads with this buffer of 64 KB.
                message.Write(buffer, 0, part.Count);
                if (!part.EndOfMessage)
                    continue;
                // GetBuffer returns the whole underlying array, which may be longer than the
                // message, hence the explicit length.
                Keep(BaseJsonObject.FromTypedJson(Encoding.UTF8.GetString(message.GetBuffer(), 0, (int)message.Length))!);
                // Also moves the position back to the start, so the next message overwrites this
                // one.
                message.SetLength(0);
            }
        }
        catch (WebSocketException)
        {
            // The connection was cut.
        }
        finally
        {
            arrived.Release();
        }
    }

    private void Keep(BaseJsonObject record)
    {
        // Tests read the list from other threads while this loop adds to it. The record is stored
        // before the release, so whoever wakes up finds it.
        lock (received)
            received.Add(record);
        arrived.Release();
    }
}
