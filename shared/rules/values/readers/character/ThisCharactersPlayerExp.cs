/*
 * Gives the experience points of the context's player; without a player it falls back to 0, so
 * arithmetic on it still has a number.
 */
namespace OskelShared.Package.Rules;

[VantleDropdownPath("This Character", "Current Player Exp")]
public sealed class ThisCharactersPlayerExp : ComputedValue, INumberIn<SkillContext>, INumberIn<ICharacterContext>, INumberInPersistence
{
    private static readonly IntValue DefaultValue = new(0);

    public override string DescribeValue => "PlayerExp(This Character)";

    protected internal override IValue Provide<C>(C context) =>
        ContextOwners.PlayerOf(context) is { } player ? new IntValue(player.PlayerExp) : DefaultValue;
}
