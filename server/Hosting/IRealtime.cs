using Microsoft.AspNetCore.Http;

namespace Trailvex.Server;

/// <summary>The realtime door: sockets on the service's root address.</summary>
public interface IRealtime : IAsyncDisposable
{
    /// <summary>Serves one socket from its handshake to its end.</summary>
    Task Serve(HttpContext opening);

    /// <summary>The player has logged in anew or is banned: tells the open sockets so and closes them.</summary>
    void EndSession(string titlePlayerId);
}
