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

/// <summary>Tracks a run on the phone itself, against the paces that stand in the run's variables.</summary>
public class ClientLocalMotionTracker : DefaultMotionTracker
{
    [Authored] private FloatReference NormalPaceGraphVar = null!;
    [Authored] private FloatReference FastPaceGraphVar = null!;
    [Authored] private FloatReference SlowPaceGraphVar = null!;

    public override PaceValue SlowSpeed => PaceValue.FromMinutesPerKilometer(SlowPaceGraphVar.Value);
    public override PaceValue NormalSpeed => PaceValue.FromMinutesPerKilometer(NormalPaceGraphVar.Value);
    public override PaceValue FastSpeed => PaceValue.FromMinutesPerKilometer(FastPaceGraphVar.Value);
}
