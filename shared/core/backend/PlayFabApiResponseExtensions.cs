/*
 * Turns backend answers into a result or an error. TrySuccess judges the call itself;
 * TryGetFunctionResponse builds on it, then parses the function's JSON body and checks its code. A
 * failure can therefore come from the call, a missing body or the function.
 */
using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;

namespace OskelShared.Package.Core;

/// <summary>Unwraps the answers of the game backend.</summary>
public static class PlayFabApiResponseExtensions
{
    /// <summary>
    /// This one instance is shared and its fields can be written, so a change by one caller would
    /// show in later errors.
    /// </summary>
    public static readonly PlayFabError DefaultPlayFabError = new()
    {
        HttpCode = -1,
        HttpStatus = "Unknown",
        Error = PlayFabErrorCode.UnknownError,
        ErrorMessage = "An unknown error has occurred.",
        ErrorDetails = [],
    };

    public static bool TrySuccess<Tresult>(
        this PlayFabResult<Tresult> pfResult,
        [NotNullWhen(true)] out Tresult? result,
        [NotNullWhen(false)] out PlayFabError? error) where Tresult : class
    {
        result = pfResult.Result;
        // A result wins even if an error is present; with neither, the default keeps the promise
        // of a non-null error.
        error = result is null ? pfResult.Error ?? DefaultPlayFabError : null;
        return result is not null;
    }

    /// <summary>Gets the function's response record, or the error. A successful function may return a null record.</summary>
    public static bool TryGetFunctionResponse<Tbody>(
        this PlayFabResult<ExecuteFunctionResult> pfResult,
        out Tbody? result,
        [NotNullWhen(false)] out ExecuteFunctionError? error)
    {
        result = default;
        // A failed call has no Result, so its error carries a null name.
        var functionName = pfResult.Result?.FunctionName;
        if (!pfResult.TrySuccess(out var answer, out var callError))
        {
            error = new ExecuteFunctionError(callError, functionName);
            return false;
        }

        var text = answer.FunctionResult?.ToString();
        // The JSON text null gives a null body, just as a missing FunctionResult does; malformed
        // JSON throws instead of returning false.
        var body = text is null ? null : JsonConvert.DeserializeObject<FunctionResult<Tbody>>(text);
        if (body is null)
        {
            error = new ExecuteFunctionError(
                DefaultPlayFabError, functionName, PlayFabErrorCode.UnknownError, "No response body returned by the server.");
            return false;
        }

        if (body.Code != PlayFabErrorCode.Success)
        {
            // The call itself succeeded, so there is no call error to copy, and the function's own
            // code and message are used.
            error = new ExecuteFunctionError(null, functionName, body.Code, body.Message);
            return false;
        }

        result = body.Result;
        error = null;
        return true;
    }
}
