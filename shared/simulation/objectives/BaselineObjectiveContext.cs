namespace OskelShared.Package.Simulation;

public class BaselineObjectiveContext : ObjectiveContext
{
    /// <summary>A baseline-pace objective is neither won nor lost, and writes no log.</summary>
    protected override void PerformEndOfObjectiveScoring() { }
}
