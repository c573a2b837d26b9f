namespace Trailvex.Engine;

/// <summary>The frames of the game, seen from its code.</summary>
public static class Loop
{
    /// <summary>False once shutting down has begun.</summary>
    public static bool IsPlaying => throw new NotImplementedException();

    /// <summary>Runs work on the main thread at the start of the next frame. May be called from any thread.</summary>
    public static void Post(Action work) => throw new NotImplementedException();
}
