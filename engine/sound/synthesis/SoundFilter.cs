namespace Trailvex.Engine;

/// <summary>Lets a part of the frequencies through.</summary>
public sealed class SoundFilter
{
    public FilterKind Kind;

    /// <summary>Hertz.</summary>
    public float Cutoff = 2000;

    /// <summary>Hertz reached at the end of each note; 0 stays.</summary>
    public float To;

    /// <summary>From 0.5, soft, to 10, whistling.</summary>
    public float Resonance = 0.7f;
}
