/*
 * One still of a VideoClip; VideoPlayer adds up Seconds to find the current one.
 */
namespace Trailvex.Engine;

public class VideoFrame
{
    public Sprite Picture = null!;
    public float Seconds = 1;
}
