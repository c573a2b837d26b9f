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
        var values = new float[file.TotalSamples * file.Channels];
        for (var done = 0; done < values.Length;)
        {
            var read = file.ReadSamples(values, done, Math.Min(values.Length - done, 1 << 16));
            if (read == 0)
                break;
            done += read;
        }
        return new(values, file.Channels, file.SampleRate);
    }
}
