using System.Net;

namespace Trailvex.Server;

/// <summary>An unauthenticated caller.</summary>
/// <param name="Source">The address that the call came from.</param>
public sealed record Visitor(ServerWorld World, IPAddress Source);
