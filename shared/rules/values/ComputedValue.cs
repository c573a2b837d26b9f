using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>
/// A value computed on each evaluation. One generic body serves every context kind; a class names the kinds it supports with
/// <see cref="IProvidedIn{C}"/>.
/// </summary>
public abstract class ComputedValue : IValue
{
    [JsonIgnore]
    public abstract string DescribeValue { get; }

    protected internal abstract IValue? Provide<C>(C context) where C : class;

    protected internal virtual ValueTask<IValue?> ProvideAsync<C>(C context) where C : class => new(Provide(context));
}
