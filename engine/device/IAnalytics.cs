namespace Trailvex.Engine;

public interface IAnalytics
{
    void LogEvent(string name, IReadOnlyDictionary<string, object>? values = null);
    void Flush();
}
