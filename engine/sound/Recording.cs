using NVorbis;

namespace Trailvex.Engine;

/// <summary>An <c>.ogg</c> file below <c>content/</c>.</summary>
public sealed class Recording : Asset
{
    private readonly string path;
    private float? seconds;
    private Task<SoundSamples>? samples;

    internal Recording(string path) => this.path = path;

    /// <summary>The length, read lazily because most loaded recordings are never played.</summary>
    public float Seconds => seconds ??= ReadSeconds();

    /// <summary>Decodes the file once, on a background thread.</summary>
    internal Task<SoundSamples> DecodeAsync() => samples ??= Task.Run(Decode);

    private float ReadSeconds()
    {
        using var file = new VorbisReader(path);
        return (float)file.TotalTime.TotalSeconds;
    }

    private SoundSamples Decode()
    {
        using var file = new VorbisReader(path);
        var samples = new SoundSamples(new short[file.TotalSamples * file.Channels], file.Channels, file.SampleRate);
        Span<float> block = stackalloc float[1024 * file.Channels];
        for (int done = 0, read; (read = file.ReadSamples(block[..Math.Min(block.Length, samples.Values.Length - done)])) > 0;)
            foreach (var sample in block[..read])
                samples[done++] = sample;
        return samples;
    }
}
