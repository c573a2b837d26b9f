namespace Trailvex.Engine;

/// <summary>Mixes all playing sounds, on the audio thread.</summary>
internal sealed class SoundMixer
{
    private readonly Lock gate = new();
    private readonly List<MixedSound> sounds = [];

    /// <summary>Changes sounds between two blocks of samples, so that all changes are heard together.</summary>
    public void Change(Action change)
    {
        lock (gate)
            change();
    }

    public void Add(MixedSound sound)
    {
        lock (gate)
            sounds.Add(sound);
    }

    public void Clear()
    {
        lock (gate)
            sounds.Clear();
    }

    public void Fill(Span<float> output)
    {
        output.Clear();
        lock (gate)
        {
            for (var i = sounds.Count - 1; i >= 0; i--)
                if (!sounds[i].AddTo(output))
                    sounds.RemoveAt(i);
        }
        foreach (ref var sample in output)
            sample = Limit(sample);
    }

    /// <summary>A soft limiter: leaves quiet samples unchanged and compresses those that would clip.</summary>
    private static float Limit(float sample)
    {
        const float quiet = 0.7f;
        var over = MathF.Abs(sample) - quiet;
        return over <= 0 ? sample : MathF.CopySign(quiet + (1 - quiet) * over / (over + 1 - quiet), sample);
    }
}
