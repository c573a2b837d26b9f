namespace Trailvex.Engine;

/// <summary>The delay line of a <see cref="SoundEcho"/>.</summary>
internal sealed class EchoLine(SoundEcho echo)
{
    private readonly float[] line = new float[Math.Max(1, (int)(echo.Time * SoundSamples.MixRate))];
    private int position;

    /// <summary>Adds the echo of earlier samples to the block. Blocks must come in order.</summary>
    public void AddTo(Span<float> block)
    {
        var feedback = echo.StableFeedback;
        foreach (ref var sample in block)
        {
            var repeat = line[position];
            line[position] = sample + repeat * feedback;
            sample += repeat * echo.Volume;
            if (++position == line.Length)
                position = 0;
        }
    }
}
