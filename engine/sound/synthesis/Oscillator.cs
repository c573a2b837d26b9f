namespace Trailvex.Engine;

/// <summary>Generates the samples of one waveform.</summary>
internal sealed class Oscillator
{
    private readonly Wave wave;
    private readonly float step;
    private readonly Random? noise;
    private readonly float[] line = [];
    private float phase;
    private float age;
    private int place;

    /// <param name="seed">Noise is the same at every rendering.</param>
    public Oscillator(Wave wave, float frequency, int seed)
    {
        this.wave = wave;
        step = frequency / SoundSamples.MixRate;
        noise = wave is Wave.Noise or Wave.Pluck ? new Random(seed) : null;
        if (wave != Wave.Pluck)
            return;
        // A plucked string: a burst of noise in a delay line with a low-pass filter.
        line = new float[Math.Max(2, (int)MathF.Round(1 / step))];
        for (var i = 0; i < line.Length; i++)
            line[i] = noise!.NextSingle() * 2 - 1;
    }

    /// <param name="bend">The frequency multiplier.</param>
    public float Next(float bend)
    {
        var move = step * bend;
        var sample = wave switch
        {
            Wave.Sine => MathF.Sin(MathF.Tau * phase),
            Wave.Triangle => 1 - 4 * MathF.Abs(phase - 0.5f),
            Wave.Saw => 2 * phase - 1 - Smooth(phase, move),
            Wave.Square => (phase < 0.5f ? 1 : -1) + Smooth(phase, move) - Smooth((phase + 0.5f) % 1, move),
            Wave.Noise => noise!.NextSingle() * 2 - 1,
            Wave.Pluck => Pluck(),
            _ => MathF.Sin(MathF.Tau * phase + 3 * MathF.Exp(-age * 6) * MathF.Sin(MathF.Tau * phase * 3.5f)) * MathF.Exp(-age * 2),
        };
        phase += move;
        // A bell's partials repeat only after two periods of the fundamental.
        if (phase >= (wave == Wave.Bell ? 2 : 1))
            phase -= wave == Wave.Bell ? 2 : 1;
        age += 1f / SoundSamples.MixRate;
        return sample;
    }

    /// <summary>Smooths a discontinuity of the wave to reduce aliasing.</summary>
    private static float Smooth(float phase, float move)
    {
        if (phase < move)
        {
            var t = phase / move;
            return t + t - t * t - 1;
        }
        if (phase > 1 - move)
        {
            var t = (phase - 1) / move;
            return t * t + t + t + 1;
        }
        return 0;
    }

    private float Pluck()
    {
        var sample = line[place];
        var next = place + 1 < line.Length ? place + 1 : 0;
        line[place] = (sample + line[next]) * 0.498f;
        place = next;
        return sample;
    }
}
