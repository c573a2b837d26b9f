using Trailvex.Client.Player;

namespace Trailvex.Client.Host;

/// <summary>
/// The entry point for all backend calls. Transient failures are retried; a remaining error is returned in the result. A call ends as
/// cancelled when the player logs out or the game restarts meanwhile.
/// </summary>
public static partial class KelvadiPlayFabAPI
{
    private static readonly ILog log = LogManager.GetLogger(nameof(KelvadiPlayFabAPI));

    /// <summary>The delay before each retry, in seconds.</summary>
    private static readonly int[] retryTimes = [0, 1, 2, 5, 10, 20];

    /// <summary>The requests of <see cref="ActOnce"/> whose answers have been lost.</summary>
    private static readonly Dictionary<(CancellationToken Session, int FromLevel, string Json), BaseJsonObject> unanswered = [];

    /// <summary>
    /// Makes a call that takes or gives the player something. After a lost answer the player may try again: that repeats the same request, on which the
    /// service acts only once. After a restart, which shows what has become of the first try, it is a new request.
    /// </summary>
    /// <param name="fromLevel">The level that an upgrade starts from: from the next level on, it is a new request. 0 for any other call.</param>
    public static async FrameTask<PlayFabResult<TResult>> ActOnce<TRequest, TResult>(
        TRequest request, Func<TRequest, FrameTask<PlayFabResult<TResult>>> call, int fromLevel = 0) where TRequest : BaseJsonObject where TResult : class
    {
        var key = (GameSession.Token, fromLevel, BaseJsonObject.ToJson(request));
        if (unanswered.Remove(key, out var earlier))
            request = (TRequest)earlier;
        var answer = await call(request);
        if (new RequestErrorException(null, answer.Error).IsConnectionLost)
            unanswered[key] = request;
        return answer;
    }

    /// <summary>Calls a cloud function. Logs the player out if the session is no longer valid.</summary>
    public static async FrameTask<PlayFabResult<ExecuteFunctionResult>> ExecuteFunctionAsync(
        ExecuteFunctionRequest request,
        bool retryForever = false,
        bool doNotRetryOnFunctionTimeout = false,
        List<PlayFabErrorCode>? additionalErrors = null)
    {
        var result = await RetryFromCommonError(
            request.FunctionName!,
            () => Attempt<ExecuteFunctionRequest, ExecuteFunctionResult>(PlayFabCloudScriptAPI.ExecuteFunction, request),
            retryForever,
            !doNotRetryOnFunctionTimeout,
            additionalErrors);
        if (result.Error is { Error: PlayFabErrorCode.InvalidSessionTicket or PlayFabErrorCode.AccountBanned } refusal)
        {
            log.Error($"Player's current login session has been overwritten by another login session. {refusal.Error}");
            AuthenticationManagementController.Instance.LogoutAndRestartAsync(true).Forget();
        }

        return result;
    }

    /// <param name="request">Starts one attempt.</param>
    /// <param name="additionalErrors">Codes that are worth a retry for this caller.</param>
    public static async FrameTask<PlayFabResult<T>> RetryFromCommonError<T>(
        string actionName,
        Func<FrameTask<PlayFabResult<T>>> request,
        bool retryForever,
        bool retryOnTimeout,
        List<PlayFabErrorCode>? additionalErrors) where T : class
    {
        // Controllers send their last data while the game restarts.
        var session = GameSession.Token is { IsCancellationRequested: false } running ? running : CancellationToken.None;
        var retry = -1;
        while (true)
        {
            var result = await request();
            session.ThrowIfCancellationRequested();
            if (!HasCommonError(result, retryOnTimeout, out var errorMessage, additionalErrors))
                return result;

            if (retry == retryTimes.Length - 1 && !retryForever)
                return result;

            retry = Math.Min(retry + 1, retryTimes.Length - 1);
            log.Warn($"<b>{actionName}</b> failed because the {errorMessage}. Retrying in {retryTimes[retry]} seconds");
            await FrameTask.Delay(TimeSpan.FromSeconds(retryTimes[retry]));
            session.ThrowIfCancellationRequested();
        }
    }

    public static bool HasCommonError<T>(PlayFabResult<T> result, bool retryOnTimeout, out string errorMessage, List<PlayFabErrorCode>? additionalErrors)
        where T : class
    {
        errorMessage = "";
        if (result.TrySuccess(out _, out var error))
            return false;

        switch (error.Error)
        {
            case PlayFabErrorCode.CloudScriptAzureFunctionsExecutionTimeLimitExceeded:
                errorMessage = "server function TTL'd";
                return retryOnTimeout;
            case PlayFabErrorCode.CloudScriptAzureFunctionsHTTPRequestError:
                errorMessage = "server function had a exception";
                return true;
            case var code when additionalErrors?.Contains(code) == true:
                errorMessage = $"server responded with {code}, which was manually flagged as a common error";
                return true;
            default:
                return false;
        }
    }

    public static void SetSuccessResult<T>(FrameTaskSource<PlayFabResult<T>> completion, T result) where T : class =>
        SetResult(completion, new() { Result = result });

    public static void SetErrorResult<T>(FrameTaskSource<PlayFabResult<T>> completion, PlayFabError error) where T : class =>
        SetResult(completion, new() { Error = error });

    private static void SetResult<T>(FrameTaskSource<PlayFabResult<T>> completion, PlayFabResult<T> result) where T : class
    {
        if (!completion.TrySetResult(result))
            log.Error($"Failed to set success result on task completion source. {completion.Task.AsTask().Status}");
    }

    private static FrameTask<PlayFabResult<Tresult>> Attempt<Trequest, Tresult>(
        Action<Trequest, Action<Tresult>, Action<PlayFabError>> operation, Trequest request) where Tresult : class
    {
        var completion = new FrameTaskSource<PlayFabResult<Tresult>>();
        operation(request, result => SetSuccessResult(completion, result), error => SetErrorResult(completion, error));
        return completion.Task;
    }
}
