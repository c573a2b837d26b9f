using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

/// <summary>Posts a sound event. The sound's markers are passed to the mission's graphs.</summary>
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
