/*
 * Keeps the realtime connection alive with one background routine, which ConnectToMatch starts and
 * which runs until it is cancelled or gives up. A pass first works off the errors that the socket
 * handlers have queued, and ends the routine on a fatal one. It then judges the connection by its
 * state, the age of the last message and a ping, and if that fails it reconnects under one overall
 * deadline. The outcome goes into Health, and commands are held back while that is Unhealthy.
 */
using System.Net.Sockets;
using Trailvex.Client.Player;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Host;

/// <summary>Watches the connection, and restores it within a deadline.</summary>
public partial class DownstreamController
{
    /// <summary>In seconds, for the first attempt. Each later one has more time, up to that of a first connect: the line may be slow.</summary>
    private const float ReconnectAttemptTimeout = 5;

    private static readonly TimeSpan pauseBetweenChecks = TimeSpan.FromMilliseconds(250);
    private static readonly TimeSpan pauseAfterFailedAttempt = TimeSpan.FromSeconds(2);

    /// <summary>Raised with the old and the new health.</summary>
    [NotAuthored] public DistinctSubscriberActionEvent<ServerConnectionHealth, ServerConnectionHealth> ConnectionHealthChanged;

    private readonly NetConnectionStatus netStatus = new();
    /// <summary>
    /// Filled by the socket handlers and emptied by the maintenance routine. The id tells errors of
    /// an earlier connection from those of the present one.
    /// </summary>
    private readonly Queue<(string ConnectionId, Exception Error)> connectionErrors = [];

    /// <summary>The timeout for restoring a lost connection, in seconds.</summary>
    [Authored] private float maxServerReconnectTime;

    /// <summary>The seconds without a message after which the server is pinged.</summary>
    [Authored] private float noMessagesReconnectTime;

    private ServerConnectionHealth health;
    /// <summary>
    /// The source of the running routine, null when none runs. The routine that created it disposes
    /// it; other code just cancels it.
    /// </summary>
    private CancellationTokenSource? currentConnectionCts;

    public ServerConnectionHealth Health
    {
        get => health;
        private set
        {
            if (health == value)
                return;
            var before = health;
            // Stored before the event is raised, so that a subscriber who reads Health sees the
            // new value.
            health = value;
            ConnectionHealthChanged.InvokeEach(before, value, error => log.Error("A subscriber has failed to handle a health change.", error));
        }
    }

    /// <summary>The server's last refusal.</summary>
    public AuthorizationException? LastAuthorizationException { get; private set; }

    /// <summary>
    /// Stays true after a cancel until the routine has wound up, which HandleSessionLoss waits for.
    /// Once it is false, commands stop waiting for a restore.
    /// </summary>
    public bool IsConnectionMaintenanceActive => currentConnectionCts is not null;

    public void StartConnectionMaintenanceRoutine() => ConnectionRoutineAsync().Forget();

    /// <summary>
    /// Only asks the routine to stop, which may take until its next look at the token. Health stays
    /// as it is.
    /// </summary>
    public void TerminateConnectionMaintenanceRoutine() => currentConnectionCts?.Cancel();

    private async FrameTask ConnectionRoutineAsync()
    {
        TerminateConnectionMaintenanceRoutine();
        using var routine = new CancellationTokenSource();
        currentConnectionCts = routine;
        try
        {
            await MaintainCurrentConnectionAsync(routine.Token);
            log.Info("Connection terminated.");
        }
        finally
        {
            // A replaced routine may end after its successor has started, and must not clear the
            // successor's source. The field is cleared before the source is disposed, so that a
            // later Cancel finds null and not a disposed object.
            if (currentConnectionCts == routine)
                currentConnectionCts = null;
        }
    }

    private async FrameTask MaintainCurrentConnectionAsync(CancellationToken cancellationToken)
    {
        try
        {
            while (!cancellationToken.IsCancellationRequested)
            {
                // Whether to reconnect depends on why the connection ended, and that event is not dispatched while the network is down.
                while (DownstreamService.Instance.IsEnding && netStatus.InternetReachability != Reachability.None)
                    await FrameTask.NextFrame(cancellationToken);
                // Comes before the health check: a rejected player would otherwise just look
                // disconnected, and the routine would try to reconnect.
                if (CheckForFatalConnectionError())
                {
                    log.Error("Terminating current connection and connection maintenance loop due to fatal connection error.");
                    DownstreamService.Instance.Close();
                    return;
                }
                if (await HasServerConnectionBecomeUnhealthyAsync(cancellationToken))
                {
                    log.Warn("Connection to server has become unhealthy.");
                    // From here on SendAndWaitForResponse holds commands back. Healthy lets them
                    // be sent; after Failed the routine ends, and they fail for lack of a
                    // connection.
                    Health = ServerConnectionHealth.Unhealthy;
                    if (!await RestoreConnectionToTheServerAsync(cancellationToken))
                    {
                        log.Error("Connection to server lost and could not be re-established.");
                        Health = ServerConnectionHealth.Failed;
                        return;
                    }
                    log.Info("Successfully restored the server connection.");
                    Health = ServerConnectionHealth.Healthy;
                }
                // The loop tests the token before its next pass.
                await FrameTask.Delay(pauseBetweenChecks, token: CancellationToken.None);
            }
        }
        catch (AuthorizationException)
        {
            Health = ServerConnectionHealth.Unauthorized;
        }
        catch (OperationCanceledException)
        {
            // The code that cancelled the routine has set the health.
        }
    }

    /// <summary>
    /// Empties the queue up to the first fatal error and sets the health for it. Other errors are
    /// dropped: if they broke the connection, the check that follows finds out.
    /// </summary>
    private bool CheckForFatalConnectionError()
    {
        while (connectionErrors.TryDequeue(out var entry))
        {
            if (entry.ConnectionId != DownstreamService.Instance.ConnectionId)
                continue;
            if (entry.Error is AuthorizationException refusal)
            {
                log.Error("Authorization error from server: " + refusal.Message);
                Health = ServerConnectionHealth.Unauthorized;
                return true;
            }
            if (entry.Error is SocketException { SocketErrorCode: var code } error && IsFatal(code))
            {
                log.Error($"Fatal socket error: {code} {error.Message}");
                Health = ServerConnectionHealth.Failed;
                return true;
            }
        }
        return false;
    }

    /// <summary>
    /// These codes end the routine instead of starting a reconnect. That holds for errors from the
    /// socket events; one thrown by a reconnect attempt just counts as a failed attempt.
    /// </summary>
    private static bool IsFatal(SocketError code) => code
        is SocketError.AccessDenied
        or SocketError.DestinationAddressRequired
        or SocketError.OperationNotSupported
        or SocketError.AddressFamilyNotSupported
        or SocketError.ConnectionReset
        or SocketError.ConnectionRefused
        or SocketError.HostDown
        or SocketError.HostNotFound;

    private async FrameTask<bool> HasServerConnectionBecomeUnhealthyAsync(CancellationToken token)
    {
        if (!DownstreamService.Instance.IsConnectedOrConnecting)
        {
            log.Warn("Not connected to server. No server connection attempt in progress.");
            return true;
        }
        if (netStatus.IsNetworkReady)
        {
            // A received message is a sign of life. With noMessagesReconnectTime at 10 and the
            // last message at 12:00:00, no ping is sent up to and including 12:00:10; the first
            // pass after that pings. The answer renews the timestamp through OnMessage, which
            // gives another 10 seconds.
            if (LastMessageTimestamp + TimeSpan.FromSeconds(noMessagesReconnectTime) >= Time.Now)
                return false;
            if (await PingServerAsync(token))
            {
                log.Info("Server connection verified after no messages being received for a while.");
                return false;
            }
            log.Error("Server connection has timed out due to no received messages.");
            return true;
        }
        // Without a ready network the age of the last message doesn't count, so the server is
        // pinged at once.
        if (await PingServerAsync(token))
        {
            log.Info("Server ping successful after NetStatus indicated network wasn't ready.");
            return false;
        }
        log.Error("NetStatus and server connection indicates connection has failed.");
        return true;
    }

    /// <summary>Doesn't wait for a reconnect, since the reconnect itself uses this ping.</summary>
    private async FrameTask<bool> PingServerAsync(CancellationToken token)
    {
        // A missing connection, a refusal and a timeout arrive as RequestErrorException and count
        // as a failed ping. A cancel of the routine goes on to the caller, so that it isn't taken
        // for a lost connection.
        try
        {
            return await SendNowAndWaitForResponse<ConnectionCheckResponse>(new ConnectionCheckRequest(), token) is { Connected: true };
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            return false;
        }
    }

    private async FrameTask<bool> RestoreConnectionToTheServerAsync(CancellationToken token)
    {
        var service = DownstreamService.Instance;
        // An unhealthy socket can still call itself connected. Left open, it could pass the
        // IsConnected test below without a new connection.
        if (service.IsConnectedOrConnecting)
            service.Close();

        using var reconnect = CancellationTokenSource.CreateLinkedTokenSource(token);
        // One deadline for all attempts, the waits for the network and the pauses between
        // attempts.
        reconnect.CancelAfterFrameTime(TimeSpan.FromSeconds(maxServerReconnectTime));
        var attempt = 0;
        try
        {
            while (true)
            {
                log.Info($"Starting server reconnect attempt: {++attempt}");
                await netStatus.WaitForInternetToBecomeReachableAsync(reconnect.Token);
                var pause = await TryReconnectAsync(attempt, reconnect.Token);
                // The returned pause doesn't tell success from failure, since a successful attempt
                // gives one too.
                if (service.IsConnected)
                {
                    log.Info($"Successfully re-established connection to the server after {attempt} attempts.");
                    return true;
                }
                log.Info($"Server reconnect attempt number {attempt} failed. Trying again...");
                await FrameTask.Delay(pause, token: reconnect.Token);
            }
        }
        catch (OperationCanceledException) when (!token.IsCancellationRequested)
        {
            // The routine's own token isn't cancelled, so it is the deadline that has passed.
            log.Info($"Timed out after {attempt} unsuccessful reconnect attempts.");
            return false;
        }
        catch (OperationCanceledException)
        {
            log.Info("Cancelling server reconnect because the server game connection routine has been cancelled.");
            throw;
        }
        finally
        {
            reconnect.Cancel();
        }
    }

    /// <summary>Returns the delay before the next attempt. Only an authorization failure ends the attempts.</summary>
    private async FrameTask<TimeSpan> TryReconnectAsync(int attempt, CancellationToken token)
    {
        LastAuthorizationException = null;
        try
        {
            // Attempt 1 gets 5 seconds, attempt 2 gets 10, and from attempt 3 on it is 15, within
            // what is left of the overall deadline.
            var timeout = Math.Min(attempt * ReconnectAttemptTimeout, FirstConnectTimeout);
            await DownstreamService.Instance.ConnectAsync(CurrentServerDetails!.Url, PlayerController.Instance.SessionTicket!, CurrentMatch!, timeout, token);
        }
        catch (TimeoutException)
        {
            log.Info($"Connection attempt #{attempt} timed out.");
            // No pause, because the attempt has already used up its waiting time. A failure that
            // comes at once gets the pause below instead.
            return TimeSpan.Zero;
        }
        catch (AuthorizationException refusal)
        {
            log.Error("Remote server responded with an authorization error while trying to reconnect: " + refusal.Message);
            LastAuthorizationException = refusal;
            throw;
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            log.Info($"Connection attempt #{attempt} failed: {error.Message}");
        }
        return pauseAfterFailedAttempt;
    }

    private void OnClose(string connectionId, CloseCode closeCode, string? closeReason)
    {
        log.Info($"Connection {connectionId} closed with {closeCode}: {closeReason}");
        // Only a reason that stands for an exception is queued. After another close the routine
        // finds the socket disconnected and reconnects.
        if (DownstreamService.GetExceptionFromServerMessage(closeReason) is { } refusal)
            OnSocketException(connectionId, refusal);
    }

    private void OnSocketException(string connectionId, Exception? ex)
    {
        var normalized = DownstreamService.NormalizeException(ex);
        // Taken apart so that a refusal or a fatal code inside is found:
        // CheckForFatalConnectionError looks at the outer type only.
        if (normalized is AggregateException several)
            foreach (var error in several.InnerExceptions)
                OnSingleSocketException(connectionId, error);
        else
            OnSingleSocketException(connectionId, normalized);
    }

    private void OnSingleSocketException(string connectionId, Exception? ex)
    {
        if (ex is null)
        {
            log.Error($"Connection {connectionId} encountered an unknown error with a null exception.");
            return;
        }
        log.Error("Connection " + connectionId + " encountered an error: " + ex.Message, ex);
        connectionErrors.Enqueue((connectionId, ex));
        if (ex is AuthorizationException refusal)
            LastAuthorizationException = refusal;
    }
}
