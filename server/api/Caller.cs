using System.Net;

namespace Trailvex.Server;

/// <summary>The authenticated player of a call or socket.</summary>
/// <param name="ReachedAt">The service's own address and port as this client reached them: rooms and mailed links name them.</param>
public sealed record Caller(ServerWorld World, string TitlePlayerId, IPEndPoint ReachedAt);
