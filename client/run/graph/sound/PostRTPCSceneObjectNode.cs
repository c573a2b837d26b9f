using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

public class PostRTPCSceneObjectNode : PostRTPCNode
{
    /// <summary>Names the object that the parameter is set on.</summary>
    public StringVariable Obj = null!;

    public override SceneObject GetSceneObjectToPostOn() => WWiseHelper.GetOrCreateRuntimeAudioObject(Obj);
}
