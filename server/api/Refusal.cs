namespace Trailvex.Server;

/// <summary>Rejects a call. The caller gets the code and the message, and all changes are rolled back.</summary>
public sealed class Refusal(PlayFabErrorCode code, string message) : Exception(message)
{
    public PlayFabErrorCode Code { get; } = code;

    /// <summary>How long the caller should wait before retrying.</summary>
    public TimeSpan? RetryAfter { get; init; }
}
