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

internal static class RefreshTimer
{
    /// <summary>Counts this frame; true when another period has passed. What is left over counts for the next one.</summary>
    public static bool Passes(ref float seconds, float period)
    {
        seconds += Time.Delta;
        if (seconds < period)
            return false;
        seconds -= period;
        return true;
    }
}
