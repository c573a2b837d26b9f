/*
 * Counts logged objectives against enemies, whether won or lost and whoever took part; a battle
 * without a log gives 0.
 */
namespace OskelShared.Package.Rules;

[VantleDropdownPath("Current Run", "Number Of Enemy Objectives Attempted")]
public sealed class NumberOfEnemyObjectivesAttempted : GameContextBaseValueProvider<IntValue>
{
    public override string DescribeValue => "CurrentGame(\"Number Of Enemies Fought\")";

    protected override IntValue ProvideValue(IGameContext game) => new(ObjectiveCount.Of(game, ObjectiveCount.IsAgainstEnemy));
}
