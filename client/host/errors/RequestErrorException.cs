namespace Trailvex.Client.Host;

/// <summary>A request to the backend or to a game server that failed.</summary>
public class RequestErrorException : Exception
{
    public RequestErrorException(string? functionName, PlayFabError? error, Exception? innerException = null)
        : base(error?.ErrorMessage, innerException)
    {
        FunctionName = functionName;
        Error = error;
    }

    public RequestErrorException(string? functionName, PlayFabErrorCode errorCode, string? errorMessage, Exception? innerException = null)
        : this(functionName, new PlayFabError { Error = errorCode, ErrorMessage = errorMessage }, innerException)
    {
    }

    /// <summary>The cloud function, backend operation or channel operation that failed.</summary>
    public string? FunctionName { get; set; }

    public PlayFabError? Error { get; set; }

    public PlayFabErrorCode ErrorCode => Error?.Error ?? PlayFabErrorCode.Unknown;

    /// <summary>The service could not be reached, or its answer was lost.</summary>
    public bool IsConnectionLost => ErrorCode is PlayFabErrorCode.ConnectionError or PlayFabErrorCode.CloudScriptExecutionTimeLimitExceeded
        or PlayFabErrorCode.CloudScriptAzureFunctionsHTTPRequestError or PlayFabErrorCode.CloudScriptAzureFunctionsExecutionTimeLimitExceeded;

    /// <summary>Includes the function's name and the error code.</summary>
    public override string ToString() => $"{FunctionName} [{ErrorCode}] {base.ToString()}";
}
