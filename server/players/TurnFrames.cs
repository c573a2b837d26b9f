namespace Trailvex.Server;

/// <summary>
/// The frame context of one player's turn. Frames follow each other without delay, and nothing else can be awaited, so a player is never locked
/// longer than the work takes.
/// </summary>
internal sealed class TurnFrames(TimeProvider time) : FrameContext(time)
{
    public T Finish<T>(Func<FrameTask<T>> work)
    {
        FrameTask<T> task;
        using (Enter())
            task = work();
        while (HasPostedWork || SecondsUntilDue() <= 0)
            RunFrame();
        return task.IsCompleted
            ? task.GetAwaiter().GetResult()
            : throw new InvalidOperationException("A turn with a player can't wait for rooms, the network or time: do that before or after it.");
    }

    protected override void Wake()
    {
    }
}
