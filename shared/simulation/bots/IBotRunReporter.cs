namespace OskelShared.Package.Simulation;

/// <summary>Receives the progress of a simulation's bots, as a server receives it from the players' phones.</summary>
public interface IBotRunReporter
{
    /// <param name="runPace">The pace from now on.</param>
    /// <param name="titleEntityId">Which bot it is.</param>
    /// <param name="distance">Kilometres.</param>
    /// <param name="overwriteTotalDistance">True when the distance is the run's total, not an increment.</param>
    void UpdatePlayerPace(RunPace runPace, string titleEntityId, float distance, bool overwriteTotalDistance);
}
