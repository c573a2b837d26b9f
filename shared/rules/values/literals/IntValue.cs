/*
 * Holds an int literal and reads the other number through AsInt before comparing, so fractions
 * play no part in the result.
 */
namespace OskelShared.Package.Rules;

[ConcreteValueType]
[VantleDropdownPath("Numbers", "Int")]
public sealed class IntValue : ConcreteValue<IntValue>, INumericValue
{
    public int Value;

    public IntValue() { }
    public IntValue(int value) => Value = value;

    public override string DescribeValue => AsString();
    public string AsString() => Value.ToString();
    public int AsInt() => Value;
    /// <summary>
    /// Beyond 16,777,216 a float may round the number, whereas AsDouble holds each int exactly.
    /// </summary>
    public float AsFloat() => Value;
    public double AsDouble() => Value;

    /// <summary>
    /// A DoubleValue of 2.5 becomes a whole number before the test, so it can equal an IntValue
    /// here, while DoubleValue's own test finds it equal to none.
    /// </summary>
    public override bool IsEqualTo(IValue? other) => other is INumericValue number && Value == number.AsInt();
    public bool IsGreaterThanOrEqualTo(IComparableValue? other) => other is INumericValue number && Value >= number.AsInt();
    public bool IsLessThanOrEqualTo(IComparableValue? other) => other is INumericValue number && Value <= number.AsInt();
    public bool IsGreaterThan(IComparableValue? other) => other is INumericValue number && Value > number.AsInt();
    public bool IsLessThan(IComparableValue? other) => other is INumericValue number && Value < number.AsInt();
}
