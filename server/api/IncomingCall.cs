using System.Net;

namespace Trailvex.Server;

/// <param name="Body">The request record as JSON, or nothing.</param>
/// <param name="RequestId">The same for each repeat of a call whose answer was lost.</param>
/// <param name="Player">Whose session it came with, where the call needs one.</param>
/// <param name="ReachedAt">The service's own address, as this client reached it.</param>
internal sealed record IncomingCall(ServerWorld World, string Body, string? RequestId, string Player, IPAddress Source, IPEndPoint ReachedAt);
