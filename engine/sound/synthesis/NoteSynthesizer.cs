namespace Trailvex.Engine;

/// <summary>Renders one frequency of a note, from its start to the end of its release.</summary>
/// <param name="start">The index of its first sample in the voice.</param>
/// <param name="chord">How many frequencies sound together.</param>
internal sealed class NoteSynthesizer(SoundVoice voice, int start, float frequency, float seconds, int chord)
{
    /// <summary>Samples from one update of pitch, filter and envelope to the next.</summary>
    private const int ControlStep = 32;

    private readonly int length = (int)((seconds + voice.Envelope.Release) * SoundSamples.MixRate);
    private readonly Oscillator main = new(voice.Wave, frequency, start);
    private readonly Oscillator? detuned = voice.Detune != 0 ? new(voice.Wave, frequency * PlaySound.Ratio(voice.Detune / 100), start + 1) : null;
    private readonly float volume = 1 / MathF.Sqrt(chord) / (voice.Detune != 0 ? 1.4f : 1);
    private StateFilter filter;
    private float bend = 1;

    /// <summary>Adds what sounds within the block. Blocks must come in order.</summary>
    /// <param name="position">The index of the block's first sample in the voice.</param>
    public void AddTo(Span<float> block, int position)
    {
        Span<float> buffer = stackalloc float[ControlStep];
        var end = Math.Min(length, position + block.Length - start);
        for (var at = Math.Max(0, position - start); at < end; at += ControlStep)
        {
            var part = buffer[..Math.Min(ControlStep, end - at)];
            UpdateControls(at);
            part.Clear();
            main.AddTo(part, bend);
            detuned?.AddTo(part, bend);
            if (voice.Filter is { } shape)
                filter.Apply(part, shape.Kind);

            var gain = GainAt(at);
            var gainStep = (GainAt(at + part.Length) - gain) / part.Length;
            var output = block.Slice(start + at - position, part.Length);
            for (var i = 0; i < part.Length; i++, gain += gainStep)
                output[i] += part[i] * gain;
        }
    }

    private float GainAt(int at) => volume * voice.Envelope.At(at / (float)SoundSamples.MixRate, seconds);

    private void UpdateControls(int at)
    {
        var time = at / (float)SoundSamples.MixRate;
        var share = Math.Min(1, time / seconds);
        if (voice.Slide != 0 || voice.Vibrato.Depth != 0)
            bend = PlaySound.Ratio(voice.Slide * share + voice.Vibrato.Depth * MathF.Sin(MathF.Tau * voice.Vibrato.Rate * time));
        if (voice.Filter is { } shape && (shape.To > 0 || at == 0))
            filter.Tune(shape.To > 0 ? shape.Cutoff * MathF.Pow(shape.To / shape.Cutoff, share) : shape.Cutoff, shape.Resonance);
    }
}
