/*
 * Collects the stopped skills across the character's whole equipment, then draws one, so gear with
 * more stopped skills is more likely to supply the result.
 */
namespace OskelShared.Package.Rules;

/// <summary>A random skill of the character's gear that is not active, warming up or cooling down.</summary>
[VantleDropdownPath("This Character", "Randomly Chosen Skill Value")]
public sealed class RandomCharacterSkillValue : ComputedValue, IProvidedIn<SkillContext, SkillValue>, IProvidedIn<ICharacterContext, SkillValue>
{
    public static RandomCharacterSkillValue Instance { get; } = new();

    public override string DescribeValue => "RandomCharacterSkill()";

    protected internal override IValue Provide<C>(C context)
    {
        var skills = new List<SkillContext>();
        foreach (var gear in ContextOwners.CharacterOf(context)?.Equipment ?? [])
            foreach (var skill in gear.Skills)
                if (skill.CurrentState == SkillContext.State.Stopped)
                    skills.Add(skill);

        // Having no character, no gear or no stopped skill ends here as an empty list, which must
        // not reach the indexing.
        return skills.Count == 0 ? NullValue.Instance : new SkillValue(skills[RandomUtils.NextInt(0, skills.Count)].TheSkill);
    }
}
