namespace Trailvex.Client.Host;

/// <summary>The other side closed a realtime connection; the message is its reason.</summary>
public class WebSocketClosedException(CloseCode code, string? reason) : Exception(reason)
{
    public CloseCode Code { get; } = code;
}
