namespace Trailvex.Engine;

/// <summary>Makes all sounds of a bus louder or softer: 0 is silent.</summary>
public sealed class SetBusGain : SoundAction
{
    public SoundBus? Bus;
    public float Gain = 1;

    /// <summary>Seconds of the fade to the new gain.</summary>
    public float Fade;
}
