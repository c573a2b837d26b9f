using System.Net;

namespace Trailvex.Server;

/// <summary>An unauthenticated caller.</summary>
/// <param name="Source">The address that the call came from.</param>
/// <param name="ReachedAt">The service's own address and port as this client reached them: mailed links name them.</param>
public sealed record Visitor(ServerWorld World, IPAddress Source, IPEndPoint ReachedAt);
