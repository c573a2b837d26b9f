namespace Trailvex.Client.Host;

/// <summary>
/// Paces the fetches of data that nobody has asked for: one at a time, none without a signal, and a pause after each. The data is still due after a failure,
/// and after an answer that is still the old one, as on a phone whose clock is ahead.
/// </summary>
public sealed class QuietRenewal(TimeSpan pause)
{
    private DateTimeOffset lastEndUtc;
    private bool isRunning;

    /// <summary>Call it in every frame in which the data is due.</summary>
    public void TryStart(Func<FrameTask> fetch)
    {
        if (!isRunning && (Time.UtcNow - lastEndUtc).Duration() >= pause && Device.Network.Reachability != Reachability.None)
            Run(fetch).Forget();
    }

    private async FrameTask Run(Func<FrameTask> fetch)
    {
        isRunning = true;
        try
        {
            await fetch();
        }
        finally
        {
            (isRunning, lastEndUtc) = (false, Time.UtcNow);
        }
    }
}
