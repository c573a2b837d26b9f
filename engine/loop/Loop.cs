namespace Trailvex.Engine;

/// <summary>The game loop's static interface for game code.</summary>
public static class Loop
{
    /// <summary>False once shutting down has begun.</summary>
    public static bool IsPlaying => GameLoop.Main is { IsQuitting: false };

    /// <summary>
    /// Runs work on the main thread at the start of the next frame. May be called from any thread; what comes after the
    /// last frame is dropped.
    /// </summary>
    public static void Post(Action work)
    {
        ArgumentNullException.ThrowIfNull(work);
        GameLoop.Main?.Post(work);
    }
}
