/*
 * Reads the key-value data stored for the caller or another player, optionally narrowed to
 * requested keys. The query already drops private entries of other players, and the filter after
 * it applies the key list and hides the last-match entry when there is no match to return to.
 */
namespace Trailvex.Server;

internal sealed class GetUserData() : PlayerFunction<GetUserDataRequest, GetUserDataResult>("GetUserData")
{
    /// <summary>Until the time under this key, the client offers to return to the player's last match.</summary>
    private const string LastMatchEndKey = "LastMatchEstimatedEndTimestamp";

    public override FrameTask<GetUserDataResult> Run(Call call, GetUserDataRequest request)
    {
        var isOwn = string.IsNullOrEmpty(request.PlayFabId) || request.PlayFabId == call.Player.MasterAccountId;
        var owner = isOwn ? call.Player.TitlePlayerId : call.World.FindPlayer(request.PlayFabId!, call.Player.TitlePlayerId);
        // Null hides nothing, since no key equals null. Otherwise the entry is left out even if
        // its key was requested by name.
        var hidden = call.World.Matches.CanReturn(owner) ? null : LastMatchEndKey;
        // An absent key list returns all visible entries, while an empty list returns none.
        return FrameTask<GetUserDataResult>.FromResult(call.World.Database.Read(sql => new GetUserDataResult
        {
            DataVersion = (uint)sql.Count("SELECT data_version FROM accounts WHERE player = $1", owner),
            Data = sql.Query(
                "SELECT key, value, public, updated FROM user_data WHERE player = $1 AND (public OR $2)",
                row => (Key: row.GetString(0), Record: new UserDataRecord
                {
                    Value = row.GetString(1),
                    Permission = row.GetBoolean(2) ? UserDataPermission.Public : UserDataPermission.Private,
                    LastUpdated = row.Time(3).UtcDateTime,
                }),
                owner, isOwn)
                .Where(entry => entry.Key != hidden && (request.Keys is null || request.Keys.Contains(entry.Key)))
                .ToDictionary(entry => entry.Key, entry => entry.Record),
        }));
    }
}
