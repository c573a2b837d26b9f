using System.Buffers.Binary;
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

    /// <summary>Reads the Ogg pages directly: this runs on the main thread, and opening a decoder takes milliseconds.</summary>
    private float ReadSeconds()
    {
        // Offsets of the sample rate in the first page, and of the number of samples so far in any page.
        const int rateAt = 40, countAt = 6;
        ReadOnlySpan<byte> file = File.ReadAllBytes(path);
        if (file.Length < rateAt + sizeof(int) || !file.StartsWith("OggS"u8))
            throw new InvalidDataException($"{path} is no Ogg file.");
        var lastPage = file[file.LastIndexOf("OggS"u8)..];
        return BinaryPrimitives.ReadInt64LittleEndian(lastPage[countAt..]) / (float)BinaryPrimitives.ReadInt32LittleEndian(file[rateAt..]);
    }

    internal SoundSamples Decode()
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
