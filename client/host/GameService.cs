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
}
