using System.Net;

namespace Trailvex.Server;

/// <summary>The player whose session a call or socket came with.</summary>
/// <param name="ReachedAt">The service's own address and port as this client reached them: rooms hand them out.</param>
public sealed record Caller(ServerWorld World, string TitlePlayerId, IPEndPoint ReachedAt);
