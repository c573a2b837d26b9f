/*
 * Loads, changes and saves the row that holds two players' friendship, open request and blocks.
 * The constructor orders the ids and reads the row if there is one. Become and SetBlocked change
 * only the fields in memory, so a change is lost unless Save follows. SeenBy turns the shared
 * state into one player's view.
 */
namespace Trailvex.Server;

/// <summary>The relationship of two players, stored as one row that both change.</summary>
internal sealed class PlayerPair
{
    /// <summary>
    /// Ordinal order leads both players to the same row: for B and A, first is A.
    /// </summary>
    private readonly string first;
    private readonly string second;

    /// <summary>Who has sent the open request.</summary>
    private string? askedBy;

    /// <summary>
    /// Each flag belongs to the player who blocks: this one means that first has blocked second.
    /// </summary>
    private bool firstBlocks;
    private bool secondBlocks;

    public PlayerPair(Sql sql, string player, string other)
    {
        (first, second) = string.CompareOrdinal(player, other) < 0 ? (player, other) : (other, player);
        // Without a row the fields keep their defaults: no asker, no blocks, and Kind at the
        // enum's zero value.
        sql.First(
            "SELECT kind, asked_by, first_blocks, second_blocks FROM relationships WHERE first = $1 AND second = $2",
            row =>
            {
                (Kind, askedBy, firstBlocks, secondBlocks) = ((PlayerRelationshipType)row.GetInt32(0), row.Text(1), row.GetBoolean(2), row.GetBoolean(3));
                return true;
            },
            first, second);
    }

    /// <summary>Nothing, an open request or a friendship.</summary>
    public PlayerRelationshipType Kind { get; private set; }

    public bool HasRequestFrom(string player) => Kind == PlayerRelationshipType.FriendRequest && askedBy == player;

    /// <summary>
    /// Expects one of the pair's ids; any other would count as second.
    /// </summary>
    public bool IsBlockedBy(string player) => player == first ? firstBlocks : secondBlocks;

    /// <summary>
    /// Leaving out askedBy clears the asker, so an accepted or ended request keeps no sender.
    /// </summary>
    public void Become(PlayerRelationshipType kind, string? askedBy = null) => (Kind, this.askedBy) = (kind, askedBy);

    /// <summary>Blocking ends a friendship or request in both directions.</summary>
    public void SetBlocked(string by, bool isBlocked)
    {
        if (by == first)
            firstBlocks = isBlocked;
        else
            secondBlocks = isBlocked;
        // Lifting a block leaves Kind alone, so an earlier friendship doesn't come back.
        if (isBlocked)
            Become(PlayerRelationshipType.None);
    }

    public void Save(Sql sql)
    {
        // A row exists only while there is something to remember about the pair.
        if (Kind == PlayerRelationshipType.None && !firstBlocks && !secondBlocks)
            sql.Execute("DELETE FROM relationships WHERE first = $1 AND second = $2", first, second);
        else
            sql.Execute(
                "INSERT OR REPLACE INTO relationships (first, second, kind, asked_by, first_blocks, second_blocks) VALUES ($1, $2, $3, $4, $5, $6)",
                first, second, (int)Kind, askedBy, firstBlocks, secondBlocks);
    }

    /// <summary>The relationship from one player's point of view.</summary>
    public Relationship SeenBy(string player)
    {
        var other = player == first ? second : first;
        // The player's own block hides Kind; a block by the other shows only in the last value.
        return new(
            IsBlockedBy(player) ? PlayerRelationshipType.Blocked : Kind,
            HasRequestFrom(other),
            IsBlockedBy(other));
    }
}
