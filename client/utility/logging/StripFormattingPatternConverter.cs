/*
 * Gives a log4net pattern the entry's rendered message with tags cut out by a regex; other states
 * write nothing.
 */
using System.Text.RegularExpressions;
using log4net.Core;
using log4net.Util;

namespace Trailvex.Client.Utility;

/// <summary>Writes an entry's message without its markup.</summary>
public partial class StripFormattingPatternConverter : PatternConverter
{
    public override void Convert(TextWriter writer, object? state)
    {
        if (state is LoggingEvent entry)
            writer.Write(Tags().Replace(entry.RenderedMessage ?? "", ""));
    }

    /// <summary>
    /// An opening bracket without a closing one stays.
    /// </summary>
    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tags();
}
