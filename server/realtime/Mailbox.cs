using log4net;

namespace Trailvex.Server;

/// <summary>
/// A room's little main thread: what is posted to it and its steps run one after the other, on whatever thread is free.
/// There is a step for every 250 ms of the service's clock; late ones are made up for.
/// </summary>
internal abstract class Mailbox : FrameContext, IDisposable
{
    public static readonly TimeSpan StepTime = TimeSpan.FromMilliseconds(250);

    private const int Free = 0;
    private const int Busy = 1;
    private const int Wanted = 2;

    private static readonly ILog log = LogManager.GetLogger(nameof(Mailbox));

    private readonly ITimer timer;
    private TimeSpan nextStep = StepTime;
    private int turn;
    private bool isClosed;

    protected Mailbox(ServerWorld world) : base(world.Time)
    {
        (World, Scope) = (world, world.NewScope(world.RoomRandoms.Next()));
        timer = world.Time.CreateTimer(_ => Run(), null, Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
    }

    public ServerWorld World { get; }

    /// <summary>What the room has of its own where the game has one for the process.</summary>
    public SharedServices Scope { get; }

    /// <summary>Answers in the room's own time. Never wait for this while holding a player.</summary>
    public Task<T> Ask<T>(Func<FrameTask<T>> question)
    {
        var answer = new TaskCompletionSource<T>(TaskCreationOptions.RunContinuationsAsynchronously);
        Post(() => Settle().Forget());
        return answer.Task;

        async FrameTask Settle()
        {
            try
            {
                answer.SetResult(await question());
            }
            catch (Exception error)
            {
                answer.SetException(error);
            }
        }
    }

    /// <inheritdoc cref="Ask{T}(Func{FrameTask{T}})"/>
    public Task<T> Ask<T>(Func<T> question) => Ask(() => FrameTask<T>.FromResult(question()));

    /// <summary>No further steps. What is posted still runs.</summary>
    public virtual void Dispose()
    {
        isClosed = true;
        timer.Dispose();
    }

    protected abstract void Step();

    /// <summary>Steps begin with the first work.</summary>
    protected sealed override void Wake() => ThreadPool.UnsafeQueueUserWorkItem(static mailbox => mailbox.Run(), this, preferLocal: false);

    protected sealed override void RunSteps()
    {
        using var here = SharedScope.Enter(Scope);
        RunPosted();
        for (; Clock.Elapsed >= nextStep && !isClosed; nextStep += StepTime)
            TryStep();
        RunWaits(FrameStep.Update);
        RunWaits(FrameStep.LateUpdate);
        RunWaits(FrameStep.EndOfFrame);
    }

    /// <summary>Runs frames on this thread, or lets the thread that is at it run another one.</summary>
    private void Run()
    {
        if (Interlocked.Exchange(ref turn, Wanted) != Free)
            return;
        do
        {
            Volatile.Write(ref turn, Busy);
            RunFrame();
            ScheduleStep();
        }
        while (Interlocked.CompareExchange(ref turn, Free, Busy) != Busy);
    }

    private void ScheduleStep()
    {
        if (isClosed)
            return;
        var rest = Math.Ceiling((nextStep - Clock.Elapsed).TotalMilliseconds);
        timer.Change(TimeSpan.FromMilliseconds(Math.Max(0, rest)), Timeout.InfiniteTimeSpan);
    }

    private void TryStep()
    {
        try
        {
            Step();
        }
        catch (Exception error)
        {
            log.Error($"A step of {GetType().Name} has failed.", error);
        }
    }
}
