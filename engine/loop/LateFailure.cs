namespace Trailvex.Engine;

/// <summary>Failures of work whose waiter has already gone on.</summary>
internal static class LateFailure
{
    /// <summary>A warning only: the waiter has dealt with an earlier end of the same wait.</summary>
    public static void Log(Task work)
    {
        if (work.Exception is { } error)
            EngineLog.Write(LogKind.Warning, $"Work that nobody waits for any more has failed: {error.GetBaseException()}");
    }
}
