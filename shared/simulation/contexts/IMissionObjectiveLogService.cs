namespace OskelShared.Package.Simulation;

/// <summary>Remembers how every objective of a mission ended.</summary>
public interface IMissionObjectiveLogService
{
    int ObjectiveLogCount { get; }
    void AddObjectiveLog(ObjectiveLog log);
    List<PlayerObjectiveLog> GetPlayerObjectiveLogs(string titlePlayerId);
    List<ObjectiveLog> GetAllObjectiveLogs(bool chronologicalOrder);
}
