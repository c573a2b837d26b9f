/*
 * Continues a paused event from where it halted, fading in over Fade.
 */
namespace Trailvex.Engine;

public sealed class ResumeSound : SoundControl
{
    internal override void Apply(PlayingEvent playing) => playing.Resume(Fade);
}
