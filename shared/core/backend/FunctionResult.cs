/*
 * Wraps a function's answer with a code, which TryGetFunctionResponse checks before it hands out
 * the record.
 */
namespace OskelShared.Package.Core;

/// <summary>The body of every cloud function's answer.</summary>
public class FunctionResult
{
    /// <summary>
    /// Starts as Success, the enum's 0, so a body without a code reads as a success.
    /// </summary>
    public PlayFabErrorCode Code { get; set; }

    public string? Message { get; set; }

    public static FunctionResult FromError(PlayFabErrorCode code, string? message) => new() { Code = code, Message = message };

    public static FunctionResult<T> FromResult<T>(T result) =>
        new() { Code = PlayFabErrorCode.Success, Message = "Success", Result = result };
}
