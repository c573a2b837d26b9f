/*
 * Reads the health of the context's team at the moment of evaluation, as a FloatValue; a context
 * without a team gives NullValue, not 0.
 */
namespace OskelShared.Package.Rules;

[VantleDropdownPath("This Character/Current Team", "Current Team Health")]
public sealed class TeamHealthValue : ComputedValue, INumberIn<SkillContext>, INumberIn<ICharacterContext>
{
    public static TeamHealthValue Instance { get; } = new();

    public override string DescribeValue => "Health(This Character's Team)";

    protected internal override IValue Provide<C>(C context) =>
        ContextOwners.TeamOf(context) is { } team ? new FloatValue(team.Health) : NullValue.Instance;
}
