using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>
/// An authored expression, used wherever a rule needs a number, text, flag, time, piece of content or state. Evaluated against a context, it provides
/// a literal.
/// </summary>
public interface IValue
{
    /// <summary>The description for the content editor and the simulation trace.</summary>
    [JsonIgnore]
    string DescribeValue { get; }

    /// <summary>Only literals compare equal; a computed value must be evaluated first.</summary>
    bool IsEqualTo(IValue? other) => false;

    /// <summary>Independent of <see cref="IsEqualTo"/>: both may be false.</summary>
    bool IsNotEqualTo(IValue? other) => false;
}

/// <summary>A value that can be evaluated against one kind of context.</summary>
public interface IValue<T> : IValue
{
    IValue? ProvideValue(T ctx);

    ValueTask<IValue?> ProvideValueAsync(T ctx) => new(ProvideValue(ctx));
}

/// <summary>Declares that the value provided against <typeparamref name="T1"/> is a <typeparamref name="T2"/>.</summary>
public interface IValue<T1, T2> : IValue<T1>;
