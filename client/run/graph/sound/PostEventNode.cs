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

/// <summary>Plays a sound. Its markers come back to the mission's graphs.</summary>
public class PostEventNode : LogicNode
{
    [Input] public SoundEvent? Event;

    public override bool UsesStandardOutput => true;

    public override void OnInputChanged()
    {
        WWiseHelper.PostEvent(InputOr(nameof(Event), Event), null, SoundCallbacks.AK_Marker, GetSceneObjectToPostOn());
        SendSignal(nameof(Output));
    }

    public virtual SceneObject? GetSceneObjectToPostOn() => WWiseHelper.WWiseObject;

    protected override object? ValueOf(NodePort port) => Output;
}
