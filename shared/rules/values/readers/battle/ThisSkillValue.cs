/*
 * Wraps the context's skill; without one, the result is a SkillValue holding null and not
 * NullValue.
 */
namespace OskelShared.Package.Rules;

[VantleDropdownPath("Skills", "Current Skill")]
public sealed class ThisSkillValue : ComputedValue, IProvidedIn<SkillContext, SkillValue>
{
    public override string DescribeValue => "Skill(Current)";

    protected internal override IValue Provide<C>(C context) => new SkillValue(ContextOwners.SkillOf(context)?.TheSkill);
}
