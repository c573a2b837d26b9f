namespace Trailvex.Client.Host;

/// <summary>
/// Lasts until the player logs out or the game restarts, and begins again on the boot screen. What its screens still do after that ends as cancelled:
/// they await backend calls, pushes, modals and look-ups of panels.
/// </summary>
internal static class GameSession
{
    private static CancellationTokenSource current = new();

    public static CancellationToken Token => current.Token;
    public static bool IsOver => current.IsCancellationRequested;

    public static void Begin() => current = new();

    public static void End() => current.Cancel();

    /// <exception cref="OperationCanceledException">The session has ended before or during the work.</exception>
    public static async Task InThisSession(this Task work)
    {
        var session = Token;
        await work;
        session.ThrowIfCancellationRequested();
    }

    /// <inheritdoc cref="InThisSession(Task)"/>
    public static Task InThisSession(this FrameTask work) => work.AsTask().InThisSession();

    /// <inheritdoc cref="InThisSession(Task)"/>
    public static Task<T> InThisSession<T>(this FrameTask<T> work) => work.AsTask().InThisSession();

    /// <inheritdoc cref="InThisSession(Task)"/>
    public static async Task<T> InThisSession<T>(this Task<T> work)
    {
        await ((Task)work).InThisSession();
        return await work;
    }
}
