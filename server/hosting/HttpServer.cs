using System.Net;
using System.Net.Sockets;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.AspNetCore.Server.Kestrel.Transport.Sockets;
using Microsoft.AspNetCore.WebSockets;
using Microsoft.Extensions.Logging.Abstractions;
using Microsoft.Extensions.Options;

namespace Trailvex.Server;

/// <summary>HTTP and WebSockets on one port. Kestrel runs without the generic host, which is slow to start and of which nothing is needed.</summary>
internal sealed class HttpServer : IHttpApplication<HttpContext>, IAsyncDisposable
{
    private const int LargestBody = 256 * 1024;

    private static readonly TimeSpan longestStop = TimeSpan.FromSeconds(2);

    /// <summary>The interval of WebSocket pings and their timeout. They detect phones that have lost their network.</summary>
    private static readonly TimeSpan keepAlive = TimeSpan.FromSeconds(15);

    private readonly KestrelServer kestrel;
    private readonly WebSocketMiddleware pipeline;

    private HttpServer(IPEndPoint address, RequestDelegate serve)
    {
        var options = new KestrelServerOptions { AddServerHeader = false, Limits = { MaxRequestBodySize = LargestBody } };
        options.Listen(address);
        var noLog = NullLoggerFactory.Instance;
        kestrel = new(Options.Create(options), new SocketTransportFactory(Options.Create(new SocketTransportOptions()), noLog), noLog);
        pipeline = new(serve, Options.Create(new WebSocketOptions { KeepAliveInterval = keepAlive, KeepAliveTimeout = keepAlive }), noLog);
    }

    /// <summary>The base address for clients on this machine.</summary>
    public Uri Address =>
        new(kestrel.Features.GetRequiredFeature<IServerAddressesFeature>().Addresses.First().Replace("0.0.0.0", "127.0.0.1").Replace("[::]", "127.0.0.1"));

    /// <exception cref="IOException">The address can't be bound.</exception>
    public static async Task<HttpServer> StartAsync(IPEndPoint address, RequestDelegate serve)
    {
        var server = new HttpServer(address, serve);
        try
        {
            await server.kestrel.StartAsync(server, CancellationToken.None).ConfigureAwait(false);
            return server;
        }
        catch (Exception error) when (error is IOException or SocketException)
        {
            server.kestrel.Dispose();
            throw new IOException($"The service can't listen on {address} ({error.GetBaseException().Message.TrimEnd('.')}).", error);
        }
    }

    /// <summary>Gives running requests a moment to end.</summary>
    public async ValueTask DisposeAsync()
    {
        using var timeout = new CancellationTokenSource(longestStop);
        await kestrel.StopAsync(timeout.Token).ConfigureAwait(false);
        kestrel.Dispose();
    }

    HttpContext IHttpApplication<HttpContext>.CreateContext(IFeatureCollection contextFeatures) => new DefaultHttpContext(contextFeatures);

    Task IHttpApplication<HttpContext>.ProcessRequestAsync(HttpContext context) => pipeline.Invoke(context);

    void IHttpApplication<HttpContext>.DisposeContext(HttpContext context, Exception? exception) { }
}
