namespace Trailvex.Engine;

/// <summary>A sound made of a few voices that play notes.</summary>
public sealed class SoundRecipe : SoundSource
{
    /// <summary>Beats a minute.</summary>
    public float Tempo = 120;

    /// <summary>The length in beats; 0 lasts until the last note. The voices of a loop should all have this length.</summary>
    public float Beats;

    public float Volume = 1;
    public List<SoundVoice> Voices = [];

    private float SecondsPerBeat => 60 / Tempo;

    internal override float Seconds(bool loop)
    {
        var beats = Beats > 0 ? Beats : Voices.Select(voice => voice.Beats).DefaultIfEmpty().Max();
        return loop ? beats * SecondsPerBeat : Voices.Select(voice => Math.Min(voice.Beats, beats) * SecondsPerBeat + voice.Tail).DefaultIfEmpty().Max();
    }

    private protected override Task<SoundSamples> MakeAsync(bool loop) => Task.Run(() => Render(loop));

    internal SoundSamples Render(bool loop)
    {
        var samples = new SoundSamples(new short[(int)MathF.Round(Seconds(loop) * SoundSamples.MixRate)], 1, SoundSamples.MixRate);
        var count = samples.Count;
        if (count == 0)
            return samples;

        var synthesizers = Voices.ConvertAll(voice => new VoiceSynthesizer(voice, SecondsPerBeat));
        Span<float> block = stackalloc float[VoiceSynthesizer.BlockLength];
        for (var at = 0; synthesizers.Exists(synthesizer => !synthesizer.HasEnded);)
        {
            block.Clear();
            for (var i = 0; i < Voices.Count; i++)
                synthesizers[i].AddTo(block, Voices[i].Volume * Volume);
            foreach (var sample in block)
            {
                samples[at] += sample;
                if (++at < count)
                    continue;
                if (!loop)
                    return samples;
                at = 0; // in a loop, the tail wraps around to the beginning
            }
        }
        return samples;
    }
}
