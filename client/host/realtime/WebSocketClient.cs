using System.Collections.Concurrent;
using System.Net.Sockets;
using System.Net.WebSockets;
using System.Text;

namespace Trailvex.Client.Host;

/// <summary>
/// One connection to a match or party server. It works on two threads of its own; everything that happens there is
/// raised by <see cref="DispatchMessageQueue"/>, on the main thread.
/// </summary>
public sealed class WebSocketClient : IDisposable
{
    public const string AuthorizationHeader = "X-Authorization";
    public const string MatchHeader = "X-MatchId";

    /// <summary>What fits into a close frame even if each character takes three bytes.</summary>
    private const int LongestCloseReason = 41;

    private static readonly UTF8Encoding TextEncoding = new(encoderShouldEmitUTF8Identifier: false);
    private static readonly TimeSpan receiveThreadTimeout = TimeSpan.FromSeconds(6);
    private static readonly TimeSpan sendThreadTimeout = TimeSpan.FromSeconds(3);

    /// <summary>Short, because the main thread blocks while it waits for the server's close frame.</summary>
    private static readonly TimeSpan closeTimeout = TimeSpan.FromSeconds(0.5);

    private static readonly ILog log = LogManager.GetLogger(nameof(WebSocketClient));

    private readonly Thread socketThread;
    private readonly ConcurrentQueue<BaseJsonObject> incomingMessagesQueue = [];
    private readonly ConcurrentQueue<BaseJsonObject> outgoingMessagesQueue = [];
    private readonly ConcurrentQueue<Action> incomingEventsQueue = [];
    private readonly MemoryStream memoryStream = new();
    private readonly byte[] receiveBuffer = new byte[1024];
    private readonly ManualResetEventSlim outboundNotifier = new(initialState: true);
    private readonly CancellationTokenSource connectionCancellationSource = new();
    private readonly Lock gate = new();
    private Uri? serverUri;
    private volatile ClientWebSocket? socket;
    private volatile bool started;
    private volatile bool aborted;
    private volatile bool hasReportedEnd;
    private bool disposed;

    public WebSocketClient() => socketThread = new Thread(InternalRun) { IsBackground = true, Name = "Realtime receive" };

    public event WebSocketOpenEventHandler? OnOpen;
    public event WebSocketMessageEventHandler? OnMessage;
    public event WebSocketMalformedMessageEventHandler? OnMalformedMessage;
    public event WebSocketErrorEventHandler? OnError;
    public event WebSocketCloseEventHandler? OnClose;

    public string ConnectionId { get; } = Guid.NewGuid().ToString();
    public bool IsStarted => started;

    /// <summary>Null before the start and after the end.</summary>
    public WebSocketState? ConnectionState => socket?.State;
    public bool IsConnected => ConnectionState == WebSocketState.Open;

    /// <summary>A socket that its thread has not yet begun to connect counts too.</summary>
    public bool IsConnecting => ConnectionState is WebSocketState.None or WebSocketState.Connecting;

    /// <summary>The connection has ended, but its close or error event has not been raised yet.</summary>
    public bool IsEnding => serverUri is not null && !IsConnected && !IsConnecting && !(hasReportedEnd && incomingEventsQueue.IsEmpty);

    /// <summary>Begins to connect. One client serves one connection.</summary>
    public void Start(string serverUrl, string playFabSessionTicket, string matchId)
    {
        if (socket is not null)
        {
            log.Error("Trying to start a new connection with an active socket! This is not allowed, doing nothing.");
            return;
        }

        if (serverUri is not null)
            throw new InvalidOperationException("This client has had its connection: make a new one.");

        var uri = new Uri(serverUrl);
        var opening = new ClientWebSocket();
        opening.Options.SetRequestHeader(AuthorizationHeader, playFabSessionTicket);
        opening.Options.SetRequestHeader(MatchHeader, matchId);
        (serverUri, socket) = (uri, opening);
        started = true;
        socketThread.Start();
    }

    /// <summary>Sends a record as soon as the connection is open and those before it have gone.</summary>
    public void QueueOutboundMessage(BaseJsonObject data)
    {
        outgoingMessagesQueue.Enqueue(data);
        outboundNotifier.Set();
    }

    /// <summary>Raises the queued messages first, then the queued connection events.</summary>
    public void DispatchMessageQueue()
    {
        while (OnMessage is not null && incomingMessagesQueue.TryDequeue(out var message))
            OnMessage.Invoke(ConnectionId, message);
        while (incomingEventsQueue.TryDequeue(out var notify))
            notify();
    }

    /// <summary>Disposing timed out waiting for the receive thread.</summary>
    internal bool WasAborted => aborted;

    /// <summary>Closes the connection; no more events are raised.</summary>
    public void Dispose()
    {
        lock (gate)
        {
            if (disposed)
                return;
            disposed = true;
        }

        connectionCancellationSource.Cancel();
        try
        {
            if (started && !socketThread.Join(receiveThreadTimeout))
            {
                aborted = true;
                socket?.Abort();
                socketThread.Join(sendThreadTimeout);
            }
        }
        catch (Exception error)
        {
            log.Error("Failed to close inbound message thread.", error);
        }

        memoryStream.Dispose();
        outboundNotifier.Dispose();
        connectionCancellationSource.Dispose();
        (OnOpen, OnMessage, OnMalformedMessage, OnError, OnClose) = (null, null, null, null, null);
    }

    private void InternalRun()
    {
        var connection = socket!;
        using var outbound = new CancellationTokenSource();
        var sender = new Thread(() => InternalHandleOutbound(connection, outbound.Token)) { IsBackground = true, Name = "Realtime send" };
        var (closeCode, closeReason) = (CloseCode.NotSet, "Not set.");
        try
        {
            InternalConnect(connection);
            sender.Start();
            if (ReceiveUntilClosed(connection) is { } closed)
            {
                (closeCode, closeReason) = closed;
                log.Info($"Socket recieved a close message. {closeCode} - {closeReason}");
            }
        }
        catch (Exception) when (aborted)
        {
            (closeCode, closeReason) = (CloseCode.Normal, "Connection terminated (aborted).");
        }
        catch (OperationCanceledException)
        {
            (closeCode, closeReason) = (CloseCode.Normal, "Connection terminated.");
        }
        catch (Exception error)
        {
            log.Error($"Connection error occurred: {error}");
            var cause = CauseOf(error);
            incomingEventsQueue.Enqueue(() => OnError?.Invoke(ConnectionId, cause));
            (closeCode, closeReason) = (CloseCode.Abnormal, cause.Message);
        }
        finally
        {
            End(connection, sender, outbound, closeCode, closeReason);
        }
    }

    private void InternalConnect(ClientWebSocket connection) =>
        connection.ConnectAsync(serverUri!, connectionCancellationSource.Token).GetAwaiter().GetResult();

    /// <summary>Takes messages until the connection ends. Null when it was cancelled between two messages.</summary>
    private (CloseCode Code, string? Reason)? ReceiveUntilClosed(ClientWebSocket connection)
    {
        for (var isFirst = true; !connectionCancellationSource.IsCancellationRequested; isFirst = false)
        {
            (CloseCode, string?)? closed = null;
            try
            {
                if (InternalReceive(connection) == WebSocketMessageType.Close)
                    closed = ((CloseCode?)connection.CloseStatus ?? CloseCode.NotSet, connection.CloseStatusDescription);
            }
            catch (OperationCanceledException) when (!aborted)
            {
                closed = (CloseCode.Normal, "Client is closing this connection.");
            }

            if (isFirst)
                incomingEventsQueue.Enqueue(() => OnOpen?.Invoke(ConnectionId));
            if (closed is not null)
                return closed;
            InternalHandleInbound();
        }
        return null;
    }

    private WebSocketMessageType InternalReceive(ClientWebSocket connection)
    {
        memoryStream.SetLength(0);
        while (true)
        {
            var chunk = connection.ReceiveAsync(receiveBuffer.AsMemory(), connectionCancellationSource.Token).AsTask().GetAwaiter().GetResult();
            memoryStream.Write(receiveBuffer, 0, chunk.Count);
            if (chunk.EndOfMessage)
                return chunk.MessageType;
        }
    }

    private void InternalHandleInbound()
    {
        var text = TextEncoding.GetString(memoryStream.GetBuffer(), 0, (int)memoryStream.Length);
        if (BaseJsonObject.FromTypedJson(text) is { } message)
            incomingMessagesQueue.Enqueue(message);
        else
            incomingEventsQueue.Enqueue(() => OnMalformedMessage?.Invoke(ConnectionId, text));
    }

    private void InternalHandleOutbound(ClientWebSocket connection, CancellationToken token)
    {
        try
        {
            while (true)
            {
                outboundNotifier.Wait(token);
                // Reset before looking: a record that comes meanwhile wakes this thread again.
                outboundNotifier.Reset();
                foreach (var sending in InternalTasksForSendingOutgoingMessages(connection, token))
                    sending.GetAwaiter().GetResult();
            }
        }
        catch (Exception) when (token.IsCancellationRequested)
        {
            log.Debug("Outbound messages thread cancelled.");
        }
        catch (Exception error)
        {
            incomingEventsQueue.Enqueue(() => OnError?.Invoke(ConnectionId, error));
        }
    }

    /// <summary>Lazy, because a socket allows one send at a time: the next starts when the caller asks for it.</summary>
    private IEnumerable<Task> InternalTasksForSendingOutgoingMessages(ClientWebSocket connection, CancellationToken token)
    {
        while (outgoingMessagesQueue.TryDequeue(out var message))
            yield return connection.SendAsync(TextEncoding.GetBytes(message.ToTypedString()), WebSocketMessageType.Text, endOfMessage: true, token);
    }

    /// <summary>The receive thread's cleanup, however the connection has ended.</summary>
    private void End(ClientWebSocket connection, Thread sender, CancellationTokenSource outbound, CloseCode closeCode, string? closeReason)
    {
        try
        {
            log.Info(
                $"Socket finalizing thread and shutting down with:\n{closeCode} - {closeReason}\n{nameof(IsConnected)}: "
                + $"{IsConnected}\n{nameof(IsConnecting)}: {IsConnecting}");
            if (connection.State == WebSocketState.Open)
            {
                log.Info("Client is closing. Closing living connection.");
                var reason = closeReason?[..Math.Min(closeReason.Length, LongestCloseReason)];
                using var timeout = new CancellationTokenSource(closeTimeout);
                connection.CloseAsync(WebSocketCloseStatus.NormalClosure, reason, timeout.Token).GetAwaiter().GetResult();
            }
        }
        catch (Exception error)
        {
            log.Error("Failed to close outbound message thread: " + error.Message, error);
        }

        incomingEventsQueue.Enqueue(() => OnClose?.Invoke(ConnectionId, closeCode, closeReason));
        hasReportedEnd = true;
        log.Info("Terminating outgoing messages thread.");
        outbound.Cancel();
        if (!sender.ThreadState.HasFlag(ThreadState.Unstarted) && !sender.Join(sendThreadTimeout))
            connection.Abort();
        AnswerClose(connection);
        connection.Dispose();
        started = false;
        socket = null;
    }

    /// <summary>A server that has closed the connection waits for this.</summary>
    private void AnswerClose(ClientWebSocket connection)
    {
        if (connection.State != WebSocketState.CloseReceived)
            return;
        try
        {
            connection.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, connectionCancellationSource.Token).GetAwaiter().GetResult();
        }
        catch (Exception error)
        {
            log.Debug("The server has not waited for the answer to its close message.", error);
        }
    }

    /// <summary>The root cause of a failed connection: the network error when there is one.</summary>
    private static Exception CauseOf(Exception error)
    {
        if (error is not WebSocketException { InnerException: { } inner })
            return error;
        for (var cause = inner; cause is not null; cause = cause.InnerException)
            if (cause is SocketException)
                return cause;
        return inner;
    }
}
