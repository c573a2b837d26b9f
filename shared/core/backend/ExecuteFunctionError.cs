/*
 * Extends the backend error with the function's name; one constructor keeps the failed call's code
 * and message, the other replaces them with those given.
 */
namespace OskelShared.Package.Core;

/// <summary>Why a cloud function gave no result.</summary>
public class ExecuteFunctionError : PlayFabError
{
    public ExecuteFunctionError(PlayFabError? pfError, string? functionName, PlayFabErrorCode overrideErrorCode, string? overrideErrorMessage)
    {
        // A null pfError means that the call itself left no error: HttpCode becomes 0 and the
        // other copied fields null.
        HttpCode = pfError?.HttpCode ?? 0;
        HttpStatus = pfError?.HttpStatus;
        ErrorDetails = pfError?.ErrorDetails;
        RetryAfterSeconds = pfError?.RetryAfterSeconds;
        ApiEndpoint = pfError?.ApiEndpoint;
        Error = overrideErrorCode;
        ErrorMessage = overrideErrorMessage;
        FunctionName = functionName;
    }

    public ExecuteFunctionError(PlayFabError pfError, string? functionName)
        : this(pfError, functionName, pfError.Error, pfError.ErrorMessage)
    {
    }

    public string? FunctionName { get; set; }
}
