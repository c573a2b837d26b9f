/*
 * Holds a text literal, turning a null given to the constructor into empty text.
 */
namespace OskelShared.Package.Rules;

[ConcreteValueType]
[VantleDropdownPath("Strings", "String Value")]
public sealed class StringValue : ConcreteValue<StringValue>, ITextValue
{
    /// <summary>
    /// One shared instance, so its Value must not be written to.
    /// </summary>
    public static readonly StringValue Empty = new();

    public string Value = "";

    public StringValue() { }
    public StringValue(string? value) => Value = value ?? "";

    public override string DescribeValue => $"\"{Value}\"";
    public string AsString() => Value;
    /// <summary>
    /// Compares ordinally, so "Abc" differs from "abc".
    /// </summary>
    public override bool IsEqualTo(IValue? other) => other is ITextValue text && Value == text.AsString();
}
