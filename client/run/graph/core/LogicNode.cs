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

/// <summary>A node that acts when a signal arrives.</summary>
public abstract class LogicNode : JobNode
{
    [Input, NotAuthored] public EmptyIO? Input;
    [Output, NotAuthored] public EmptyIO? Output;

    /// <summary>Whether the node sends its signals out of <see cref="Output"/>.</summary>
    public abstract bool UsesStandardOutput { get; }

    public abstract void OnInputChanged();
}
