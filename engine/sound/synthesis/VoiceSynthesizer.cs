namespace Trailvex.Engine;

/// <summary>Renders the notes of a voice to samples.</summary>
internal static class VoiceSynthesizer
{
    private const int controlStep = 32;

    public static float[] Render(SoundVoice voice, float secondsPerBeat)
    {
        var samples = new float[(int)MathF.Ceiling((voice.Beats * secondsPerBeat + voice.Tail) * SoundSamples.MixRate) + 1];
        var start = 0f;
        for (var round = 0; round < voice.Repeat; round++)
        {
            foreach (var note in voice.Parsed)
            {
                var length = note.Beats * secondsPerBeat;
                foreach (var frequency in note.Frequencies)
                    AddNote(samples, voice, (int)(start * SoundSamples.MixRate), frequency, length, note.Frequencies.Count);
                start += length;
            }
        }
        voice.Echo?.AddTo(samples);
        return samples;
    }

    private static void AddNote(float[] samples, SoundVoice voice, int start, float frequency, float length, int chord)
    {
        var count = Math.Min(samples.Length - start, (int)((length + voice.Envelope.Release) * SoundSamples.MixRate));
        var string1 = new Oscillator(voice.Wave, frequency, start);
        var string2 = voice.Detune != 0 ? new Oscillator(voice.Wave, frequency * PlaySound.Ratio(voice.Detune / 100), start + 1) : null;
        var volume = 1 / MathF.Sqrt(chord) / (string2 == null ? 1 : 1.4f);
        var filter = new StateFilter();
        var bend = 1f;

        for (var i = 0; i < count; i++)
        {
            var time = i / (float)SoundSamples.MixRate;
            if (i % controlStep == 0)
            {
                var share = Math.Min(1, time / length);
                bend = PlaySound.Ratio(voice.Slide * share + voice.Vibrato.Depth * MathF.Sin(MathF.Tau * voice.Vibrato.Rate * time));
                if (voice.Filter is { } shape)
                    filter.Tune(shape.To > 0 ? shape.Cutoff * MathF.Pow(shape.To / shape.Cutoff, share) : shape.Cutoff, shape.Resonance);
            }
            var sample = string1.Next(bend) + (string2?.Next(bend) ?? 0);
            if (voice.Filter != null)
                sample = filter.Next(sample, voice.Filter.Kind);
            samples[start + i] += sample * volume * voice.Envelope.At(time, length);
        }
    }
}
