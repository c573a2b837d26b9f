namespace OskelShared.Package.Simulation;

/// <summary>A step of a mission.</summary>
public interface IContentDefinitionObjectiveEntry
{
    TimeSpan WaitTimeBeforeStart { get; }
    TimeSpan WaitTimeAfterEnd { get; }
}
