/*
 * One row of an event's leaderboard: a player's score and rank, and how that player and the viewer
 * are related.
 */
namespace OskelShared.Package.Model.GameEvents;

public class GameEventLeaderboardEntryDetail
{
    public string TitlePlayerId { get; set; } = "";
    public string? DisplayName { get; set; }
    public int Score { get; set; }
    public int Rank { get; set; }

    /// <summary>The viewer's relationship to the player.</summary>
    public PlayerRelationshipType RelationshipType { get; set; }
    public bool TheyStartedRelationship { get; set; }
}
