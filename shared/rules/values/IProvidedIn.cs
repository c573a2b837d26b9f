namespace OskelShared.Package.Rules;

/// <summary>Lets a <see cref="ComputedValue"/> be evaluated against <typeparamref name="C"/>.</summary>
public interface IProvidedIn<C> : IValue<C> where C : class
{
    IValue? IValue<C>.ProvideValue(C ctx) => ((ComputedValue)this).Provide(ctx);

    ValueTask<IValue?> IValue<C>.ProvideValueAsync(C ctx) => ((ComputedValue)this).ProvideAsync(ctx);
}

/// <summary>A computed value that evaluates to a <typeparamref name="T"/> against <typeparamref name="C"/>.</summary>
public interface IProvidedIn<C, T> : IProvidedIn<C>, IValue<C, T> where C : class;

/// <summary>A computed value that evaluates to a number against <typeparamref name="C"/>.</summary>
public interface INumberIn<C> : IProvidedIn<C>, INumericValue<C> where C : class;
