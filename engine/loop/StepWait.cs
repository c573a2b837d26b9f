namespace Trailvex.Engine;

/// <summary>Completes the next time its frame step is reached.</summary>
internal sealed class StepWait() : FrameWait(default)
{
    protected override bool IsOver() => true;
}
