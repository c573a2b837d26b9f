namespace Trailvex.Server;

/// <summary>A rule says no. The caller gets the code and the message, and nothing that was changed is kept.</summary>
public sealed class Refusal(PlayFabErrorCode code, string message) : Exception(message)
{
    public PlayFabErrorCode Code { get; } = code;

    /// <summary>When another try makes sense.</summary>
    public TimeSpan? RetryAfter { get; init; }
}
