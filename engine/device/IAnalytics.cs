namespace Trailvex.Engine;

public interface IAnalytics
{
    /// <summary>While set, an exception that ends the program is logged as fatal, so that a bug report has it. Nothing is sent.</summary>
    bool ReportUncaughtExceptionsAsFatal { get; set; }

    /// <summary>Reports an exception that is about to end the program, if <see cref="ReportUncaughtExceptionsAsFatal"/> is set.</summary>
    void ReportUncaught(Exception? exception);

    void LogEvent(string name, IReadOnlyDictionary<string, object>? values = null);
    void Flush();
}
