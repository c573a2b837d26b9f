/*
 * Holds a run pace literal that can be tested only against another RunPaceValue.
 */
namespace OskelShared.Package.Rules;

/// <summary>A pace, compared by enum value: slow is greater than normal.</summary>
[ConcreteValueType]
[VantleDropdownPath("Run Pace")]
public sealed class RunPaceValue : ConcreteValue<RunPaceValue>, IComparableValue
{
    public RunPace Value;

    /// <summary>
    /// Leaves Value at the enum's zero value.
    /// </summary>
    public RunPaceValue() { }
    public RunPaceValue(RunPace value) => Value = value;

    public override string DescribeValue => $"RunPace(\"{Value}\")";
    public override bool IsEqualTo(IValue? other) => other is RunPaceValue pace && Value == pace.Value;
    /// <summary>
    /// Null or another kind gives false in all four ordering tests, so a false result does not
    /// prove the opposite order. Two equal paces pass this test and the next, and fail the two
    /// strict ones.
    /// </summary>
    public bool IsGreaterThanOrEqualTo(IComparableValue? other) => other is RunPaceValue pace && Value >= pace.Value;
    public bool IsLessThanOrEqualTo(IComparableValue? other) => other is RunPaceValue pace && Value <= pace.Value;
    public bool IsGreaterThan(IComparableValue? other) => other is RunPaceValue pace && Value > pace.Value;
    public bool IsLessThan(IComparableValue? other) => other is RunPaceValue pace && Value < pace.Value;
}
