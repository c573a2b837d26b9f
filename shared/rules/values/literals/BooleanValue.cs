/*
 * Literal flag that can also be read as text. The Value field is the only state; the enum property
 * converts to and from it.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

[ConcreteValueType]
[VantleDropdownPath("Boolean")]
public sealed class BooleanValue : ConcreteValue<BooleanValue>, ITextValue
{
    public bool Value;

    public BooleanValue() { }
    public BooleanValue(bool value) => Value = value;

    /// <summary>The flag as the content editor lists it.</summary>
    [JsonIgnore]
    public BoolEnum value
    {
        get => Value ? BoolEnum.True : BoolEnum.False;
        // Anything other than True, even an undefined enum number, clears the flag.
        set => Value = value == BoolEnum.True;
    }

    public override string DescribeValue => Value ? "true" : "false";
    public bool AsBool() => Value;
    /// <summary>
    /// Gives "True" or "False" with a capital, whereas DescribeValue is in lower case.
    /// </summary>
    public string AsString() => Value.ToString();
    /// <summary>
    /// Null and other kinds of value are unequal, even a text that reads "True".
    /// </summary>
    public override bool IsEqualTo(IValue? other) => other is BooleanValue flag && flag.Value == Value;
}
