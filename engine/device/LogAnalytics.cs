using log4net;

namespace Trailvex.Engine;

/// <summary>Writes analytics events to the log: nobody collects them here.</summary>
internal sealed class LogAnalytics : IAnalytics
{
    private static readonly ILog log = LogManager.GetLogger(nameof(LogAnalytics));

    public void LogEvent(string name, IReadOnlyDictionary<string, object>? values = null)
    {
        if (log.IsDebugEnabled)
            log.Debug($"{name} {string.Join(", ", (values ?? new Dictionary<string, object>()).Select(value => $"{value.Key}={value.Value}"))}");
    }

    public void Flush() { }
}
