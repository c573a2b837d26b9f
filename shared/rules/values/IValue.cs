using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>
/// A value that content authors place wherever a rule needs a number, text, flag, time, piece of content or state.
/// Asked against a context, it answers with a literal.
/// </summary>
public interface IValue
{
    /// <summary>What the value is, in the words of the content editor and the simulation trace.</summary>
    [JsonIgnore]
    string DescribeValue { get; }

    /// <summary>Only literals equal anything: what a computed value stands for is known once it has been provided.</summary>
    bool IsEqualTo(IValue? other) => false;

    /// <summary>Asked on its own, not as the negation of <see cref="IsEqualTo"/>.</summary>
    bool IsNotEqualTo(IValue? other) => false;
}

/// <summary>A value that can be asked against one kind of context.</summary>
public interface IValue<T> : IValue
{
    IValue? ProvideValue(T ctx);

    ValueTask<IValue?> ProvideValueAsync(T ctx) => new(ProvideValue(ctx));
}

/// <summary>Declares that the value provided against <typeparamref name="T1"/> is a <typeparamref name="T2"/>.</summary>
public interface IValue<T1, T2> : IValue<T1>;
