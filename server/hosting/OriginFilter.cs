using System.Net;
using Microsoft.AspNetCore.Http;

namespace Trailvex.Server;

/// <summary>
/// Rejects requests from web pages, by their origin and host headers: a page in the player's browser can reach a local service too. The mail pages
/// and the version check are exempt.
/// </summary>
internal sealed class OriginFilter(string? publicAddress)
{
    private const string VersionCheck = "/function/CurrentServerVersion";

    public bool Admits(HttpRequest request)
    {
        if (!IsOwnName(request.Host.Host))
            return false;
        if (request.Path.StartsWithSegments("/mail") || request.Path == VersionCheck)
            return true;
        return !request.Headers.ContainsKey("Origin") && (!HttpMethods.IsPost(request.Method) || request.HasJsonContentType() || request.ContentLength == 0);
    }

    /// <summary>Guards against DNS rebinding: any other name could be a foreign page's, pointed at this machine.</summary>
    private bool IsOwnName(string host) =>
        IPAddress.TryParse(host.Trim('[', ']'), out _) || host == "localhost" || host.Equals(publicAddress, StringComparison.OrdinalIgnoreCase);
}
