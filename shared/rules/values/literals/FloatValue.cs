/*
 * Holds a float literal whose comparisons first narrow the other number to float, so differences
 * beyond float precision vanish.
 */
namespace OskelShared.Package.Rules;

[ConcreteValueType]
[VantleDropdownPath("Numbers", "Float")]
public sealed class FloatValue : ConcreteValue<FloatValue>, INumericValue
{
    public float Value;

    public FloatValue() { }
    public FloatValue(float value) => Value = value;

    public override string DescribeValue => AsString();
    public string AsString() => Value.ToString();
    public int AsInt() => NumberConversions.ToInt32(Value);
    public float AsFloat() => Value;
    public double AsDouble() => Value;

    /// <summary>
    /// A DoubleValue of 0.1 narrows to the same float as 0.1f and is equal here, although the
    /// reverse call, made in double, finds them different.
    /// </summary>
    public override bool IsEqualTo(IValue? other) => other is INumericValue number && Value == number.AsFloat();
    /// <summary>
    /// An IntValue of 16,777,217 arrives as 16,777,216, so a float of 16,777,216 passes this test.
    /// </summary>
    public bool IsGreaterThanOrEqualTo(IComparableValue? other) => other is INumericValue number && Value >= number.AsFloat();
    public bool IsLessThanOrEqualTo(IComparableValue? other) => other is INumericValue number && Value <= number.AsFloat();
    public bool IsGreaterThan(IComparableValue? other) => other is INumericValue number && Value > number.AsFloat();
    public bool IsLessThan(IComparableValue? other) => other is INumericValue number && Value < number.AsFloat();
}
