namespace Trailvex.Engine;

public interface IAnalytics
{
    /// <summary>While set, an exception that ends the program is logged as fatal, so that a bug report has it. Nothing is sent.</summary>
    bool ReportUncaughtExceptionsAsFatal { get; set; }

    void LogEvent(string name, IReadOnlyDictionary<string, object>? values = null);
    void Flush();
}
