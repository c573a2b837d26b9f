using log4net;

namespace OskelShared.Package.Simulation;

/// <summary>
/// Turns frames of any length into ticks of a game. Its owner steps it with the time of each frame, once it
/// has been started and until the game has ended.
/// </summary>
public abstract class GameThread(TimeSpan runTime, double ticksPerSecond) : IDisposable
{
    private static readonly ILog log = LogManager.GetLogger(nameof(GameThread));

    private TimeSpan fastForwardAmount;

    public GameThreadState State { get; protected set; }

    /// <summary>Game time since construction.</summary>
    public TimeSpan TotalTimeElapsed { get; private set; }
    public bool Started { get; private set; }
    public bool Disposed { get; private set; }

    /// <summary>The length of the game.</summary>
    public TimeSpan RunTime { get; } = runTime;
    public TimeSpan TickTime { get; } = Durations.FromSeconds(1 / ticksPerSecond);
    public TimeSpan TimeSinceLastTick { get; private set; }

    protected TimeSpan EndTime { get; private protected set; } = runTime;

    public virtual void Start() => Started = true;

    /// <summary>Adds this much time to the next tick, and also moves the end earlier by the same amount.</summary>
    public virtual void FastForward(TimeSpan timeAmount) => fastForwardAmount = timeAmount;

    /// <summary>
    /// Runs one frame: prepares the game in the first, then ticks at most once, with all the time since the last tick. No remainder is carried over.
    /// A call after the end runs the ending again.
    /// </summary>
    public virtual void Update(TimeSpan elapsedTime)
    {
        TotalTimeElapsed += elapsedTime;
        if (State == GameThreadState.Preparing)
            PrepareOrFinish();
        if (State == GameThreadState.Ticking && !Disposed && !ReadyToEnd())
            TickIfDue(elapsedTime);
        else
            EndAndFinish();
    }

    public virtual void Dispose()
    {
        if (Disposed)
            return;
        Disposed = true;
        State = GameThreadState.Finished;
        GC.SuppressFinalize(this);
    }

    /// <summary>Lets the configured other players join.</summary>
    public abstract void AddRemotePlayers();

    protected abstract void Prepare();

    protected abstract void Tick(TimeSpan elapsedTime);

    /// <summary>Checked in every frame.</summary>
    protected virtual bool ReadyToEnd() => TotalTimeElapsed >= EndTime;

    protected abstract void End();

    private void PrepareOrFinish()
    {
        try
        {
            Prepare();
            State = GameThreadState.Ticking;
        }
        catch (Exception error)
        {
            State = GameThreadState.Finished;
            log.Error("An exception occurred while attempting to prepare the game loop to start!", error);
            throw;
        }
    }

    private void TickIfDue(TimeSpan elapsedTime)
    {
        TimeSinceLastTick += elapsedTime;
        if (TimeSinceLastTick < TickTime)
            return;

        TimeSinceLastTick += fastForwardAmount;
        TotalTimeElapsed += fastForwardAmount;
        EndTime -= fastForwardAmount;
        fastForwardAmount = TimeSpan.Zero;
        try
        {
            Tick(TimeSinceLastTick);
        }
        catch (Exception error)
        {
            log.Error("An exception occurred during a game tick!", error);
        }
        TimeSinceLastTick = TimeSpan.Zero;
    }

    private void EndAndFinish()
    {
        State = GameThreadState.Ending;
        try
        {
            End();
        }
        catch (Exception error)
        {
            log.Error("An exception occurred while trying to end the game loop!", error);
        }
        State = GameThreadState.Finished;
    }
}
