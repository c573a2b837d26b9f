namespace Trailvex.Engine;

/// <summary>Drives a property of a sound by an RTPC.</summary>
public sealed class SoundScale
{
    public SoundRtpc? Rtpc;
    public SoundProperty Property;

    /// <summary>Maps the RTPC's value to a volume factor, semitones or a low-pass cutoff.</summary>
    public Curve Curve = Curve.Linear();

    internal float On(SceneObject? on) => Curve.Evaluate(Rtpc == null ? 0 : SoundEngine.ValueOf(Rtpc, on));
}
