namespace OskelShared.Package.Simulation;

public class BaselineObjectiveContext : ObjectiveContext
{
    /// <summary>Finding one's pace is neither won nor lost: it leaves no log.</summary>
    protected override void PerformEndOfObjectiveScoring() { }
}
