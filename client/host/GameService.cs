using System.Diagnostics.CodeAnalysis;

namespace Trailvex.Client.Host;

/// <summary>Base of every service: one asset that makes the backend calls of one feature.</summary>
public abstract class GameService<T> : ScriptableSingleton<T> where T : GameService<T>
{
    private static readonly ILog log = LogManager.GetLogger(typeof(T).Name);

    [DoesNotReturn]
    public void LogErrorThenThrow(RequestErrorException ex)
    {
        LogError(ex);
        throw ex;
    }

    public void LogError(RequestErrorException ex) => LogError(ex.FunctionName, ex.Error);

    public void LogError(string? functionName, ExecuteFunctionError error) =>
        LogError(string.IsNullOrEmpty(error.FunctionName) ? functionName : error.FunctionName, (PlayFabError)error);

    public void LogError(string? functionName, PlayFabError? error) =>
        log.Error($"<b>{functionName}</b> error!\nError Code - {error?.Error ?? PlayFabErrorCode.Unknown}\nDetails{error?.GenerateErrorReport()}");

    /// <summary>Returns the backend's result. An error is logged and thrown.</summary>
    protected TResult ResultOrThrow<TResult>(string functionName, PlayFabResult<TResult> answer) where TResult : class
    {
        if (!answer.TrySuccess(out var result, out var error))
            LogErrorThenThrow(new(functionName, error));
        return result;
    }

    /// <summary>Calls a cloud function and returns its response record. An error is logged and thrown.</summary>
    /// <param name="actOnce">See <see cref="KelvadiPlayFabAPI.ActOnce"/>, also for <paramref name="fromLevel"/>.</param>
    /// <param name="additionalErrors">Error codes to retry on for this call, besides the common ones.</param>
    protected async FrameTask<TResponse> CallFunction<TRequest, TResponse>(
        CloudFunction<TRequest, TResponse> function,
        TRequest? request,
        bool doNotRetryOnFunctionTimeout = false,
        bool actOnce = false,
        int fromLevel = 0,
        List<PlayFabErrorCode>? additionalErrors = null) where TRequest : BaseJsonObject
    {
        var answer = await (actOnce ? KelvadiPlayFabAPI.ActOnce(function.With(request), Call, fromLevel) : Call(function.With(request)));
        if (!answer.TryGetFunctionResponse<TResponse>(out var response, out var error))
            LogErrorThenThrow(new(function.Name, error));
        return response!;

        FrameTask<PlayFabResult<ExecuteFunctionResult>> Call(ExecuteFunctionRequest call) =>
            KelvadiPlayFabAPI.ExecuteFunctionAsync(call, false, doNotRetryOnFunctionTimeout, additionalErrors);
    }

    /// <summary>Runs a cloud function that takes no request.</summary>
    protected FrameTask<TResponse> CallFunction<TResponse>(CloudFunction<NoRequest, TResponse> function) => CallFunction(function, null);
}
