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

    private protected override Task<SoundSamples> MakeAsync(bool loop) => Task.Run(() => new SoundSamples(Render(loop), 1, SoundSamples.MixRate));

    internal float[] Render(bool loop)
    {
        var mix = new float[(int)MathF.Round(Seconds(loop) * SoundSamples.MixRate)];
        if (mix.Length == 0)
            return mix;
        foreach (var voice in Voices)
        {
            var part = VoiceSynthesizer.Render(voice, SecondsPerBeat);
            // In a loop, the tail wraps around to the beginning.
            var heard = loop ? part.Length : Math.Min(part.Length, mix.Length);
            for (var i = 0; i < heard; i++)
                mix[i % mix.Length] += part[i] * voice.Volume * Volume;
        }
        return mix;
    }
}
