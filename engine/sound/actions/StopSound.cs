/*
 * Ends a playing event for good, fading out over Fade seconds.
 */
namespace Trailvex.Engine;

public sealed class StopSound : SoundControl
{
    internal override void Apply(PlayingEvent playing) => playing.Stop(Fade);
}
