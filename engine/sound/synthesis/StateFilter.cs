/*
 * Filters sound sample by sample, keeping two running values from one sample to the next. Tune
 * must come first, because the coefficients of a new struct are zero. It leaves the running values
 * alone, so retuning continues the same sound. A copy of the struct continues with its own values.
 */
using System.Runtime.CompilerServices;

namespace Trailvex.Engine;

/// <summary>A second-order filter whose frequency may change while it runs.</summary>
internal struct StateFilter
{
    private float first;
    private float second;
    private float a1;
    private float a2;
    private float a3;
    private float damping;

    public void Tune(float cutoff, float resonance)
    {
        // The tangent has a pole at half the mix rate, so the cutoff stops at 0.45 of it.
        var g = MathF.Tan(MathF.PI * Math.Clamp(cutoff, 20, SoundSamples.MixRate * 0.45f) / SoundSamples.MixRate);
        damping = 1 / Math.Max(0.5f, resonance);
        a1 = 1 / (1 + g * (g + damping));
        a2 = g * a1;
        a3 = g * a2;
    }

    public void Apply(Span<float> block, FilterKind kind)
    {
        foreach (ref var sample in block)
            sample = Next(sample, kind);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public float Next(float sample, FilterKind kind)
    {
        var rest = sample - second;
        var band = a1 * first + a2 * rest;
        var low = second + a2 * first + a3 * rest;
        first = 2 * band - first;
        second = 2 * low - second;
        return kind switch
        {
            FilterKind.LowPass => low,
            FilterKind.HighPass => sample - damping * band - low,
            _ => band,
        };
    }
}
