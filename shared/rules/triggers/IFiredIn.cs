namespace OskelShared.Package.Rules;

/// <summary>Lets a <see cref="Trigger"/> be fired against <typeparamref name="C"/>.</summary>
public interface IFiredIn<C> : ITrigger<C> where C : class
{
    void ITrigger<C>.Fire(C tCtx) => ((Trigger)this).Fire(tCtx);

    FrameTask ITrigger<C>.FireAsync(C tCtx) => ((Trigger)this).FireAsync(tCtx);
}
