namespace Trailvex.Engine;

/// <summary>Logs failures of tasks that nobody awaits any more.</summary>
internal static class LateFailure
{
    /// <summary>Logs a warning, not an error: the caller has already handled the cancellation or an earlier failure.</summary>
    public static void Log(Task work)
    {
        if (work.Exception is { } error)
            EngineLog.Write(LogKind.Warning, $"Work that nobody waits for any more has failed: {error.GetBaseException()}");
    }
}
