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

/// <summary>Writes the local time at which the game was started, in a form that suits file names.</summary>
public class AppStartTimeConverter : PatternConverter
{
    private static string? cachedStartTime;

    public override void Convert(TextWriter writer, object? state) =>
        writer.Write(cachedStartTime ??= $"{Time.Now - TimeSpan.FromSeconds(Time.SinceStart):MM-dd_HH-mm-ss}");
}
