/*
 * Silences a playing event over Fade seconds, keeping its position for resuming.
 */
namespace Trailvex.Engine;

public sealed class PauseSound : SoundControl
{
    internal override void Apply(PlayingEvent playing) => playing.Pause(Fade);
}
