using System.Net;
using Microsoft.AspNetCore.Http;

namespace Trailvex.Server;

/// <summary>
/// Keeps web pages out: a page on the player's machine can reach the service too, but not without telling where it comes
/// from. What a browser is meant to open is excepted.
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

    /// <summary>A name that only a foreign page would use could have been pointed at this machine.</summary>
    private bool IsOwnName(string host) =>
        IPAddress.TryParse(host.Trim('[', ']'), out _) || host == "localhost" || host == publicAddress;
}
