namespace OskelShared.Package.Rules;

/// <summary>The level of the gear that the skill belongs to, or that the character wears.</summary>
[VantleDropdownPath("Gear", "Get Level Of Character's Equipped Gear")]
public sealed class ThisCharactersCurrentGearLevel : ComputedValue,
    IProvidedIn<ISkillEffectContext>, IProvidedIn<SkillContext>, IProvidedIn<ICharacterContext>
{
    public override string DescribeValue => "CurrentLevel(This Player's Equipped Gear)";

    protected internal override IValue Provide<C>(C context)
    {
        var gear = ContextOwners.SkillOf(context) is { } skill
            ? skill.SkillGearContext
            : ContextOwners.CharacterOf(context)?.Equipment.FirstOrDefault();
        return gear == null ? NullValue.Instance : new IntValue(gear.Level);
    }
}
