/*
 * Turns events into debug lines and uncaught exceptions into fatal ones.
 * ReportUncaughtExceptionsAsFatal controls both the subscription to the process-wide
 * UnhandledException event and whether ReportUncaught writes anything. Dispose switches it off, so
 * the event no longer refers to this object.
 */
using log4net;

namespace Trailvex.Engine;

/// <summary>Writes analytics events to the log and sends nothing.</summary>
internal sealed class LogAnalytics : IAnalytics, IDisposable
{
    private static readonly ILog log = LogManager.GetLogger(nameof(LogAnalytics));

    public bool ReportUncaughtExceptionsAsFatal
    {
        get;
        set
        {
            field = value;
            // Removing first keeps a single subscription when true is set twice; removing an
            // absent handler does nothing.
            AppDomain.CurrentDomain.UnhandledException -= LogUncaught;
            if (value)
                AppDomain.CurrentDomain.UnhandledException += LogUncaught;
        }
    }

    public void ReportUncaught(Exception? exception)
    {
        if (ReportUncaughtExceptionsAsFatal)
            log.Fatal("An uncaught exception ends the program.", exception);
    }

    public void LogEvent(string name, IReadOnlyDictionary<string, object>? values = null)
    {
        // Spares building the text while debug output is off. An event "start" with level 3
        // becomes "start level=3".
        if (log.IsDebugEnabled)
            log.Debug($"{name} {string.Join(", ", (values ?? new Dictionary<string, object>()).Select(value => $"{value.Key}={value.Value}"))}");
    }

    public void Flush() { }

    public void Dispose() => ReportUncaughtExceptionsAsFatal = false;

    private void LogUncaught(object sender, UnhandledExceptionEventArgs uncaught) => ReportUncaught(uncaught.ExceptionObject as Exception);
}
