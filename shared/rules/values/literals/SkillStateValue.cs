/*
 * Holds a skill state literal for tests against other skill states; numbers, text and null match
 * none of them.
 */
namespace OskelShared.Package.Rules;

[ConcreteValueType]
[VantleDropdownPath("Skill State")]
public sealed class SkillStateValue : ConcreteValue<SkillStateValue>, IComparableValue
{
    public SkillContext.State Value;

    /// <summary>
    /// Leaves Value at the enum's zero value.
    /// </summary>
    public SkillStateValue() { }
    public SkillStateValue(SkillContext.State value) => Value = value;

    public override string DescribeValue => $"SkillState(\"{Value}\")";
    public override bool IsEqualTo(IValue? other) => other is SkillStateValue state && Value == state.Value;
    /// <summary>
    /// Order follows the numbers behind the SkillContext.State members, so renumbering that enum
    /// changes which states pass these four tests.
    /// </summary>
    public bool IsGreaterThanOrEqualTo(IComparableValue? other) => other is SkillStateValue state && Value >= state.Value;
    public bool IsLessThanOrEqualTo(IComparableValue? other) => other is SkillStateValue state && Value <= state.Value;
    public bool IsGreaterThan(IComparableValue? other) => other is SkillStateValue state && Value > state.Value;
    public bool IsLessThan(IComparableValue? other) => other is SkillStateValue state && Value < state.Value;
}
