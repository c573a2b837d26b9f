/*
 * Reads the character's own health at the moment of evaluation, not the team's; a context without
 * a character gives NullValue and not 0.
 */
namespace OskelShared.Package.Rules;

[VantleDropdownPath("This Character", "Current Health")]
public sealed class ThisCharactersHealthValue : ComputedValue, INumberIn<SkillContext>, INumberIn<ICharacterContext>
{
    public static ThisCharactersHealthValue Instance { get; } = new();

    public override string DescribeValue => "Health(This Character)";

    protected internal override IValue Provide<C>(C context) =>
        ContextOwners.CharacterOf(context) is { } character ? new FloatValue(character.Health) : NullValue.Instance;
}
