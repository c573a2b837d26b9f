using System.Text.RegularExpressions;
using log4net.Core;
using log4net.Util;
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Client.Utility;

/// <summary>Writes an entry's message without its markup.</summary>
public partial class StripFormattingPatternConverter : PatternConverter
{
    public override void Convert(TextWriter writer, object? state)
    {
        if (state is LoggingEvent entry)
            writer.Write(Tags().Replace(entry.RenderedMessage ?? "", ""));
    }

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tags();
}
