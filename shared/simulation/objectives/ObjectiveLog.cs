/*
 * Records one objective's result for its whole group and derives each player's own view from it.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>How an objective ended, and who took part in it.</summary>
[method: JsonConstructor]
public class ObjectiveLog(string objectiveId, bool success, int points, IEnumerable<string>? participants) : BaseJsonObject
{
    public string ObjectiveId { get; set; } = objectiveId;
    public bool Success { get; set; } = success;
    public int Points { get; set; } = points;
    /// <summary>
    /// Null becomes an empty set, and a repeated id counts once.
    /// </summary>
    public HashSet<string> Participants { get; set; } = [.. participants ?? []];

    public bool IsParticipant(string titlePlayerId) => Participants.Contains(titlePlayerId);

    /// <summary>
    /// Someone who took no part gets false and 0 points, even if the objective succeeded.
    /// </summary>
    public PlayerObjectiveLog GetPlayerObjectiveLog(string titlePlayerId) => IsParticipant(titlePlayerId)
        ? new() { ObjectiveId = ObjectiveId, Participated = true, Success = Success, Points = Points }
        : new() { ObjectiveId = ObjectiveId };
}
