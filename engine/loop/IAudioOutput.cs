namespace Trailvex.Engine;

/// <summary>The audio device that plays the mixed sound.</summary>
public interface IAudioOutput
{
    /// <summary>Starts calling <paramref name="fill"/> on the audio thread for interleaved 48 kHz stereo samples.</summary>
    void Start(Action<Span<float>> fill);
}
