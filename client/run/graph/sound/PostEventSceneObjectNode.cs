using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

public class PostEventSceneObjectNode : PostEventNode
{
    /// <summary>Names the object that the sound comes from.</summary>
    public StringVariable Obj = null!;

    public override SceneObject GetSceneObjectToPostOn() => WWiseHelper.GetOrCreateRuntimeAudioObject(Obj);
}
