namespace OskelShared.Package.Simulation;

/// <summary>Finds out the pace that a runner is at ease with.</summary>
public class SetBaselineObjective : Objective
{
    /// <summary>Seconds into the objective.</summary>
    public float CalculationStartsAt;

    /// <summary>In seconds.</summary>
    public float CalculationTimeWindow;

    public override IObjectiveContext CreateNewContext(ICharacterContext contextOwner, TimeSpan waitTimeAfterObjective) =>
        new BaselineObjectiveContext { TheObjective = this, Owner = contextOwner, WaitTimeAfterObjective = waitTimeAfterObjective };
}
