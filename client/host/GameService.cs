using System.Diagnostics.CodeAnalysis;

namespace Trailvex.Client;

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

    /// <summary>What the backend has answered. A refusal is logged and thrown.</summary>
    protected TResult ResultOrThrow<TResult>(string functionName, PlayFabResult<TResult> answer) where TResult : class
    {
        if (!answer.TrySuccess(out var result, out var error))
            LogErrorThenThrow(new(functionName, error));
        return result;
    }

    /// <summary>Runs a cloud function of the game and gives the record that it answers with. A refusal is logged and thrown.</summary>
    protected async FrameTask<TRecord> CallFunction<TRecord>(
        string functionName, BaseJsonObject? parameter = null, bool doNotRetryOnFunctionTimeout = false)
    {
        var request = new ExecuteFunctionRequest { FunctionName = functionName, FunctionParameter = parameter };
        var answer = await KelvadiPlayFabAPI.ExecuteFunctionAsync(request, doNotRetryOnFunctionTimeout: doNotRetryOnFunctionTimeout);
        if (!answer.TryGetFunctionResponse<TRecord>(out var record, out var error))
            LogErrorThenThrow(new(functionName, error));
        return record!;
    }
}
