using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

/// <summary>Sets a sound switch, which selects the variant that later events play.</summary>
public class PostSwitchNode : LogicNode
{
    [Input] public SoundSwitch? Switch;

    public override bool UsesStandardOutput => true;

    public override void OnInputChanged()
    {
        WWiseHelper.PostSwitch(InputOr(nameof(Switch), Switch), GetSceneObjectToPostOn());
        SendSignal(nameof(Output));
    }

    public virtual SceneObject? GetSceneObjectToPostOn() => WWiseHelper.WWiseObject;

    protected override object? ValueOf(NodePort port) => Output;
}
