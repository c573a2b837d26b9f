namespace OskelShared.Package.Rules;

/// <summary>Lets a <see cref="ComputedValue"/> be asked against <typeparamref name="C"/>.</summary>
public interface IProvidedIn<C> : IValue<C> where C : class
{
    IValue? IValue<C>.ProvideValue(C ctx) => ((ComputedValue)this).Provide(ctx);

    ValueTask<IValue?> IValue<C>.ProvideValueAsync(C ctx) => ((ComputedValue)this).ProvideAsync(ctx);
}

/// <summary>The same for a computed value that is a <typeparamref name="T"/> there.</summary>
public interface IProvidedIn<C, T> : IProvidedIn<C>, IValue<C, T> where C : class;

/// <summary>The same for a computed number.</summary>
public interface INumberIn<C> : IProvidedIn<C>, INumericValue<C> where C : class;
