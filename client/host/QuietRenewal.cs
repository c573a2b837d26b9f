namespace Trailvex.Client.Host;

/// <summary>
/// Paces the fetches of data that nobody has asked for: one at a time, none without a signal or a player, and a pause after one that has brought nothing newer.
/// It may have failed, or a phone whose clock is ahead still gets the old data.
/// </summary>
public sealed class QuietRenewal(TimeSpan pause)
{
    private DateTimeOffset lastFailureUtc;
    private bool isRunning;

    /// <summary>Call it in every frame in which the data is due.</summary>
    /// <param name="fetch">Returns whether the data is newer now.</param>
    public void TryStart(Func<FrameTask<bool>> fetch)
    {
        if (!isRunning && !GameSession.IsOver && (Time.UtcNow - lastFailureUtc).Duration() >= pause && Device.Network.Reachability != Reachability.None)
            Run(fetch).Forget();
    }

    private async FrameTask Run(Func<FrameTask<bool>> fetch)
    {
        isRunning = true;
        var isNewer = false;
        try
        {
            isNewer = await fetch();
        }
        finally
        {
            isRunning = false;
            if (!isNewer)
                lastFailureUtc = Time.UtcNow;
        }
    }
}
