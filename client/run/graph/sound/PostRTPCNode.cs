/*
 * Each time the input changes, sends the amount to the sound engine in the way InputUsage selects,
 * then signals Output. A derived class redirects the change to another object by overriding
 * GetSceneObjectToPostOn.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

/// <summary>Sets or changes a real-time sound parameter (RTPC).</summary>
public class PostRTPCNode : LogicNode
{
    public enum Usage
    {
        Set = 0,
        Add = 1,
        Subtract = 2,
    }

    public SoundRtpc? RTPC;
    public Usage InputUsage;
    [Input] public float Value;

    public override bool UsesStandardOutput => true;

    public override void OnInputChanged()
    {
        var amount = InputOr(nameof(Value), Value);
        // There is no default case: a value outside Usage posts nothing, yet Output is still
        // signalled.
        switch (InputUsage)
        {
            case Usage.Set:
                WWiseHelper.PostRTPC(RTPC, amount, GetSceneObjectToPostOn());
                break;
            case Usage.Add:
                WWiseHelper.PostRTPCAdd(RTPC, amount, GetSceneObjectToPostOn());
                break;
            case Usage.Subtract:
                WWiseHelper.PostRTPCSubtract(RTPC, amount, GetSceneObjectToPostOn());
                break;
        }
        SendSignal(nameof(Output));
    }

    /// <summary>
    /// The shared sound object, unless a derived class names its own.
    /// </summary>
    public virtual SceneObject? GetSceneObjectToPostOn() => WWiseHelper.WWiseObject;

    protected override object? ValueOf(NodePort port) => Output;
}
