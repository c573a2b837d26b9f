namespace OskelShared.Package.Rules;

/// <summary>Draws one of several values each time and provides that one; the others aren't touched.</summary>
public abstract class RandomPick : ComputedValue, IProvidedEverywhere
{
    /// <summary>Draws the value, which is a missing one when the content has a gap there.</summary>
    protected abstract IValue? Pick();

    protected internal sealed override IValue? Provide<C>(C context) =>
        context is ISkillEffectContext effect ? Provide(effect.SkillCtx) : Pick().ProvideIn(context);

    protected internal sealed override ValueTask<IValue?> ProvideAsync<C>(C context) =>
        context is ISkillEffectContext effect ? ProvideAsync(effect.SkillCtx) : Pick().ProvideInAsync(context);
}
