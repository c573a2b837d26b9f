using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

public class PostSwitchSceneObjectNode : PostSwitchNode
{
    /// <summary>Names the object that the switch is set on.</summary>
    public StringVariable Obj = null!;

    public override SceneObject GetSceneObjectToPostOn() => WWiseHelper.GetOrCreateRuntimeAudioObject(Obj);
}
