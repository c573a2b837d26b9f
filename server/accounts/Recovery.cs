namespace Trailvex.Server;

/// <summary>Password recovery by mail.</summary>
internal static class Recovery
{
    private const string Purpose = "recover";
    private static readonly TimeSpan tokenLife = TimeSpan.FromHours(1);

    /// <summary>Doesn't reveal whether the address has an account: the mail is built after the response. Nothing is stored for an unknown address.</summary>
    public static void Send(Visitor visitor, string address)
    {
        var world = visitor.World;
        var player = world.Database.Read(sql => sql.First("SELECT player FROM logins WHERE email = $1", row => row.GetString(0), address));
        if (player is not null && world.RecoveryMails.TryTake(address))
            world.Mail.Send(() => Write(visitor, player, address));
    }

    /// <summary>False when the link has expired, was used, or was sent to an address that is no longer the account's login.</summary>
    public static async Task<bool> SetPassword(ServerWorld world, string? token, string? password)
    {
        if (!MailTokens.IsValid(world, Purpose, token))
            return false;
        var hash = await world.Passwords.Hash(password);
        if (MailTokens.Take(world, Purpose, token) is not var (player, address))
            return false;
        var isCurrent = await world.Players.Use(player, call =>
        {
            var isCurrent = call.Player.Account.Email == address;
            if (isCurrent)
            {
                call.Player.Account.SetPassword(hash);
                AccountStore.ForgetDevices(call.Sql, player);
            }
            return FrameTask<bool>.FromResult(isCurrent);
        });
        if (isCurrent)
            world.Sessions.End(player);
        return isCurrent;
    }

    private static Mail Write(Visitor visitor, string player, string address)
    {
        var token = MailTokens.Create(visitor.World, player, Purpose, address, tokenLife);
        var link = visitor.World.LinkTo("/mail/recover", token, visitor.ReachedAt);
        return new(address, "Choose a new password", $"""
            Hello!

            Here you can choose a new password. The link works for an hour:
            {link}

            If it wasn't you who asked, there is nothing to do.
            """, link);
    }
}
