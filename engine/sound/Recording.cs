using NVorbis;

namespace Trailvex.Engine;

/// <summary>An <c>.ogg</c> file below <c>content/</c>.</summary>
public sealed class Recording : Asset
{
    private readonly string path;

    internal Recording(string path)
    {
        this.path = path;
        using var file = new VorbisReader(path);
        Seconds = (float)file.TotalTime.TotalSeconds;
    }

    public float Seconds { get; }

    internal SoundSamples Decode()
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
