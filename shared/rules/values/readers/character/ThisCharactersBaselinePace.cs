/*
 * Reads the baseline pace from the context's character, which only an IPlayerContext has here.
 */
namespace OskelShared.Package.Rules;

/// <summary>The baseline pace in kilometres per hour.</summary>
[VantleDropdownPath("This Character", "Baseline Pace (KM Per H)")]
public sealed class ThisCharactersBaselinePace : ComputedValue,
    INumberIn<SkillContext>,
    INumberIn<ObjectiveContext>,
    INumberIn<ExpositionObjectiveContext>,
    INumberIn<ICharacterContext>
{
    public static ThisCharactersBaselinePace Instance { get; } = new();

    public override string DescribeValue => "BaselinePace(This Character)";

    /// <summary>
    /// Any other character, or none at all, gives NullValue, so a rule can tell a missing pace from
    /// 0.
    /// </summary>
    protected internal override IValue Provide<C>(C context) =>
        ContextOwners.CharacterOf(context) is IPlayerContext player ? new FloatValue(player.BaselinePace) : NullValue.Instance;
}
