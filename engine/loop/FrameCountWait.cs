/*
 * Ends by frame number: begun in frame 7 for 2 frames, it ends in frame 9.
 */
namespace Trailvex.Engine;

internal sealed class FrameCountWait(FrameClock clock, int frames, CancellationToken token) : FrameWait(token)
{
    private readonly int end = clock.Frame + frames;

    protected override bool IsOver() => clock.Frame >= end;
}
