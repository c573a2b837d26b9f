using System.Text;

namespace OskelShared.Package.Utils;

/// <summary>Writes the trace to the engine's log.</summary>
public class EngineTracelog : BaseTracelogImp
{
    protected override void LogInternal(string whatActionWasPerformed, object?[]? args)
    {
        var line = Tracelog.LogPrefix + CompleteContextPrefix + whatActionWasPerformed + ContextArgsSuffix;
        EngineLog.Write(LogKind.Log, args is { Length: > 0 } ? NamedFormatString(line, args) : line);
    }

    /// <summary>Fills the placeholders of a template in order: "at {Speed}" with 12.5 reads "at {Speed:12.5}". Extra placeholders stay.</summary>
    public static string NamedFormatString(string original, IReadOnlyList<object?> args)
    {
        var result = new StringBuilder();
        var written = 0;
        foreach (var arg in args)
        {
            var open = original.IndexOf('{', written);
            var close = open < 0 ? -1 : original.IndexOf('}', open);
            if (close < 0)
                break;
            result.Append(original, written, close - written).Append(':').Append(arg).Append('}');
            written = close + 1;
        }

        return result.Append(original, written, original.Length - written).ToString();
    }
}
