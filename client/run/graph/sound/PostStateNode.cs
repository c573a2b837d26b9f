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

/// <summary>Sets a state that all sounds follow.</summary>
public class PostStateNode : LogicNode
{
    [Input] public SoundState? State;

    public override bool UsesStandardOutput => true;

    public override void OnInputChanged()
    {
        WWiseHelper.PostState(InputOr(nameof(State), State));
        SendSignal(nameof(Output));
    }

    protected override object? ValueOf(NodePort port) => port.GetInputValue();
}
