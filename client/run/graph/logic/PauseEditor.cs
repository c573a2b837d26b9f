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

/// <summary>Marks a place in a graph that somebody wants to look at; it only writes a line.</summary>
public class PauseEditor : LogicNode
{
    public override bool UsesStandardOutput => true;

    public override void OnInputChanged()
    {
        Log.Info("Paused on node");
        SendSignal(nameof(Output));
    }
}
