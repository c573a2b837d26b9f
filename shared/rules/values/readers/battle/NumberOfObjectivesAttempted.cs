/*
 * Takes the total straight from the objective log, successes and failures alike; a battle without
 * a log gives 0.
 */
namespace OskelShared.Package.Rules;

[VantleDropdownPath("Current Run", "Number Of Attempted Objectives")]
public sealed class NumberOfObjectivesAttempted : GameContextBaseValueProvider<IntValue>
{
    public override string DescribeValue => "CurrentGame(\"Number Of Attempted Objectives\")";

    protected override IntValue ProvideValue(IGameContext game) => new(game.ObjectiveLog?.ObjectiveLogCount ?? 0);
}
