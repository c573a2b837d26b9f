namespace OskelShared.Package.Simulation;

/// <summary>Sends to several receivers concurrently.</summary>
internal static class Relay
{
    /// <summary>Starts every send before it awaits the first, then awaits them in order and stops at the first failure.</summary>
    public static async FrameTask ToAll<T>(IEnumerable<T> receivers, Func<T, FrameTask> send)
    {
        var sends = receivers.Select(send).ToList();
        foreach (var sending in sends)
            await sending;
    }
}
