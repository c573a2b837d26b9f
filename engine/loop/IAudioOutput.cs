namespace Trailvex.Engine;

/// <summary>Where the mixed sound goes.</summary>
public interface IAudioOutput
{
    /// <summary>Asks for 48 kHz stereo samples, left and right in turn, from a thread of its own.</summary>
    void Start(Action<Span<float>> fill);
}
