using System.Net;

namespace Trailvex.Server;

/// <summary>The player whose session a call or socket came with.</summary>
/// <param name="ReachedAt">The service's own address and port as this client reached them: rooms hand them out.</param>
public sealed record Caller(ServerWorld World, string TitlePlayerId, IPEndPoint ReachedAt)
{
    /// <summary>Some requests repeat the ticket: it must be the caller's own.</summary>
    internal void RequireOwnTicket(string? sessionTicket)
    {
        if (World.Sessions.Check(sessionTicket) != TitlePlayerId)
            throw new Refusal(PlayFabErrorCode.InvalidSessionTicket, "Invalid session ticket");
    }
}
