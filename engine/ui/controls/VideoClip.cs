namespace Trailvex.Engine;

/// <summary>A video made of timed still frames and a sound.</summary>
public class VideoClip : Asset
{
    public List<VideoFrame> Frames = [];
    public SoundEvent? Sound;

    public float Length => Frames.Sum(frame => frame.Seconds);
}
