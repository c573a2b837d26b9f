namespace Trailvex.Client.Host;

/// <summary>An unrecoverable game state. Logging it stops the game.</summary>
public class UnhandledGameStateException : Exception
{
    public UnhandledGameStateException()
    {
    }

    public UnhandledGameStateException(string? message) : base(message)
    {
    }

    public UnhandledGameStateException(string? message, Exception? inner) : base(message, inner)
    {
    }
}
