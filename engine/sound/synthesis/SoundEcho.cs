namespace Trailvex.Engine;

/// <summary>An echo effect: a delay with feedback.</summary>
public sealed class SoundEcho
{
    /// <summary>The delay in seconds.</summary>
    public float Time = 0.25f;

    /// <summary>How much of each repeat is left in the next one, below 1.</summary>
    public float Feedback = 0.4f;

    public float Volume = 0.3f;

    /// <summary>Seconds until the echo has decayed to 1 %.</summary>
    internal float Tail => Feedback <= 0 ? Time : Time * MathF.Ceiling(MathF.Log(0.01f) / MathF.Log(Math.Min(Feedback, 0.95f)));

    internal void AddTo(float[] samples)
    {
        var delay = Math.Max(1, (int)(Time * SoundSamples.MixRate));
        var repeats = new float[samples.Length];
        for (var i = delay; i < samples.Length; i++)
            repeats[i] = samples[i - delay] + repeats[i - delay] * Math.Min(Feedback, 0.95f);
        for (var i = 0; i < samples.Length; i++)
            samples[i] += repeats[i] * Volume;
    }
}
