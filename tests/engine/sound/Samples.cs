namespace Trailvex.Engine.Tests;

/// <summary>Converts between <see cref="SoundSamples"/> and the floats that tests compute with.</summary>
internal static class Samples
{
    public static SoundSamples Mono(IEnumerable<float> values)
    {
        var samples = new SoundSamples(new short[values.Count()], 1, SoundSamples.MixRate);
        foreach (var (index, value) in values.Index())
            samples[index] = value;
        return samples;
    }

    public static float[] ToFloats(this SoundSamples samples) => [.. Enumerable.Range(0, samples.Values.Length).Select(index => samples[index])];
}
