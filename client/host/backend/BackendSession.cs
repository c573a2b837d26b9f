namespace Trailvex.Client.Host;

/// <summary>One login; a later one is another object.</summary>
internal sealed record BackendSession(string Ticket);
