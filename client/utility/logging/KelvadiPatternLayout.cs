using log4net.Layout;

namespace Trailvex.Client.Utility;

/// <summary>A pattern layout that also knows "strippedMessage" and "newLineWithException".</summary>
public class KelvadiPatternLayout : PatternLayout
{
    public KelvadiPatternLayout()
    {
        AddConverter("strippedMessage", typeof(StripFormattingPatternConverter));
        AddConverter("newLineWithException", typeof(NewLineWithExceptionConverter));
    }
}
