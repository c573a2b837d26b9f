namespace OskelShared.Package.Rules;

/// <summary>
/// A trigger whose one generic body serves every context kind; a class names the kinds it supports
/// with <see cref="IFiredIn{C}"/>.
/// </summary>
public abstract class Trigger : ITrigger
{
    protected internal abstract void Fire<C>(C context) where C : class;

    protected internal virtual FrameTask FireAsync<C>(C context) where C : class
    {
        Fire(context);
        return FrameTask.CompletedTask;
    }
}
