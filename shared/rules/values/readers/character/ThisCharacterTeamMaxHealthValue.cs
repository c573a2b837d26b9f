/*
 * Uses the health the team started with as its maximum, so the result does not follow the current
 * health; a context without a team gives NullValue.
 */
namespace OskelShared.Package.Rules;

[VantleDropdownPath("This Character/Current Team", "Maximum Allowed Team Health")]
public sealed class ThisCharacterTeamMaxHealthValue : ComputedValue,
    INumberIn<SkillContext>,
    INumberIn<ISkillEffectContext>,
    INumberIn<ObjectiveContext>,
    INumberIn<ExpositionObjectiveContext>,
    INumberIn<ICharacterContext>
{
    public override string DescribeValue => "MaxHealth(This Character's Team)";

    protected internal override IValue Provide<C>(C context) =>
        ContextOwners.TeamOf(context) is { } team ? new FloatValue(team.StartingHealth) : NullValue.Instance;
}
