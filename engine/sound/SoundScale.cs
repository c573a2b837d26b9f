namespace Trailvex.Engine;

/// <summary>Lets a property of a sound follow a number.</summary>
public sealed class SoundScale
{
    public SoundRtpc? Rtpc;
    public SoundProperty Property;

    /// <summary>From the number to a volume factor, semitones, or the highest frequency that passes.</summary>
    public Curve Curve = Curve.Linear();

    internal float On(SceneObject? on) => Curve.Evaluate(Rtpc == null ? 0 : SoundEngine.ValueOf(Rtpc, on));
}
