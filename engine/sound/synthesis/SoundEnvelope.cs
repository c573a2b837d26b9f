namespace Trailvex.Engine;

/// <summary>A note's ADSR envelope, in seconds; <see cref="Sustain"/> is the level held until the note ends.</summary>
public sealed class SoundEnvelope
{
    public float Attack = 0.005f;
    public float Decay = 0.1f;
    public float Sustain = 0.6f;
    public float Release = 0.1f;

    internal float At(float time, float length)
    {
        if (time < length)
            return Held(time);
        return Release <= 0 ? 0 : Held(length) * Math.Max(0, 1 - (time - length) / Release);
    }

    private float Held(float time)
    {
        if (time < Attack)
            return time / Attack;
        return time < Attack + Decay ? 1 - (1 - Sustain) * (time - Attack) / Decay : Sustain;
    }
}
