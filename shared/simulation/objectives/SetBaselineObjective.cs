namespace OskelShared.Package.Simulation;

/// <summary>Measures the runner's comfortable baseline pace.</summary>
public class SetBaselineObjective : Objective
{
    /// <summary>Seconds into the objective.</summary>
    public float CalculationStartsAt;

    /// <summary>In seconds.</summary>
    public float CalculationTimeWindow;

    public override IObjectiveContext CreateNewContext(ICharacterContext contextOwner, TimeSpan waitTimeAfterObjective) =>
        new BaselineObjectiveContext { TheObjective = this, Owner = contextOwner, WaitTimeAfterObjective = waitTimeAfterObjective };
}
