/*
 * Collects objective logs from several threads and returns them in the order of their numbers. A
 * log is numbered as it is added because the bag promises no order; readers copy the bag and sort
 * the copy.
 */
using System.Collections.Concurrent;

namespace OskelShared.Package.Simulation;

/// <summary>Numbers the objective logs of a mission in the order in which they arrive, from any thread.</summary>
public class MissionObjectiveLogService : IMissionObjectiveLogService
{
    private readonly ConcurrentBag<(int Number, ObjectiveLog Log)> objectiveLogsBag = [];
    private int logNumber;

    public int ObjectiveLogCount => objectiveLogsBag.Count;

    /// <summary>All logs, oldest first.</summary>
    public List<ObjectiveLog> ObjectiveLogs => GetAllObjectiveLogs(chronologicalOrder: true);

    public void AddObjectiveLog(ObjectiveLog log)
    {
        ArgumentNullException.ThrowIfNull(log);
        // The atomic increment gives concurrent callers different numbers, starting with 1.
        objectiveLogsBag.Add((Interlocked.Increment(ref logNumber), log));
    }

    /// <summary>
    /// Yields one entry for each log, oldest first.
    /// </summary>
    public List<PlayerObjectiveLog> GetPlayerObjectiveLogs(string titlePlayerId) =>
        ObjectiveLogs.ConvertAll(log => log.GetPlayerObjectiveLog(titlePlayerId));

    public List<ObjectiveLog> GetAllObjectiveLogs(bool chronologicalOrder)
    {
        // Logs added after this copy are not in the result.
        var entries = objectiveLogsBag.ToArray();
        if (chronologicalOrder)
            Array.Sort(entries, (a, b) => a.Number.CompareTo(b.Number));
        return [.. entries.Select(entry => entry.Log)];
    }
}
