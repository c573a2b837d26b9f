using System.Runtime.CompilerServices;
using System.Text;
using Newtonsoft.Json;

namespace Trailvex.Client.Host;

/// <summary>Reaches the game service over HTTP.</summary>
/// <param name="service">Finds its address for each call.</param>
/// <param name="requestTimeout">How long a call waits for its answer.</param>
public sealed class HttpBackendTransport(Func<Task<Uri>> service, TimeSpan requestTimeout) : IBackendTransport, IDisposable
{
    private readonly HttpClient http = new(new SocketsHttpHandler { UseProxy = false }) { Timeout = requestTimeout };

    /// <summary>A request that is sent again keeps its id, so that the service acts on it only once.</summary>
    private readonly ConditionalWeakTable<BaseJsonObject, string> requestIds = [];

    public Task<PlayFabResult<T>> SendAsync<T>(BackendCall call) where T : class
    {
        if (Device.Network.Reachability == Reachability.None)
            return Task.FromResult(Failure<T>(PlayFabErrorCode.ConnectionError, "The phone has no connection."));

        var record = call.Request is ExecuteFunctionRequest function ? function.FunctionParameter : call.Request;
        var body = record == null ? "" : BaseJsonObject.ToJson(record);
        var id = requestIds.GetValue(call.Request, _ => Guid.NewGuid().ToString());
        // Large responses are parsed off the main thread.
        return Task.Run(() => Exchange<T>(call, body, id));
    }

    public void Dispose() => http.Dispose();

    private async Task<PlayFabResult<T>> Exchange<T>(BackendCall call, string body, string id) where T : class
    {
        try
        {
            using var request = new HttpRequestMessage(HttpMethod.Post, new Uri(await service(), call.Path));
            request.Content = new StringContent(body, Encoding.UTF8, "application/json");
            request.Headers.Add("X-TitleId", PlayFabSettings.TitleId);
            request.Headers.Add("X-Request-Id", id);
            if (call.SessionTicket != null)
                request.Headers.Add("X-Authorization", call.SessionTicket);
            if (call.SecretKey != null)
                request.Headers.Add("X-SecretKey", call.SecretKey);
            using var response = await http.SendAsync(request);
            return await Read<T>(response);
        }
        catch (TaskCanceledException)
        {
            return Failure<T>(PlayFabErrorCode.CloudScriptAzureFunctionsExecutionTimeLimitExceeded, "The service does not answer.");
        }
        catch (Exception e) when (e is JsonException
            or HttpRequestException { HttpRequestError: not (HttpRequestError.ConnectionError or HttpRequestError.NameResolutionError) })
        {
            return Failure<T>(PlayFabErrorCode.CloudScriptAzureFunctionsHTTPRequestError, e.Message);
        }
        catch (Exception e)
        {
            // This message is shown to players. A service that failed to start supplies its own.
            return Failure<T>(PlayFabErrorCode.ConnectionError, e is HttpRequestException ? "The game service can't be reached." : e.Message);
        }
    }

    private static async Task<PlayFabResult<T>> Read<T>(HttpResponseMessage response) where T : class
    {
        if (response.Content.Headers.ContentType?.MediaType == "application/json")
        {
            // A text that looks like a date stays as it is.
            using var reader = new JsonTextReader(new StreamReader(await response.Content.ReadAsStreamAsync())) { DateParseHandling = DateParseHandling.None };
            if (JsonSerializer.Create().Deserialize<PlayFabResult<T>>(reader) is { } answer && (answer.Result != null || answer.Error != null))
                return answer;
        }

        // A rejected request would fail again; any other status counts as a lost response.
        var status = (int)response.StatusCode;
        var code = status is >= 400 and < 500 ? PlayFabErrorCode.UnknownError : PlayFabErrorCode.CloudScriptAzureFunctionsHTTPRequestError;
        return Failure<T>(code, $"The service answered {status} {response.ReasonPhrase}.", status);
    }

    private static PlayFabResult<T> Failure<T>(PlayFabErrorCode code, string message, int httpCode = 0) where T : class =>
        new() { Error = new() { Error = code, ErrorMessage = message, HttpCode = httpCode } };
}
