using System.Net;

namespace Trailvex.Server;

/// <summary>Somebody who calls without a session.</summary>
/// <param name="Source">The address that the call came from.</param>
public sealed record Visitor(ServerWorld World, IPAddress Source);
