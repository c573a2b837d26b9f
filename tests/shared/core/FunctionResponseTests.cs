/*
 * Checks how the result of a PlayFab function call turns into either a typed record or an error. A
 * failure can sit in the call itself, in a missing body or in a non-zero code inside a body that
 * did arrive, and TryGetFunctionResponse must answer false with an error for each.
 */
using Newtonsoft.Json.Linq;

namespace OskelShared.Tests;

public class FunctionResponseTests
{
    [Fact]
    public void A_body_without_an_error_code_gives_its_record()
    {
        Assert.True(Answer("""{ "Code": 0, "Message": "Success", "Result": { "Version": "1.2" } }""")
            .TryGetFunctionResponse<ReleaseVersionResponse>(out var version, out var error));
        Assert.Equal(("1.2", null), (version!.Version, error));
    }

    [Fact]
    public void An_error_code_of_the_function_becomes_an_error()
    {
        // The keys are lower case here and capitalized in the test above, and both must be
        // understood. The error comes from the body, so the HTTP fields stay 0 and null.
        Assert.False(
            Answer("""{ "code": 1100, "message": "Session is over." }""").TryGetFunctionResponse<ReleaseVersionResponse>(out var version, out var error));
        Assert.Null(version);
        Assert.Equal(
            (1100, "Session is over.", 0, null, "GetServerVersion"),
            ((int)error!.Error, error.ErrorMessage, error.HttpCode, error.HttpStatus, error.FunctionName));
    }

    /// <summary>
    /// The first case leaves FunctionResult null, while the second parses to a JSON null token,
    /// which is an object in C#.
    /// </summary>
    [Theory]
    [InlineData(null)]
    [InlineData("null")]
    public void An_answer_without_a_body_is_an_error(string? body)
    {
        Assert.False(Answer(body).TryGetFunctionResponse<ReleaseVersionResponse>(out _, out var error));
        Assert.Equal(
            (PlayFabErrorCode.UnknownError, "No response body returned by the server.", -1, "Unknown"),
            (error!.Error, error.ErrorMessage, error.HttpCode, error.HttpStatus));
    }

    [Fact]
    public void A_failed_call_keeps_its_reason()
    {
        var failed = new PlayFabResult<ExecuteFunctionResult>
        {
            Error = new() { HttpCode = 404, Error = PlayFabErrorCode.ItemNotFound, ErrorMessage = "No such item." },
        };
        Assert.False(failed.TryGetFunctionResponse<ReleaseVersionResponse>(out _, out var error));
        Assert.Equal((404, PlayFabErrorCode.ItemNotFound, "No such item.", null), (error!.HttpCode, error.Error, error.ErrorMessage, error.FunctionName));

        // With neither a result nor an error to copy from, the error is filled with fallback
        // values.
        Assert.False(new PlayFabResult<ExecuteFunctionResult>().TryGetFunctionResponse<ReleaseVersionResponse>(out _, out error));
        Assert.Equal((-1, "Unknown", "An unknown error has occurred."), (error!.HttpCode, error.HttpStatus, error.ErrorMessage));
    }

    private static PlayFabResult<ExecuteFunctionResult> Answer(string? body) => new()
    {
        Result = new() { FunctionName = "GetServerVersion", FunctionResult = body is null ? null : JToken.Parse(body) },
    };
}
