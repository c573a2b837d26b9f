/*
 * Averages the levels of a battle's characters after leaving out both bot types; without a battle
 * the result is NullValue.
 */
namespace OskelShared.Package.Rules;

/// <summary>The rounded average level of the battle's human players; 1 when only bots run.</summary>
[VantleDropdownPath("Other", "Average Human Player Level")]
public sealed class AverageHumanPlayerLevel : ComputedValue, INumberInBattle
{
    private static readonly IntValue DefaultLevel = new(1);

    public override string DescribeValue => "Avg([Player Level Of Each Human Player])";

    protected internal override IValue Provide<C>(C context)
    {
        if (ContextOwners.GameOf(context) is not { } game)
            return NullValue.Instance;

        var levels = game.FlatEnumerateCharacters()
            .Where(character => character is not (RunBotSession or AdvancedRunBotSession))
            .Select(character => (character as IPlayerContext)?.EternalPlayerContext?.PlayerLevel);
        // Average skips null levels and gives null when none remain, which leads to level 1.
        // Levels 2 and 3 average 2.5 and round to the even 2.
        return levels.Average() is { } average and >= 1 ? new IntValue((int)Math.Round(average)) : DefaultLevel;
    }
}
