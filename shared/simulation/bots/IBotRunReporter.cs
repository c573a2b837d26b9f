namespace OskelShared.Package.Simulation;

/// <summary>Hears how the bots of a simulation run, as a server hears it from the players' phones.</summary>
public interface IBotRunReporter
{
    /// <param name="runPace">The pace from now on.</param>
    /// <param name="titleEntityId">Which bot it is.</param>
    /// <param name="distance">Kilometres.</param>
    /// <param name="overwriteTotalDistance">The distance is the whole run, not what came on top.</param>
    void UpdatePlayerPace(RunPace runPace, string titleEntityId, float distance, bool overwriteTotalDistance);
}
