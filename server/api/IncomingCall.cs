using System.Net;

namespace Trailvex.Server;

/// <param name="Body">The request record as JSON; may be empty.</param>
/// <param name="RequestId">The idempotency key: the same for each retry of a call.</param>
/// <param name="Player">The authenticated player, for endpoints that need a session.</param>
/// <param name="ReachedAt">The service's own address, as this client reached it.</param>
internal sealed record IncomingCall(ServerWorld World, string Body, string? RequestId, string Player, IPAddress Source, IPEndPoint ReachedAt);
