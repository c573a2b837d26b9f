namespace Trailvex.Engine;

/// <summary>Shows a film on an image.</summary>
public class VideoPlayer : Component
{
    public VideoClip? Clip { get; set; }

    /// <summary>The surface; without one the image on the same object.</summary>
    public Image? Target { get; set; }

    /// <summary>Seconds of the clip; 0 without one.</summary>
    public double Length => Clip?.Length ?? 0;

    public bool IsPlaying => throw new NotImplementedException();
    public void Play() => throw new NotImplementedException();
    public void Stop() => throw new NotImplementedException();
}
