/*
 * Plays a client over HTTP: log in with a device id, then call cloud functions or API operations
 * with the ticket that the login brought. Calls with an answer go through Post, which parses the
 * JSON, and each caller unwraps its own kind of envelope. Live and Look go around HTTP straight to
 * the player's state, and so need a service in the same process.
 */
using System.Net;
using System.Text;
using Newtonsoft.Json.Linq;

namespace Trailvex.Server.Tests;

/// <summary>A player with a phone, who calls the service as the game does.</summary>
public sealed class TestPlayer(Uri address, string device, TestService? service = null)
{
    /// <summary>
    /// Shared by all players, so that connections are reused instead of each player using up
    /// sockets.
    /// </summary>
    private static readonly HttpClient http = new();

    public string Device { get; } = device;
    /// <summary>
    /// Goes along with each request. It is empty until the login, and tests may replace it.
    /// </summary>
    public string Ticket { get; set; } = "";
    /// <summary>
    /// The entity id from the login, under which Live and Look find the player's state; AccountId
    /// is the PlayFab id.
    /// </summary>
    public string Id { get; private set; } = "";
    public string AccountId { get; private set; } = "";

    /// <summary>
    /// Two GUIDs without hyphens make 64 hexadecimal digits, so each call gives another device.
    /// </summary>
    public static string NewDevice() => Guid.NewGuid().ToString("N") + Guid.NewGuid().ToString("N");

    public static Task<TestPlayer> LogIn(TestService service, string device) => LogIn(new TestPlayer(service.Address, device, service));

    /// <summary>A player of a service in another process.</summary>
    public static Task<TestPlayer> LogIn(Uri address, string device) => LogIn(new TestPlayer(address, device));

    public async Task<LoginResult> LogIn()
    {
        // The ticket is still empty on a first login. A refusal leaves the result null, so the
        // login throws instead of returning.
        var login = (await Operate<LoginResult>("LoginWithAndroidDeviceID", new LoginWithAndroidDeviceIDRequest
        {
            AndroidDeviceId = Device,
            CreateAccount = true,
            InfoRequestParameters = new() { GetUserAccountInfo = true, GetPlayerProfile = true },
        })).Result!;
        (Ticket, Id, AccountId) = (login.SessionTicket!, login.EntityToken!.Entity!.Id!, login.PlayFabId!);
        return login;
    }

    /// <summary>Calls a cloud function that must succeed.</summary>
    public async Task<T> Call<T>(string function, object? request = null, string? requestId = null)
    {
        var (code, message, result) = await Try<T>(function, request, requestId);
        // Comparing the message along with the code makes a failed test show what the service
        // said.
        Assert.Equal((PlayFabErrorCode.Success, "Success"), (code, message));
        return result!;
    }

    /// <summary>Calls a cloud function that may refuse.</summary>
    public async Task<(PlayFabErrorCode Code, string? Message, T? Result)> Try<T>(string function, object? request = null, string? requestId = null)
    {
        // A refusal can come on two levels: as an error of the request itself, which has no
        // function result, or as a code within the function's result.
        var answer = await Post($"/function/{function}", request, requestId);
        if (answer["Error"] is { } error)
            return ((PlayFabErrorCode)(int)error["Error"]!, (string?)error["ErrorMessage"], default);
        var body = BaseJsonObject.FromJson<FunctionResult<T>>(answer["Result"]!["FunctionResult"]!.ToString())!;
        return (body.Code, body.Message, body.Result);
    }

    public async Task<PlayFabErrorCode> CodeOf(string function, object? request = null) => (await Try<object>(function, request)).Code;

    /// <summary>Calls an operation of the client API.</summary>
    public async Task<(PlayFabErrorCode Code, T? Result)> Operate<T>(string operation, object? request = null, string door = "client", string? requestId = null)
    {
        // The door is the first part of the path: by default, an operation goes to /client/
        // followed by its name.
        var answer = await Post($"/{door}/{operation}", request, requestId);
        if (answer["Error"] is { } error)
            return ((PlayFabErrorCode)(int)error["Error"]!, default);
        return (PlayFabErrorCode.Success, BaseJsonObject.FromJson<T>(answer["Result"]!.ToString()));
    }

    /// <summary>Does something to the player's state that only play brings.</summary>
    public Task Live(Func<ServerPlayer, FrameTask> work) => service!.World.Players.Use(Id, call => work(call.Player));

    /// <summary>
    /// Throws for a player made from an address alone, who has no service to look into.
    /// </summary>
    public Task<T> Look<T>(Func<ServerPlayer, T> read) => service!.World.Players.Read(Id, read);

    private static async Task<TestPlayer> LogIn(TestPlayer player)
    {
        await player.LogIn();
        return player;
    }

    /// <summary>Calls a cloud function for the status of its answer alone.</summary>
    public async Task<HttpStatusCode> StatusOf(string function, object request)
    {
        // Goes past Post, so that a test can see any status, even the one that Post rejects.
        using var response = await Send($"/function/{function}", request, null);
        return response.StatusCode;
    }

    private async Task<JObject> Post(string path, object? request, string? requestId)
    {
        using var response = await Send(path, request, requestId);
        // Fails the test with a clear cause before the body is parsed as JSON.
        Assert.NotEqual(HttpStatusCode.ServiceUnavailable, response.StatusCode);
        return JObject.Parse(await response.Content.ReadAsStringAsync());
    }

    private async Task<HttpResponseMessage> Send(string path, object? request, string? requestId)
    {
        // No request means an empty body, not the JSON word null.
        using var message = new HttpRequestMessage(HttpMethod.Post, new Uri(address, path))
        {
            Content = new StringContent(request is null ? "" : BaseJsonObject.ToJson(request), Encoding.UTF8, "application/json"),
        };
        message.Headers.Add("X-Authorization", Ticket);
        if (requestId != null)
            message.Headers.Add("X-Request-Id", requestId);
        // The caller owns the response and has to dispose of it.
        return await http.SendAsync(message);
    }
}
