namespace OskelShared.Package.Rules;

/// <summary>An action on one kind of context.</summary>
public interface ITrigger<T> : ITrigger
{
    void Fire(T tCtx);

    /// <summary>Fires and completes when the work is done. Only work on persistent contexts may take longer than the call.</summary>
    FrameTask FireAsync(T tCtx)
    {
        Fire(tCtx);
        return FrameTask.CompletedTask;
    }
}
