namespace Trailvex.Engine;

/// <summary>A film made of pictures, each shown for some seconds, and a sound.</summary>
public class VideoClip : Asset
{
    public List<VideoFrame> Frames = [];
    public SoundEvent? Sound;

    public float Length => Frames.Sum(frame => frame.Seconds);
}
