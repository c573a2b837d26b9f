/*
 * Starts, routes and stops the whole service. StartAsync loads the content, opens the database,
 * builds the ServerWorld that all handlers share and listens; the private Listen methods choose
 * the port and wrap the routes in failure logging. Route sends each request to its handler by
 * method and first path segment. DisposeAsync takes everything down in an order that lets the last
 * changes reach the database.
 */
using System.Net;
using log4net;
using Microsoft.AspNetCore.Http;
using Microsoft.Data.Sqlite;

namespace Trailvex.Server;

/// <summary>The game service: accounts, player data, cloud functions, matches and parties behind one port.</summary>
public sealed class GameService : IAsyncDisposable
{
    private static readonly ILog log = LogManager.GetLogger(nameof(GameService));

    private readonly HttpServer http;

    private GameService(ServerWorld world, HttpServer http)
    {
        World = world;
        this.http = http;
        // Taken from the running server, because the options may say port 0 while this names the
        // real port.
        Address = http.Address;
    }

    /// <summary>The base address for clients on this machine.</summary>
    public Uri Address { get; }

    public ServerWorld World { get; }

    /// <summary>Starts the service; it accepts calls once the task completes. Call it on a thread-pool thread, not in the game's frames.</summary>
    /// <exception cref="IOException">The service can't start; the message is one sentence for the user.</exception>
    public static async Task<GameService> StartAsync(GameServiceOptions options)
    {
        if (!Directory.Exists(options.ContentFolder))
            throw new IOException($"The game's content is missing: there is no folder {options.ContentFolder}.");
        // Loads on another thread while the database opens; both are needed before the world can
        // be built.
        var content = Task.Run(() => ServiceContent.Load(options.ContentFolder));
        var database = new Database(options.DataFolder);
        GameService service;
        // Until a service exists, nobody else would close the database, so a failure to load
        // content or to listen has to do it here.
        try
        {
            service = await Listen(new ServerWorld(options, await content.ConfigureAwait(false), database)).ConfigureAwait(false);
        }
        catch
        {
            database.Dispose();
            throw;
        }
        Task.Run(() => CustomSerializationTypesWithDefaultFallbackBinder.KnownTypes).Forget(); // warm up, or the first call would wait for it
        log.Info($"The game service listens on {service.Address}.");
        if (!IPAddress.IsLoopback(options.Listen.Address))
            log.Warn("Others can reach this service, and what they send can be read on the way: share it on a trusted network or through a tunnel only.");
        return service;
    }

    /// <summary>Settles running matches, closes the sockets and writes pending changes.</summary>
    public async ValueTask DisposeAsync()
    {
        // The order matters: matches are settled while the database is open, the sockets close
        // next so that no new calls arrive, and only then are the pending changes written and the
        // database closed.
        await World.Stopping.CancelAsync().ConfigureAwait(false);
        await World.Realtime.DisposeAsync().ConfigureAwait(false);
        await http.DisposeAsync().ConfigureAwait(false);
        // A failed write is logged and not thrown, so that the database is still closed.
        try
        {
            await World.Players.Flush().ConfigureAwait(false);
        }
        catch (SqliteException error)
        {
            log.Error("What happened in the last seconds could not be written.", error);
        }
        World.Database.Dispose();
        log.Info("The game service has stopped.");
    }

    private static async Task<GameService> Listen(ServerWorld world)
    {
        var (address, folder) = (world.Options.Listen, world.Options.DataFolder);
        // Links in mails name the port, so port 0 first tries the one of the last start. If the
        // file holds 50123, that port is tried, and any free one only if it is taken. A fixed port
        // skips this.
        if (address.Port == 0 && LastPort.Read(folder) is { } port)
        {
            try
            {
                return await Listen(world, new(address.Address, port)).ConfigureAwait(false);
            }
            catch (IOException)
            {
                log.Warn($"Port {port} is taken, so the links in earlier mails no longer work.");
            }
        }
        var service = await Listen(world, address).ConfigureAwait(false);
        // Stores the port that was really bound, since address.Port may be 0. The reuse above
        // needs no write, as the file already holds that port.
        LastPort.Write(folder, service.Address.Port);
        return service;
    }

    private static async Task<GameService> Listen(ServerWorld world, IPEndPoint address) =>
        new(world, await HttpServer.StartAsync(address, LogFailures(Route(world))).ConfigureAwait(false));

    private static RequestDelegate Route(ServerWorld world)
    {
        // The filter and the handlers are created once and serve all requests, so any state they
        // hold is shared between calls.
        var originFilter = new OriginFilter(world.Options.PublicAddress);
        var api = new ApiHandler(world);
        var mail = new MailPages(world);
        return context =>
        {
            var request = context.Request;
            // Comes before the routing, so that it covers every endpoint, WebSockets included.
            if (!originFilter.Admits(request))
                return Refuse(context, StatusCodes.Status403Forbidden);
            // Splitting "/mail/x" gives "", "mail" and "x", so element 1 is the first segment. For
            // "/" it is empty, which only a WebSocket request may use; a plain GET gets 404. The
            // match is case-sensitive.
            return (request.Method, request.Path.Value?.Split('/').ElementAtOrDefault(1)) switch
            {
                ("POST", "function" or "client" or "events") => api.Serve(context),
                ("GET" or "POST", "mail") => mail.Serve(context),
                ("GET", "terms" or "privacy" or "credits") => InfoPages.Serve(context),
                ("GET", "push") => world.Push.Serve(context),
                ("GET", "") when context.WebSockets.IsWebSocketRequest => world.Realtime.Serve(context),
                _ => Refuse(context, StatusCodes.Status404NotFound),
            };
        };
    }

    /// <summary>Logs exceptions that no endpoint has handled. The query stays out of the log, since it may hold a token.</summary>
    private static RequestDelegate LogFailures(RequestDelegate route) => async context =>
    {
        // Malformed requests and those that the client has aborted pass through unlogged, as they
        // are no failures of the service.
        try
        {
            await route(context);
        }
        catch (Exception error) when (error is not BadHttpRequestException && !context.RequestAborted.IsCancellationRequested)
        {
            log.Error($"{context.Request.Method} {context.Request.Path} failed.", error);
            // Rethrown so that the web server still sees the request as failed.
            throw;
        }
    };

    /// <summary>
    /// Sends the bare status without a body.
    /// </summary>
    private static Task Refuse(HttpContext context, int status)
    {
        context.Response.StatusCode = status;
        return Task.CompletedTask;
    }
}
