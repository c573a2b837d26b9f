using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

public class PostRTPCSceneObjectNode : PostRTPCNode
{
    /// <summary>Names the object whose sounds follow the number.</summary>
    public StringVariable Obj = null!;

    public override SceneObject GetSceneObjectToPostOn() => WWiseHelper.GetOrCreateRuntimeAudioObject(Obj);
}
