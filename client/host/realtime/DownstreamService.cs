namespace Trailvex.Client.Host;

/// <summary>Owns the one connection of the realtime channel.</summary>
public class DownstreamService : GameService<DownstreamService>
{
    private const float ShortestTimeout = 0.1f;

    private static readonly ILog log = LogManager.GetLogger(nameof(DownstreamService));

    public event WebSocketOpenEventHandler? OnOpen;
    public event WebSocketMessageEventHandler? OnMessage;
    public event WebSocketErrorEventHandler? OnError;
    public event WebSocketCloseEventHandler? OnClose;

    /// <summary>The current or last connection.</summary>
    public WebSocketClient? SocketClient { get; private set; }

    public string? ConnectionId => SocketClient?.ConnectionId;
    public bool IsConnected => SocketClient is { IsConnected: true };
    public bool IsConnecting => SocketClient is { IsConnecting: true };
    public bool IsConnectedOrConnecting => IsConnected || IsConnecting;

    /// <inheritdoc cref="WebSocketClient.IsEnding"/>
    public bool IsEnding => SocketClient is { IsEnding: true };

    /// <summary>The authorization error for a server's close reason; null for any other reason.</summary>
    public static AuthorizationException? GetExceptionFromServerMessage(string? message) => AuthorizationException.FromCloseReason(message);

    /// <summary>Unwraps an aggregate of one exception; flattens an aggregate of several.</summary>
    public static Exception? NormalizeException(Exception? original)
    {
        if (original is not AggregateException aggregate)
            return original;
        var flat = aggregate.Flatten();
        return aggregate.InnerExceptions.Count == 1 ? flat.InnerExceptions[0] : flat;
    }

    /// <summary>Connects anew. The connection counts as made when the server's first record has arrived.</summary>
    public async FrameTask ConnectAsync(string url, string sessionTicket, string matchId, float timeoutSeconds, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        if (timeoutSeconds <= ShortestTimeout)
            throw new ArgumentException("Connection timeout cannot be less than 0.1 seconds.", nameof(timeoutSeconds));

        Close();
        var client = SocketClient = new WebSocketClient();
        client.OnOpen += OnConnectionOpen;
        client.OnClose += OnConnectionClosed;
        client.OnError += OnConnectionError;
        client.OnMessage += OnReceiveMessage;
        client.OnMalformedMessage += OnReceiveMalformedMessage;

        var connectionTcs = new FrameTaskSource();
        client.OnClose += FailWithClose;
        client.OnError += FailWithError;
        client.OnMessage += TakeFirstMessage;
        using var timeout = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        try
        {
            client.Start(url, sessionTicket, matchId);
            if (await FrameTask.WhenAny(connectionTcs.Task, FrameTask.Delay(TimeSpan.FromSeconds(timeoutSeconds), token: timeout.Token)) == 1)
                throw new TimeoutException($"WebSocket server connection attempt timed out after {timeoutSeconds} seconds.");
        }
        catch (Exception error) when (error is TimeoutException or OperationCanceledException)
        {
            // The socket must not join the match after its caller has given up.
            client.Dispose();
            if (SocketClient == client)
                SocketClient = null;
            throw;
        }
        finally
        {
            timeout.Cancel();
            client.OnClose -= FailWithClose;
            client.OnError -= FailWithError;
            client.OnMessage -= TakeFirstMessage;
        }

        void TakeFirstMessage(string connectionId, BaseJsonObject message)
        {
            if (message is PlayerSessionTicketNoLongerValid)
                connectionTcs.TrySetException(new InvalidSessionTicketException());
            else
                connectionTcs.TrySetResult();
        }

        void FailWithClose(string connectionId, CloseCode closeCode, string? closeReason) =>
            connectionTcs.TrySetException((Exception?)GetExceptionFromServerMessage(closeReason) ?? new WebSocketClosedException(closeCode, closeReason));

        void FailWithError(string connectionId, Exception ex) => connectionTcs.TrySetException(NormalizeException(ex)!);
    }

    /// <summary>Ends the connection without a close event.</summary>
    public void Close()
    {
        SocketClient?.Dispose();
        SocketClient = null;
    }

    public void QueueOutboundMessage(BaseJsonObject data) => SocketClient?.QueueOutboundMessage(data);

    public void DispatchMessageQueue() => SocketClient?.DispatchMessageQueue();

    private void OnConnectionOpen(string connectionId) => OnOpen?.Invoke(connectionId);

    private void OnConnectionClosed(string connectionId, CloseCode closeCode, string? closeReason) => OnClose?.Invoke(connectionId, closeCode, closeReason);

    private void OnReceiveMessage(string connectionId, BaseJsonObject message) => OnMessage?.Invoke(connectionId, message);

    private void OnConnectionError(string connectionId, Exception ex)
    {
        log.Error("Connection error!", ex);
        OnError?.Invoke(connectionId, NormalizeException(ex)!);
    }

    private static void OnReceiveMalformedMessage(string connectionId, string message) =>
        log.Warn("ConnectionId: " + connectionId + " Received malformed message from server:\n" + message);
}
