namespace OskelShared.Package.Simulation;

/// <summary>An event of a <typeparamref name="Tgamectx"/> whose actions run on a <typeparamref name="Ttriggerctx"/>.</summary>
public abstract class BaseGameEvent<Tgamectx, Ttriggerctx> : BaseGameEvent where Tgamectx : class
{
    public override Type EventContextType => typeof(Ttriggerctx);

    public override void AddEventAction(object? contextObj, ITrigger? trigger) => AddEventAction((Tgamectx)contextObj!, (ITrigger<Ttriggerctx>)trigger!);

    public abstract void AddEventAction(Tgamectx gameCtx, ITrigger<Ttriggerctx> trigger);
}
