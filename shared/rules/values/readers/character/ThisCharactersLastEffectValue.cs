/*
 * Reads LastImpact from the context's skill, so effects of the character's other skills do not
 * show here; without a skill it gives NullValue.
 */
namespace OskelShared.Package.Rules;

/// <summary>The amount of the skill's last effect.</summary>
[VantleDropdownPath("This Character", "Last Skill-Effect Value")]
public sealed class ThisCharactersLastEffectValue : ComputedValue, INumberIn<SkillContext>, INumberIn<ISkillEffectContext>
{
    public override string DescribeValue => "LastImpact(This Character)";

    protected internal override IValue Provide<C>(C context) =>
        ContextOwners.SkillOf(context) is { } skill ? new FloatValue(skill.LastImpact) : NullValue.Instance;
}
