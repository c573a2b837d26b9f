namespace OskelShared.Package.Simulation;

public interface IRunner
{
    /// <summary>Kilometres run so far.</summary>
    float RunDistance { get; }
}
