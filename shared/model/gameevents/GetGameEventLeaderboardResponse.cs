/*
 * Carries the entries of one event's leaderboard, with the total number of participants given
 * separately from the list.
 */
namespace OskelShared.Package.Model.GameEvents;

public class GetGameEventLeaderboardResponse : BaseJsonObject
{
    public string? EventContextId { get; set; }
    public string? GameEventId { get; set; }
    public int TotalParticipantCount { get; set; }
    public List<GameEventLeaderboardEntryDetail>? LeaderboardEntries { get; set; }
}
