/*
 * Runs HttpBackendTransport against a local HttpListener to check the requests it sends and the
 * error codes it makes of bad answers. Play turns an asynchronous test into a frame task and steps
 * the game's host until it ends. Where an answer is needed, a test starts the call without
 * awaiting it, lets Reply take and answer the request, and only then awaits the result. Awaiting
 * the call first would block the very code that has to answer it.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Trailvex.Client.Host;

namespace Trailvex.Client.Tests;

public sealed class HttpBackendTransportTests : IDisposable
{
    private const PlayFabErrorCode Timeout = PlayFabErrorCode.CloudScriptAzureFunctionsExecutionTimeLimitExceeded;
    private const PlayFabErrorCode Broken = PlayFabErrorCode.CloudScriptAzureFunctionsHTTPRequestError;

    private readonly TestHost game = new();
    private readonly HttpListener service = new();
    private readonly Uri address;

    public HttpBackendTransportTests()
    {
        address = new($"http://127.0.0.1:{FreePort()}/");
        service.Prefixes.Add(address.AbsoluteUri);
        service.Start();
        // The title id is a static setting; the first test expects it back in the X-TitleId
        // header.
        PlayFabSettings.TitleId = "A1";
    }

    public void Dispose()
    {
        service.Close();
        game.Dispose();
    }

    [Fact]
    public void A_function_is_called_with_its_own_record_and_a_repeat_keeps_its_id() => Play(async () =>
    {
        using var transport = new HttpBackendTransport(() => Task.FromResult(address), TimeSpan.FromSeconds(10));
        var call = new BackendCall(
            "function/CraftItem",
            new ExecuteFunctionRequest { FunctionName = "CraftItem", FunctionParameter = new GetUserDataRequest { PlayFabId = "me" } },
            "ticket");
        // The function's own result is nested inside the outer result. Its version looks like a
        // date with an offset, and must come through as the same text, not parsed and written
        // anew.
        const string Answer =
            """{"Result":{"FunctionName":"CraftItem","FunctionResult":{"Code":0,"Message":"Success","Result":{"Version":"2026-01-01T00:00:00+02:00"}}}}""";

        var first = transport.SendAsync<ExecuteFunctionResult>(call);
        var (path, headers, body) = await Reply(200, Answer);
        // Sending the same BackendCall object again counts as a repeat, so both requests must
        // carry one X-Request-Id.
        var second = transport.SendAsync<ExecuteFunctionResult>(call);
        var repeat = await Reply(200, Answer);

        Assert.Equal("/function/CraftItem", path);
        Assert.Equal(("ticket", "A1"), (headers["X-Authorization"], headers["X-TitleId"]));
        // The body holds only the FunctionParameter record, not the ExecuteFunctionRequest around
        // it.
        Assert.Equal("me", BaseJsonObject.FromJson<GetUserDataRequest>(body)!.PlayFabId);
        Assert.Equal(headers["X-Request-Id"], repeat.Headers["X-Request-Id"]);
        Assert.True((await first).TryGetFunctionResponse<ReleaseVersionResponse>(out var version, out _));
        Assert.Equal("2026-01-01T00:00:00+02:00", version!.Version);
        await second;
    });

    /// <summary>
    /// An error record in the body decides the code, as 1287 does here. Without one, 503, a 200
    /// with JSON cut short and an aborted connection give Broken, but 413 gives UnknownError.
    /// Status -1 means that no answer is sent at all.
    /// </summary>
    [Theory]
    [InlineData(400, """{"Error":{"HttpCode":400,"Error":1287,"ErrorMessage":"Too fast.","RetryAfterSeconds":3}}""", PlayFabErrorCode.DataUpdateRateExceeded)]
    [InlineData(503, "", Broken)]
    [InlineData(200, "{\"Result\":", Broken)]
    [InlineData(413, "", PlayFabErrorCode.UnknownError)]
    [InlineData(0, "", Broken)]
    [InlineData(-1, "", Timeout)]
    public void Failed_responses_and_timeouts_map_to_error_codes(int status, string answer, PlayFabErrorCode code) => Play(async () =>
    {
        // With status -1 the limit is 0.1 seconds, so the timeout comes quickly; the other cases
        // get 10 seconds, so that they end by their answer and not by the clock.
        using var transport = new HttpBackendTransport(() => Task.FromResult(address), TimeSpan.FromSeconds(status < 0 ? 0.1 : 10));

        var call = transport.SendAsync<GetUserDataResult>(new("client/GetUserData", new GetUserDataRequest(), "ticket"));
        if (status >= 0)
            await Reply(status, answer);

        Assert.Equal(code, (await call).Error!.Error);
    });

    [Fact]
    public void An_unreachable_service_is_a_connection_error() => Play(async () =>
    {
        var call = new BackendCall("client/GetUserData", new GetUserDataRequest(), "ticket");
        // FreePort has closed its listener again by the time it returns, so a connection to this
        // port is refused.
        using var toNobody = new HttpBackendTransport(() => Task.FromResult(new Uri($"http://127.0.0.1:{FreePort()}/")), TimeSpan.FromSeconds(10));
        // Here the address itself can't be had. The failed task must become an error result, not
        // an exception thrown at the caller.
        using var toFailed = new HttpBackendTransport(() => Task.FromException<Uri>(new IOException("The port is taken.")), TimeSpan.FromSeconds(10));

        Assert.Equal(PlayFabErrorCode.ConnectionError, (await toNobody.SendAsync<GetUserDataResult>(call)).Error!.Error);
        Assert.Equal(PlayFabErrorCode.ConnectionError, (await toFailed.SendAsync<GetUserDataResult>(call)).Error!.Error);
        // The same transport now reports the phone's state, which shows in the message because the
        // error code alone may be the same.
        game.Phone.Network = Reachability.None;
        Assert.Equal("The phone has no connection.", (await toNobody.SendAsync<GetUserDataResult>(call)).Error!.ErrorMessage);
    });

    /// <summary>Runs frames until the task completes.</summary>
    private void Play(Func<Task> story) => game.Run(story().AsFrameTask());

    /// <summary>Answers one request; status 0 aborts the connection.</summary>
    private async Task<(string Path, WebHeaderCollection Headers, string Body)> Reply(int status, string answer)
    {
        var context = await service.GetContextAsync();
        // The body is read before the answer closes the context, since the input stream is of no
        // use afterwards.
        var body = await new StreamReader(context.Request.InputStream).ReadToEndAsync();
        if (status == 0)
        {
            context.Response.Abort();
        }
        else
        {
            context.Response.StatusCode = status;
            context.Response.ContentType = answer.Length > 0 ? "application/json" : null;
            context.Response.Close(Encoding.UTF8.GetBytes(answer), willBlock: true);
        }

        return (context.Request.Url!.AbsolutePath, (WebHeaderCollection)context.Request.Headers, body);
    }

    private static int FreePort()
    {
        // Port 0 lets the system choose a free port. It is read while the listener is running, and
        // disposing the listener frees it for the caller.
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }
}
