namespace Trailvex.Server;

/// <summary>One page of a list of players, by name and then by id.</summary>
/// <param name="ContinuationToken">The key of the last row; null on the last page.</param>
internal sealed record PlayerPage(IReadOnlyList<PlayerPage.Row> Players, string? ContinuationToken)
{
    private const string Key = "coalesce(folded_name, '') || char(10) || player";

    /// <param name="players">The tables and the condition that choose the players; $1 is the caller, $2 the fragment.</param>
    public static PlayerPage Read(Sql sql, string players, PlayerRelationshipListRequest request, string caller, string? fragment = null)
    {
        var rows = sql.Query(
            $"SELECT player, name, level, {Key} {players} AND {Key} > $3 ORDER BY {Key} LIMIT $4",
            row => new Row(row.GetString(0), row.Text(1), (uint)row.GetInt32(2), row.GetString(3)),
            caller, fragment, request.ContinuationToken ?? "", request.PageSize + 1L);
        var page = rows.Take((int)request.PageSize).ToList();
        return new(page, rows.Count > page.Count ? page[^1].SortKey : null);
    }

    public sealed record Row(string Id, string? Name, uint Level, string SortKey);
}
