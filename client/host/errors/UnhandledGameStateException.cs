namespace Trailvex.Client.Host;

/// <summary>A state that the game can't go on from. A log entry that names it stops the game.</summary>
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
