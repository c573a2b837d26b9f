namespace Trailvex.Client.Host;

/// <summary>How the connection to a match or party server is doing.</summary>
public enum ServerConnectionHealth
{
    None = 0,
    EstablishingConnection = 10,
    Healthy = 20,
    /// <summary>Found dead or silent; a reconnect is under way.</summary>
    Unhealthy = 30,
    /// <summary>The channel was disconnected while it was not healthy.</summary>
    UnhealthyCancelled = 40,
    Failed = 50,
    /// <summary>The server refused the player or the match.</summary>
    Unauthorized = 60,
}
