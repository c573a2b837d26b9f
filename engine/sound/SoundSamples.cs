namespace Trailvex.Engine;

/// <summary>16-bit samples; two channels are interleaved.</summary>
internal sealed record SoundSamples(short[] Values, int Channels, int Rate)
{
    public const int MixRate = 48000;
    public static readonly SoundSamples None = new([], 1, MixRate);

    /// <summary>The largest value that can be stored. A sound may peak above 1, since its volume is applied later.</summary>
    private const float Peak = 2;

    public int Count => Values.Length / Channels;

    /// <summary>A value as a float; 1 is full scale.</summary>
    public float this[int index]
    {
        get => Values[index] * (Peak / short.MaxValue);
        set => Values[index] = short.CreateSaturating((int)(value * (short.MaxValue / Peak)));
    }
}
