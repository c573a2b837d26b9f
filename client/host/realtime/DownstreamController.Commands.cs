namespace Trailvex.Client.Host;

/// <summary>Commands to the server and their answers, matched by an id that the server echoes.</summary>
public partial class DownstreamController
{
    private const string ClientUid = "ClientUID";

    /// <summary>How long the server may take to answer a command, in seconds.</summary>
    [Authored] private float commandResponseWaitTimeOut;

    private Dictionary<string, FrameTaskSource<ServerCommandResult>> pendingCommandsMap = [];

    internal bool HasPendingCommands => pendingCommandsMap.Count > 0;

    /// <summary>Checked against each answer that carries the server's time; zero with a server that sends none.</summary>
    internal ServerClockOffset ClockOffset { get; private set; }

    /// <summary>A reopened socket may still be rejected: anything sent before the server's first message is lost.</summary>
    private bool IsBeingRestored =>
        IsConnectionMaintenanceActive && (Health == ServerConnectionHealth.Unhealthy || !DownstreamService.Instance.IsConnected);

    /// <summary>Sends a command and gives its result. While the connection is being restored it waits for that first.</summary>
    /// <exception cref="RequestErrorException">There is no connection, the server refuses, or it doesn't answer in time.</exception>
    public async FrameTask<T?> SendAndWaitForResponse<T>(BaseServerCommand? data, CancellationToken cancellationToken = default)
    {
        if (data is null)
        {
            log.Error("Cannot send null server request over socket!");
            LogErrorThenThrow(new RequestErrorException("null", PlayFabErrorCode.Unknown, null));
        }
        if (IsBeingRestored)
        {
            log.Info("Waiting for connection maintenance to restore the socket connection.");
            // Connection maintenance ends this wait, whether it succeeds or not; the token applies to the response.
            await FrameTask.WaitUntil(() => !IsBeingRestored, CancellationToken.None);
        }
        return await SendNowAndWaitForResponse<T>(data, cancellationToken);
    }

    /// <summary>Waits for the next message of exactly this type.</summary>
    public async FrameTask<T> WaitForMessage<T>(CancellationToken cancellationToken) where T : BaseJsonObject
    {
        T? message = null;
        var service = DownstreamService.Instance;
        service.OnMessage += Keep;
        try
        {
            await FrameTask.WaitUntil(() => message is not null, cancellationToken);
            return message!;
        }
        finally
        {
            service.OnMessage -= Keep;
        }

        void Keep(string connectionId, BaseJsonObject record)
        {
            if (record.GetType() == typeof(T))
                message ??= (T)record;
        }
    }

    /// <summary>Waits for the next message of exactly this type; cancelled after the timeout.</summary>
    public async FrameTask<T> WaitForMessage<T>(float timeoutSeconds, CancellationToken cancellationToken) where T : BaseJsonObject
    {
        cancellationToken.ThrowIfCancellationRequested();
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        limit.CancelAfterFrameTime(TimeSpan.FromSeconds(timeoutSeconds));
        try
        {
            return await WaitForMessage<T>(limit.Token);
        }
        finally
        {
            limit.Cancel();
        }
    }

    private async FrameTask<T?> SendNowAndWaitForResponse<T>(BaseServerCommand data, CancellationToken cancellationToken)
    {
        var command = data.GetType().Name;
        if (!DownstreamService.Instance.IsConnected)
        {
            log.Error("Cannot send server request because the socket is not connected.");
            LogErrorThenThrow(new RequestErrorException(command, PlayFabErrorCode.ConnectionError, "Not connected to server."));
        }

        var id = Guid.NewGuid().ToString();
        var answer = pendingCommandsMap[id] = new();
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        limit.CancelAfterFrameTime(TimeSpan.FromSeconds(commandResponseWaitTimeOut));
        try
        {
            var asked = Time.SteadyUtcNow;
            Send(data.WithCustomProperty(ClientUid, id)); // a copy: the command may be shared, and the send thread serializes it later
            var result = await answer.Task.WithToken(limit.Token);
            if (result.CustomProperties?.GetValueOrDefault(ServerCommandResult.ServerTimeKey) is long serverTime)
                ClockOffset = ClockOffset.CorrectedBy(asked, DateTimeOffset.FromUnixTimeMilliseconds(serverTime), Time.SteadyUtcNow);
            if (result is ServerCommandResult<T> success)
                return success.Result;
            LogErrorThenThrow(new RequestErrorException(command, result.Code, result.Message));
        }
        catch (OperationCanceledException cancellation) when (!cancellationToken.IsCancellationRequested)
        {
            var error = new RequestErrorException(command, PlayFabErrorCode.CloudScriptExecutionTimeLimitExceeded, "Command timed out.", cancellation);
            if (limit.IsCancellationRequested)
                LogErrorThenThrow(error);
            log.Info($"{command} stays unanswered: the client has closed the connection.");
            throw error;
        }
        finally
        {
            limit.Cancel();
            pendingCommandsMap.Remove(id);
        }
        return default;
    }

    private void MatchResult(ServerCommandResult result)
    {
        if (result.CustomProperties?.GetValueOrDefault(ClientUid) is not string id)
        {
            log.Warn("Command response received without any ClientUID");
        }
        else if (pendingCommandsMap.TryGetValue(id, out var answer))
        {
            log.Debug($"Command response received for command {id}.");
            answer.TrySetResult(result);
        }
        else
        {
            log.Warn($"Command response received for unexpected command id {id}");
        }
    }

    private void CancelPendingCommands()
    {
        var pending = pendingCommandsMap;
        pendingCommandsMap = [];
        foreach (var answer in pending.Values.ToList())
            answer.TrySetCanceled();
    }
}
