/*
 * Answers one page of the players in a given relationship to the caller, with the total count.
 * Subclasses supply only the declaration, the type to report and an SQL condition. Run uses the
 * same FROM and WHERE text for the page and the count, so both choose the same players.
 */
namespace Trailvex.Server;

/// <summary>One page of the players with some relationship to the caller, by name.</summary>
internal abstract class RelationshipList(
    CloudFunction<PlayerRelationshipListRequest, PlayerRelationshipsResponse> declaration, PlayerRelationshipType type, string condition)
    : PlayerFunction<PlayerRelationshipListRequest, PlayerRelationshipsResponse>(declaration)
{
    /// <summary>
    /// The condition becomes part of the SQL text, so it must be a constant and not request data.
    /// The join picks the other player: for caller B and row (A, B) that is A.
    /// </summary>
    private readonly string players = $"""
        FROM relationships JOIN accounts ON player = iif(first = $1, second, first)
        WHERE $1 IN (first, second) AND {condition}
        """;

    public override FrameTask<PlayerRelationshipsResponse> Run(Call call, PlayerRelationshipListRequest request)
    {
        var caller = call.Player.TitlePlayerId;
        // The count ignores the continuation token and page size, so it covers all pages.
        var (rows, total) = call.World.Database.Read(sql => (
            PlayerPage.Read(sql, players, request, caller),
            sql.Count("SELECT count(*) " + players, caller)));
        return FrameTask<PlayerRelationshipsResponse>.FromResult(new()
        {
            TotalCount = (uint)total,
            RelationshipType = type,
            Relationships = [.. rows.Players.Select(row => new PlayerRelationshipDetail
            {
                TitlePlayerId = row.Id,
                DisplayName = row.Name,
                PlayerLevel = row.Level,
                OnlineStatus = call.World.StatusOf(row.Id),
            })],
            ContinuationToken = rows.ContinuationToken,
        });
    }
}
