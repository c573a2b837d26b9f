namespace Trailvex.Client.Host;

/// <summary>One login's session. Each login creates a new instance, so sessions can be compared by reference.</summary>
internal sealed record BackendSession(string Ticket);
