/*
 * Holds a double literal and compares it with any INumericValue by reading the other side as a
 * double, so the left operand decides the precision.
 */
namespace OskelShared.Package.Rules;

[ConcreteValueType]
[VantleDropdownPath("Numbers", "Double")]
public sealed class DoubleValue : ConcreteValue<DoubleValue>, INumericValue
{
    public double Value;

    public DoubleValue() { }
    public DoubleValue(double value) => Value = value;

    public override string DescribeValue => AsString();
    public string AsString() => Value.ToString();
    public int AsInt() => NumberConversions.ToInt32(Value);
    public float AsFloat() => (float)Value;
    public double AsDouble() => Value;

    /// <summary>
    /// The test is exact: 0.1 here differs from a FloatValue of 0.1, which widens to about
    /// 0.1000000015. NaN equals nothing, itself included, and fails the ordering tests too.
    /// </summary>
    public override bool IsEqualTo(IValue? other) => other is INumericValue number && Value == number.AsDouble();
    public bool IsGreaterThanOrEqualTo(IComparableValue? other) => other is INumericValue number && Value >= number.AsDouble();
    public bool IsLessThanOrEqualTo(IComparableValue? other) => other is INumericValue number && Value <= number.AsDouble();
    public bool IsGreaterThan(IComparableValue? other) => other is INumericValue number && Value > number.AsDouble();
    public bool IsLessThan(IComparableValue? other) => other is INumericValue number && Value < number.AsDouble();
}
