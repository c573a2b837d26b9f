namespace Trailvex.Client.Utility;

internal static class RefreshTimer
{
    /// <summary>Counts this frame; true when another period has passed. What is left over counts for the next one.</summary>
    public static bool Passes(ref float seconds, float period)
    {
        seconds += Time.Delta;
        if (seconds < period)
            return false;
        seconds -= period;
        return true;
    }
}
