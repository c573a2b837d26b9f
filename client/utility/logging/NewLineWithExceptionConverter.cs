using log4net.Core;
using log4net.Layout.Pattern;

namespace Trailvex.Client.Utility;

/// <summary>Ends an entry's line and writes its exception, if there is one, on lines of its own.</summary>
public class NewLineWithExceptionConverter : PatternLayoutConverter
{
    /// <summary>Otherwise the exception would be written a second time.</summary>
    public NewLineWithExceptionConverter() => IgnoresException = false;

    public override void Convert(TextWriter writer, object? state)
    {
        if (state is LoggingEvent entry)
            Convert(writer, entry);
    }

    protected override void Convert(TextWriter writer, LoggingEvent loggingEvent)
    {
        writer.WriteLine();
        if (loggingEvent.ExceptionObject is { } error)
            writer.WriteLine(error);
    }
}
