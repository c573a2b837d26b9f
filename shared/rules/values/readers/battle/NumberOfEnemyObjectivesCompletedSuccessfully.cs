namespace OskelShared.Package.Rules;

/// <summary>The enemies that this player or team has defeated.</summary>
[VantleDropdownPath("Current Run")]
public sealed class NumberOfEnemyObjectivesCompletedSuccessfully : ComputedValue, IProvidedInBattle<IntValue>
{
    public override string DescribeValue => "CurrentGame(\"Number Of Enemies Defeated\")";

    protected internal override IValue Provide<C>(C context) => ObjectiveCount.SuccessesOf(context, ObjectiveCount.IsAgainstEnemy);
}
