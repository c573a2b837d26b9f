namespace OskelShared.Package.Rules;

/// <summary>Picks one of several values at random on each evaluation; the others are not evaluated.</summary>
public abstract class RandomPick : ComputedValue, IProvidedEverywhere
{
    /// <summary>Picks the value; null when the chosen entry is empty.</summary>
    protected abstract IValue? Pick();

    protected internal sealed override IValue? Provide<C>(C context) =>
        context is ISkillEffectContext effect ? Provide(effect.SkillCtx) : Pick().ProvideIn(context);

    protected internal sealed override ValueTask<IValue?> ProvideAsync<C>(C context) =>
        context is ISkillEffectContext effect ? ProvideAsync(effect.SkillCtx) : Pick().ProvideInAsync(context);
}
