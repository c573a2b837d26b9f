/*
 * Looks for a player first, then for a bot among the context's characters, and otherwise settles
 * for level 1.
 */
namespace OskelShared.Package.Rules;

/// <summary>The level of the player, or of the bot that stands in for one.</summary>
[VantleDropdownPath("This Character", "Current Player Level")]
public sealed class ThisCharactersPlayerLevel : ComputedValue, INumberIn<SkillContext>, INumberIn<ICharacterContext>, INumberInPersistence
{
    private static readonly IntValue DefaultValue = new(1);

    public override string DescribeValue => "PlayerLevel(This Character)";

    protected internal override IValue Provide<C>(C context)
    {
        if (ContextOwners.PlayerOf(context) is { } player)
            return new IntValue(player.PlayerLevel);

        // Reached only without a player. A missing character and one that is neither bot type both
        // get the default, so NullValue is never returned.
        return ContextOwners.CharacterOf(context) switch
        {
            AdvancedRunBotSession bot => new IntValue(bot.PlayerLevel),
            RunBotSession bot => new IntValue(bot.PlayerLevel),
            _ => DefaultValue,
        };
    }
}
