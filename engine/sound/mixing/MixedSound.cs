namespace Trailvex.Engine;

/// <summary>The mixer's state of one sound. Only used under the mixer's lock.</summary>
internal sealed class MixedSound(bool loop, float pan, float delay = 0)
{
    // A cutoff above the audible range bypasses the filter.
    public const float OpenCutoff = 20000;

    private readonly StateFilter[] filters = new StateFilter[2];
    private int silence = (int)(delay * SoundSamples.MixRate);
    private double place;
    private float volume;
    private float fullVolume;
    private float volumeStep;

    /// <summary>Null until rendered; playback waits for them.</summary>
    public SoundSamples? Samples { get; set; }

    public float Ratio { get; set; } = 1;
    public float Cutoff { get; set; } = OpenCutoff;

    /// <summary>A paused sound keeps its position once it has faded out.</summary>
    public bool IsPaused { get; set; }

    /// <summary>A stopped sound is removed once it has faded out.</summary>
    public bool IsStopped { get; set; }

    private float Target => IsPaused || IsStopped ? 0 : fullVolume;

    /// <summary>Fades to a volume, or to silence when paused or stopped.</summary>
    public void MoveTo(float volume, float seconds)
    {
        fullVolume = volume;
        if (Samples == null)
            this.volume = Target;
        // An instant change of volume would click.
        volumeStep = Math.Abs(Target - this.volume) / (Math.Max(seconds, 0.01f) * SoundSamples.MixRate);
    }

    /// <summary>Mixes the next samples into the interleaved stereo output; false when the sound has ended.</summary>
    public bool AddTo(Span<float> output)
    {
        if (Samples is not { } samples)
            return !IsStopped;
        if (samples.Count == 0)
            return false;

        var (left, right) = (Math.Min(1, 1 - pan), Math.Min(1, 1 + pan));
        var isFiltered = Cutoff < OpenCutoff;
        if (isFiltered)
            for (var channel = 0; channel < samples.Channels; channel++)
                filters[channel].Tune(Cutoff, 0.7f);

        var target = Target;
        var step = Ratio * samples.Rate / SoundSamples.MixRate;
        for (var i = 0; i < output.Length; i += 2)
        {
            volume = volume < target ? Math.Min(target, volume + volumeStep) : Math.Max(target, volume - volumeStep);
            if (volume == 0 && IsStopped)
                return false;
            if (volume == 0 && IsPaused)
                return true;
            if (silence > 0)
            {
                silence--;
                continue;
            }

            var at = (int)place;
            if (at >= samples.Count)
            {
                if (!loop)
                    return false;
                place %= samples.Count;
                at = (int)place;
            }
            var one = Sample(samples, at, 0, isFiltered);
            var two = samples.Channels > 1 ? Sample(samples, at, 1, isFiltered) : one;
            output[i] += one * left * volume;
            output[i + 1] += two * right * volume;
            place += step;
        }
        return true;
    }

    private float Sample(SoundSamples samples, int at, int channel, bool isFiltered)
    {
        var next = at + 1 < samples.Count ? at + 1 : loop ? 0 : at;
        var from = samples[at * samples.Channels + channel];
        var to = samples[next * samples.Channels + channel];
        var value = from + (to - from) * (float)(place - Math.Floor(place));
        return isFiltered ? filters[channel].Next(value, FilterKind.LowPass) : value;
    }
}
