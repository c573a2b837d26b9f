/*
 * Creates, checks and consumes tokens in mail_tokens, which stores their hashes; the plain token
 * is only returned to the caller. A token works for one purpose and until it expires. Take deletes
 * and reads the row in one statement, so of two simultaneous uses only one succeeds.
 */
namespace Trailvex.Server;

/// <summary>The single-use tokens of the links in mails.</summary>
internal static class MailTokens
{
    public static string Create(ServerWorld world, string titlePlayerId, string purpose, string address, TimeSpan life)
    {
        var token = Secrets.NewToken();
        world.Database.Write(sql =>
        {
            // Removes expired tokens of all players, and this player's earlier ones for the same
            // purpose, so that only the newest link works.
            sql.Execute("DELETE FROM mail_tokens WHERE expires < $1 OR (player = $2 AND purpose = $3)", world.Now, titlePlayerId, purpose);
            return sql.Execute(
                "INSERT INTO mail_tokens (token, player, purpose, address, sent, expires) VALUES ($1, $2, $3, $4, $5, $6)",
                Secrets.Hash(token), titlePlayerId, purpose, address, world.Now, world.Now + life);
        });
        return token;
    }

    /// <summary>
    /// Leaves the token in place, so true is no promise that a later Take succeeds.
    /// </summary>
    public static bool IsValid(ServerWorld world, string purpose, string? token) => world.Database.Read(sql => sql.Count(
        "SELECT count(*) FROM mail_tokens WHERE token = $1 AND purpose = $2 AND expires > $3", Secrets.Hash(token ?? ""), purpose, world.Now)) > 0;

    /// <summary>Consumes a token and returns its player and the address it was sent to; null for an invalid one.</summary>
    public static (string Player, string Address)? Take(ServerWorld world, string purpose, string? token) => world.Database.Write(sql => sql.First(
        "DELETE FROM mail_tokens WHERE token = $1 AND purpose = $2 AND expires > $3 RETURNING player, address",
        row => ((string, string)?)(row.GetString(0), row.GetString(1)),
        Secrets.Hash(token ?? ""), purpose, world.Now));
}
