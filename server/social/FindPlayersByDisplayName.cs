/*
 * Searches accounts by a fragment of the display name and answers one page of matches. Run folds
 * the fragment, PlayerPage reads the page with the SQL in Players, and each row then gets its
 * relationship and online status from lookups of its own.
 */
namespace Trailvex.Server;

internal sealed class FindPlayersByDisplayName()
    : PlayerFunction<FindPlayerByDisplayNameRequest, FindPlayerByDisplayNameResponse>(SocialFunctions.FindPlayersByDisplayName)
{
    private const int ShortestFragment = 3;

    /// <summary>
    /// Pairs are stored with the smaller id first, so min and max find the row from either side.
    /// The iif picks the other player's block flag: for caller B and row (A, B) that is
    /// first_blocks. Without a row the flag is null, and coalesce keeps such strangers in the
    /// result.
    /// </summary>
    private const string Players = """
        FROM accounts LEFT JOIN relationships ON first = min(player, $1) AND second = max(player, $1)
        WHERE player <> $1 AND instr(folded_name, $2) AND NOT coalesce(iif(first = $1, second_blocks, first_blocks), false)
        """;

    public override FrameTask<FindPlayerByDisplayNameResponse> Run(Call call, FindPlayerByDisplayNameRequest request)
    {
        var fragment = DisplayNames.Fold(request.DisplayNameFragment?.Trim())!;
        // Two characters get an empty page, not an error.
        if (fragment.Length < ShortestFragment)
            return FrameTask<FindPlayerByDisplayNameResponse>.FromResult(new());

        var caller = call.Player.TitlePlayerId;
        var page = call.World.Database.Read(sql => PlayerPage.Read(sql, Players, request, caller, fragment));
        return FrameTask<FindPlayerByDisplayNameResponse>.FromResult(new()
        {
            PlayerRelationshipResponses = [.. page.Players.Select(row =>
            {
                var relation = call.World.Relationships.Between(caller, row.Id);
                return new FindPlayerByDisplayNameRelationshipResponse
                {
                    TitlePlayerId = row.Id,
                    DisplayName = row.Name,
                    PlayerLevel = row.Level,
                    OnlineStatus = call.World.StatusOf(row.Id),
                    RelationshipType = relation.Type,
                    StartedByOtherPlayer = relation.IsStartedByOther,
                };
            })],
            ContinuationToken = page.ContinuationToken,
        });
    }
}
