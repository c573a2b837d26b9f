namespace OskelShared.Package.Rules;

/// <summary>The objectives that this player or team has completed.</summary>
[VantleDropdownPath("Current Run")]
public sealed class NumberOfSuccessfullyCompletedObjectives : ComputedValue, IProvidedInBattle<IntValue>
{
    public override string DescribeValue => "CurrentGame(\"Number Of Successfully Completed Objectives\")";

    protected internal override IValue Provide<C>(C context) => ObjectiveCount.SuccessesOf(context, _ => true);
}
