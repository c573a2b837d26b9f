namespace OskelShared.Package.Rules;

/// <summary>The rounded average level of all gear in the battle that no bot wears; 1 when there is none.</summary>
[VantleDropdownPath("Other", "Average Gear Level For Human Players")]
public sealed class AverageHumanPlayerGearLevel : ComputedValue, INumberInBattle
{
    private static readonly IntValue DefaultLevel = new(1);

    public override string DescribeValue => "Avg([Gear Level Of Each Human Player])";

    protected internal override IValue Provide<C>(C context)
    {
        if (ContextOwners.GameOf(context) is not { } game)
            return NullValue.Instance;

        var average = game.FlatEnumerateCharacters()
            .Where(character => character is not (RunBotSession or AdvancedRunBotSession))
            .SelectMany(character => character.Equipment)
            .Average(gear => (int?)gear?.Level);
        return average >= 1 ? new IntValue((int)Math.Round(average.Value)) : DefaultLevel;
    }
}
