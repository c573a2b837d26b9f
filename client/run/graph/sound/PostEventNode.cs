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
