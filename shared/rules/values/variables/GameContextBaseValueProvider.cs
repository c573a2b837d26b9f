namespace OskelShared.Package.Rules;

/// <summary>A value computed from the battle as a whole, whichever of its contexts evaluates it.</summary>
public abstract class GameContextBaseValueProvider<T> : ComputedValue, IProvidedInBattle<T> where T : class, IValue
{
    protected abstract T ProvideValue(IGameContext game);

    protected internal sealed override IValue Provide<C>(C context) =>
        ContextOwners.GameOf(context) is { } game ? ProvideValue(game) : NullValue.Instance;
}
