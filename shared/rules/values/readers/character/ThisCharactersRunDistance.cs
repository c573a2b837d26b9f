/*
 * Reads RunDistance from the character that ContextOwners finds for the context, provided that
 * character implements IRunner. With no character, or one that is no runner, the result is
 * NullValue and not a distance of 0.
 */
namespace OskelShared.Package.Rules;

/// <summary>The kilometres run so far; a team's are those of its members together.</summary>
[VantleDropdownPath("This Character", "Current Run Distance")]
public sealed class ThisCharactersRunDistance : ComputedValue,
    INumberIn<SkillContext>,
    INumberIn<ObjectiveContext>,
    INumberIn<ExpositionObjectiveContext>,
    INumberIn<ICharacterContext>
{
    public static ThisCharactersRunDistance Instance { get; } = new();

    public override string DescribeValue => "RunDistance(This Character)";

    protected internal override IValue Provide<C>(C context) =>
        ContextOwners.CharacterOf(context) is IRunner runner ? new FloatValue(runner.RunDistance) : NullValue.Instance;
}
