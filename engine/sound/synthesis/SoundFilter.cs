namespace Trailvex.Engine;

/// <summary>The settings of a voice's frequency filter.</summary>
public sealed class SoundFilter
{
    public FilterKind Kind;

    /// <summary>Hertz.</summary>
    public float Cutoff = 2000;

    /// <summary>The cutoff in hertz at the end of each note; 0 keeps it constant.</summary>
    public float To;

    /// <summary>From 0.5, soft, to 10, sharply resonant.</summary>
    public float Resonance = 0.7f;
}
