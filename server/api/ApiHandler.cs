/*
 * Turns an HTTP request into a call of an Endpoint, and the outcome into a JSON response. Serve
 * finds the endpoint by the path, Admit checks the title, request id, session and rate limit
 * before it has the body read, and Answer runs the endpoint inside the shared scope. Refuse writes
 * a Refusal as an error envelope, but one thrown by a function while it runs travels inside a
 * normal result. The endpoint table is static, while the scope and the rate limits belong to the
 * instance.
 */
using System.Net;
using System.Text;
using log4net;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.Data.Sqlite;

namespace Trailvex.Server;

/// <summary>Answers calls of functions and operations in the envelope that clients expect.</summary>
internal sealed class ApiHandler(ServerWorld world)
{
    /// <summary>The size limit of telemetry requests; others have the service's general limit.</summary>
    private const int LargestBatchOfEvents = 1024 * 1024;

    private const int LongestRequestId = 64;

    private static readonly ILog log = LogManager.GetLogger(nameof(ApiHandler));

    /// <summary>
    /// One instance of each endpoint serves all its calls, concurrent ones too, so endpoints must
    /// not keep state of a call in fields. Each needs a parameterless constructor. A function and
    /// an operation may share a name, but two of the same kind make ToDictionary throw.
    /// </summary>
    private static readonly Dictionary<(bool IsFunction, string Name), Endpoint> endpoints = GameAssemblies.SubclassesOf(typeof(Endpoint))
        .Select(type => (Endpoint)Activator.CreateInstance(type)!)
        .ToDictionary(endpoint => (endpoint.IsFunction, endpoint.Name));

    private readonly SharedServices scope = world.NewScope(world.PlayerRandoms.Next());
    private readonly RateLimit<string> calls = new(world.Options.Limits.Calls, world.Time);

    public static IEnumerable<string> FunctionNames => endpoints.Keys.Where(call => call.IsFunction).Select(call => call.Name);

    public async Task Serve(HttpContext context)
    {
        // "/function/CraftItem" splits into "", "function" and "CraftItem". The limit of 3 leaves
        // later slashes in the name.
        var path = context.Request.Path.Value!.Split('/', 3);
        var name = path.Length > 2 ? path[2] : "";
        // Any first segment other than "function" looks up an operation, so client and event calls
        // share one set of names.
        var endpoint = endpoints.GetValueOrDefault((path[1] == "function", name));
        try
        {
            // Admit throws when the endpoint is null, which is why the lines below may use it
            // without a check.
            var call = await Admit(context, endpoint);
            var answer = await Answer(endpoint!, call);
            // The answer is already JSON, so it goes into the envelope unquoted.
            await Write(context, HttpStatusCode.OK, endpoint!.IsFunction
                ? $$$"""{"Result":{"FunctionName":"{{{name}}}","FunctionResult":{{{answer}}}}}"""
                : $$$"""{"Result":{{{answer}}}}""");
        }
        catch (Refusal refusal)
        {
            await Refuse(context, refusal);
        }
        catch (BadHttpRequestException unreadable)
        {
            context.Response.StatusCode = unreadable.StatusCode;
        }
        catch (SqliteException error)
        {
            // Answer lets database errors through, so that they are handled here for functions and
            // operations alike.
            log.Error($"The database failed in {name}.", error);
            // A response without an envelope makes the client retry. Calls that it never retries get an error instead.
            if (endpoint is { IsAskedOnce: true })
                await Refuse(context, new Refusal(PlayFabErrorCode.ServiceUnavailable, "Please try again."));
            else
                context.Response.StatusCode = (int)HttpStatusCode.ServiceUnavailable;
        }
    }

    private async Task<IncomingCall> Admit(HttpContext context, Endpoint? endpoint)
    {
        if (endpoint is null)
            throw new Refusal(PlayFabErrorCode.InvalidRequest, "There is no such call.");
        // The title is compared only when the client sends the header.
        if (context.Request.Headers.TryGetValue("X-TitleId", out var title) && title != world.TitleId)
            throw new Refusal(PlayFabErrorCode.InvalidParams, Titles.WrongTitle);
        var requestId = context.Request.Headers["X-Request-Id"].ToString().TrimToNull();
        if (requestId?.Length > LongestRequestId)
            throw new Refusal(PlayFabErrorCode.InvalidParams, "Invalid request id.");
        var player = "";
        if (endpoint.NeedsSession)
        {
            // The session comes first because the rate limit is counted per player. Calls without
            // a session are not counted, and their player stays empty.
            player = world.Sessions.Check(context.Request.Headers["X-Authorization"]);
            if (!calls.TryTake(player, out var retryAfter))
                throw new Refusal(PlayFabErrorCode.ServiceUnavailable, "Too many calls.") { RetryAfter = retryAfter };
        }
        var connection = context.Connection;
        // The body is read last, so a call refused above never has its body read here.
        return new IncomingCall(
            world,
            await ReadBody(context.Request),
            requestId,
            player,
            connection.RemoteIpAddress ?? IPAddress.None,
            new IPEndPoint(connection.LocalIpAddress ?? IPAddress.Loopback, connection.LocalPort));
    }

    /// <summary>A function's refusal is returned inside its result; an operation's fails the call.</summary>
    private async Task<string> Answer(Endpoint endpoint, IncomingCall call)
    {
        // The method awaits the endpoint instead of returning its task, so the scope lasts until
        // the answer is done and the catch blocks see asynchronous failures.
        using var here = SharedScope.Enter(scope);
        try
        {
            return await endpoint.Answer(call);
        }
        catch (Refusal refusal) when (endpoint.IsFunction)
        {
            // Returning here rather than throwing makes Serve send status 200 with the error in
            // FunctionResult.
            return BaseJsonObject.ToJson(FunctionResult.FromError(refusal.Code, refusal.Message));
        }
        catch (Exception error) when (error is not (Refusal or SqliteException))
        {
            // The details go to the log only; the client gets the general apology.
            log.Error($"{endpoint.Name} failed.", error);
            const string apology = "Something went wrong.";
            return endpoint.IsFunction
                ? BaseJsonObject.ToJson(FunctionResult.FromError(PlayFabErrorCode.UnknownError, apology))
                : throw new Refusal(PlayFabErrorCode.UnknownError, apology);
        }
    }

    private static async Task<string> ReadBody(HttpRequest request)
    {
        // ReadRequest treats an empty body as "{}", so a form post arrives as a record without
        // values.
        if (request.HasFormContentType)
            return "";
        // The limit has to be set before the first read of the body, after which it can't be
        // changed.
        if (request.Path.StartsWithSegments("/events"))
            request.HttpContext.Features.GetRequiredFeature<IHttpMaxRequestBodySizeFeature>().MaxRequestBodySize = LargestBatchOfEvents;
        using var reader = new StreamReader(request.Body, Encoding.UTF8);
        return await reader.ReadToEndAsync();
    }

    private static Task Refuse(HttpContext context, Refusal refusal)
    {
        // ServiceUnavailable becomes 429, both for the rate limit and for a database failure in a
        // call that is asked once. Codes not listed become 400.
        var status = refusal.Code switch
        {
            PlayFabErrorCode.InvalidSessionTicket => HttpStatusCode.Unauthorized,
            PlayFabErrorCode.AccountBanned => HttpStatusCode.Forbidden,
            PlayFabErrorCode.InvalidRequest => HttpStatusCode.NotFound,
            PlayFabErrorCode.ServiceUnavailable or PlayFabErrorCode.DataUpdateRateExceeded => HttpStatusCode.TooManyRequests,
            PlayFabErrorCode.UnknownError => HttpStatusCode.InternalServerError,
            _ => HttpStatusCode.BadRequest,
        };
        // The wait is rounded up to whole seconds, so 1.2 seconds is sent as 2 and the client
        // doesn't return too early.
        return Write(context, status, BaseJsonObject.ToJson(new
        {
            Error = new PlayFabError
            {
                HttpCode = (int)status,
                HttpStatus = status.ToString(),
                Error = refusal.Code,
                ErrorMessage = refusal.Message,
                ErrorDetails = [],
                RetryAfterSeconds = refusal.RetryAfter is { } wait ? (uint)Math.Ceiling(wait.TotalSeconds) : null,
            },
        }));
    }

    private static Task Write(HttpContext context, HttpStatusCode status, string json)
    {
        context.Response.StatusCode = (int)status;
        context.Response.ContentType = "application/json";
        return context.Response.WriteAsync(json);
    }
}
