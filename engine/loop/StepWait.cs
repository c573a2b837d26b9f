namespace Trailvex.Engine;

/// <summary>Over the next time that its step is reached.</summary>
internal sealed class StepWait() : FrameWait(default)
{
    protected override bool IsOver() => true;
}
