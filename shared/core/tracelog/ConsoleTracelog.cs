/*
 * Builds one line from the simulation prefix, the open context and the text, and fills
 * placeholders just when arguments were passed.
 */
namespace OskelShared.Package.Utils;

/// <summary>Writes the trace to standard output.</summary>
public class ConsoleTracelog : BaseTracelogImp
{
    protected override void LogInternal(string whatActionWasPerformed, object?[]? args)
    {
        var line = Tracelog.LogPrefix + CompleteContextPrefix + whatActionWasPerformed + ContextArgsSuffix;
        Console.WriteLine(args is { Length: > 0 } ? EngineTracelog.NamedFormatString(line, args) : line);
    }
}
