/*
 * Applies a player's batch of key-value writes and removals to the user_data table and answers
 * with the account's increased data version. The batch passes a per-player rate limit and size
 * checks before any SQL runs. Removals come before writes, and the key limit is checked on the
 * rows that result. When the client gives up its last match, the match stored until then is
 * abandoned for the player.
 */
namespace Trailvex.Server;

internal sealed class UpdateUserData() : PlayerFunction<UpdateUserDataRequest, UpdateUserDataResult>("UpdateUserData")
{
    private const int LongestKey = 64;
    private const int LongestValue = 32 * 1024;
    private const int MostKeys = 100;

    /// <summary>The client keeps the match that it may return to under this key, and empties it when it is done with that match.</summary>
    private const string LastMatchKey = "LastMatchID";

    public override bool IsAskedOnce => true;

    public override FrameTask<UpdateUserDataResult> Run(Call call, UpdateUserDataRequest request)
    {
        var player = call.Player.TitlePlayerId;
        if (!call.World.UserDataWrites.TryTake(player, out var wait))
            throw new Refusal(PlayFabErrorCode.DataUpdateRateExceeded, "Too many writes.") { RetryAfter = wait };
        var data = request.Data ?? [];
        // Lengths are in UTF-16 units, not bytes. A null value passes, because its comparison is
        // false; it asks for a removal.
        if (data.Any(entry => entry.Key.Length is 0 or > LongestKey || entry.Value?.Length > LongestValue))
            throw new Refusal(PlayFabErrorCode.InvalidParams, "Invalid user data.");

        // Read before the deletes and writes below, which may replace the stored match id.
        var leftMatch = data.GetValueOrDefault(LastMatchKey) == ""
            ? call.Sql.First("SELECT value FROM user_data WHERE player = $1 AND key = $2", row => row.GetString(0), player, LastMatchKey)
            : null;
        // A null value removes its key just as KeysToRemove does. A key that is both listed there
        // and given a value ends up stored, since the writes follow.
        foreach (var key in data.Where(entry => entry.Value is null).Select(entry => entry.Key).Concat(request.KeysToRemove ?? []))
            call.Sql.Execute("DELETE FROM user_data WHERE player = $1 AND key = $2", player, key);
        foreach (var (key, value) in data.Where(entry => entry.Value is not null))
            call.Sql.Execute(
                "INSERT OR REPLACE INTO user_data (player, key, value, public, updated) VALUES ($1, $2, $3, $4, $5)",
                player, key, value, request.Permission == UserDataPermission.Public, call.Now);
        // Counts the outcome, so a player with 100 keys can still replace one, or remove one and
        // add another in the same request.
        if (call.Sql.Count("SELECT count(*) FROM user_data WHERE player = $1", player) > MostKeys)
            throw new Refusal(PlayFabErrorCode.InvalidParams, "Too many keys.");
        var version = call.Sql.Count("UPDATE accounts SET data_version = data_version + 1 WHERE player = $1 RETURNING data_version", player);
        if (leftMatch != null)
            call.World.Matches.Abandon(player, leftMatch).Forget();
        return FrameTask<UpdateUserDataResult>.FromResult(new() { DataVersion = (uint)version });
    }
}
