/*
 * Resets a password in two steps joined by a mailed token. Send looks up the login in the
 * background and mails a link with a token made for the player and address; SetPassword later
 * takes that token, stores the new hash and ends the player's sessions.
 */
namespace Trailvex.Server;

/// <summary>Gives a player who has forgotten his password a new one.</summary>
internal static class Recovery
{
    /// <summary>
    /// Create and Take must be given the same purpose.
    /// </summary>
    private const string Purpose = "recover";
    /// <summary>
    /// The mail's text says "an hour", so change both together.
    /// </summary>
    private static readonly TimeSpan TokenLife = TimeSpan.FromHours(1);

    /// <summary>Tells nobody whether the address has an account: the mail is written after the answer.</summary>
    public static void Send(ServerWorld world, string address)
    {
        if (world.RecoveryMails.TryTake(address))
            Task.Run(() => SendToOwner(world, address)).Forget();
    }

    public static async Task<bool> SetPassword(ServerWorld world, string? token, string? password)
    {
        // Hashed before the token is taken: if hashing throws, the token hasn't been touched.
        var hash = Passwords.Hash(password);
        if (MailTokens.Take(world, Purpose, token) is not var (player, address))
            return false;
        // The login gets the address from the token, not one from the request.
        await world.Players.Use(player, call =>
        {
            call.Player.Account.SetLogin(address, hash);
            return FrameTask.CompletedTask;
        });
        world.Sessions.End(player);
        return true;
    }

    private static void SendToOwner(ServerWorld world, string address)
    {
        if (world.Database.Read(sql => sql.First("SELECT player FROM logins WHERE email = $1", row => row.GetString(0), address)) is not { } player)
            return;
        var token = MailTokens.Create(world, player, Purpose, address, TokenLife);
        world.Mail.Send(address, "Choose a new password", $"Hello!\n\nHere you can choose a new password. The link works for an hour:\n{world.LinkTo("/mail/recover", token)}\n\nIf it wasn't you who asked, there is nothing to do.\n");
    }
}
