using System.Runtime.CompilerServices;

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

    /// <summary>Adds the next samples to the block.</summary>
    /// <param name="bend">The frequency multiplier.</param>
    public void AddTo(Span<float> block, float bend)
    {
        var move = step * bend;
        // A bell's partials repeat only after two periods of the fundamental.
        var period = wave == Wave.Bell ? 2 : 1;
        var at = phase;
        foreach (ref var sample in block)
        {
            sample += wave switch
            {
                Wave.Sine => MathF.Sin(MathF.Tau * at),
                Wave.Triangle => 1 - 4 * MathF.Abs(at - 0.5f),
                Wave.Saw => 2 * at - 1 - Smooth(at, move),
                Wave.Square => (at < 0.5f ? 1 : -1) + Smooth(at, move) - Smooth(at < 0.5f ? at + 0.5f : at - 0.5f, move),
                Wave.Noise => noise!.NextSingle() * 2 - 1,
                Wave.Pluck => Pluck(),
                _ => Bell(at),
            };
            at += move;
            if (at >= period)
                at -= period;
        }
        phase = at;
    }

    /// <summary>Smooths a discontinuity of the wave to reduce aliasing.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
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

    private float Bell(float at)
    {
        var decay = MathF.Exp(-age * 2);
        age += 1f / SoundSamples.MixRate;
        return MathF.Sin(MathF.Tau * at + 3 * decay * decay * decay * MathF.Sin(MathF.Tau * at * 3.5f)) * decay;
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
