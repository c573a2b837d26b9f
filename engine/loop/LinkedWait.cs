namespace Trailvex.Engine;

/// <summary>Waits for a task, and stops waiting when cancelled. The task keeps running.</summary>
internal sealed class LinkedWait : FrameWait
{
    public LinkedWait(Task work, CancellationToken token) : base(token) => work.GetAwaiter().UnsafeOnCompleted(() =>
    {
        if (!TrySetFromTask(work))
            LateFailure.Log(work);
    });

    protected override bool IsOver() => false;

    protected override double SecondsLeft() => double.PositiveInfinity;
}
