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

/// <summary>Shows a value to whoever works on the graph; it plays no part in a run.</summary>
public class DisplayValueNode : JobNode
{
    [Input(AnyType = true), NotAuthored] public Anything? Input;

    public object? GetValue() => GetInputPort(nameof(Input))?.GetInputValue();
}
