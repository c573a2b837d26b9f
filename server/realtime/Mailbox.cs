using log4net;

namespace Trailvex.Server;

/// <summary>
/// A room's single-threaded executor: posted work and steps run in order on thread-pool threads. There is one step for every 250 ms of the service's
/// clock, and late ones are caught up.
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

    /// <summary>The room's own scope for the model's static holders.</summary>
    public SharedServices Scope { get; }

    /// <summary>Runs a function in the room's frames and returns its result. Never await this during a player's turn.</summary>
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

    /// <summary>Stops the steps. Posted work still runs.</summary>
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

    /// <summary>Runs frames on this thread, or makes the thread that is already running them run one more.</summary>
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
