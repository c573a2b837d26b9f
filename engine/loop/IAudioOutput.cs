namespace Trailvex.Engine;

/// <summary>Where the mixed sound goes.</summary>
public interface IAudioOutput
{
    /// <summary>Starts calling <paramref name="fill"/> on the audio thread for interleaved 48 kHz stereo samples.</summary>
    void Start(Action<Span<float>> fill);
}
