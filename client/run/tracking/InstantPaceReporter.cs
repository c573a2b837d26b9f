using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

/// <summary>Tells the pace of each speed by itself.</summary>
public class InstantPaceReporter(FloatReference currentPaceKilometers, FloatReference normalPace, FloatReference fastPace, FloatReference slowPace)
    : BaseReporter(currentPaceKilometers, normalPace, fastPace, slowPace)
{
    public override RunPace Report(PaceValue speed)
    {
        var phase = GetInstantPhase(speed);
        Explain($"Pace changed and new phase is {phase}");
        return phase;
    }
}
