namespace Trailvex.Client.Utility;

/// <summary>Runs tasks one at a time, in the order of the calls. A failed task doesn't block the next.</summary>
public class TurnQueue
{
    private FrameTask last;

    public async FrameTask<T> Run<T>(Func<FrameTask<T>> work)
    {
        var turn = new FrameTaskSource();
        var earlier = last;
        last = turn.Task;
        await earlier;
        try
        {
            return await work();
        }
        finally
        {
            turn.TrySetResult();
        }
    }

    public async FrameTask Run(Func<FrameTask> work) => await Run(async () =>
    {
        await work();
        return true;
    });
}
