namespace Trailvex.Client;

/// <summary>One login; a later one is another object.</summary>
internal sealed record BackendSession(string Ticket);
