namespace Trailvex.Engine;

/// <summary>Samples from -1 to 1; two channels are interleaved.</summary>
internal sealed record SoundSamples(float[] Values, int Channels, int Rate)
{
    public const int MixRate = 48000;
    public static readonly SoundSamples None = new([], 1, MixRate);

    public int Count => Values.Length / Channels;
}
