namespace Trailvex.Server;

/// <summary>Verifies a player's email address by mail.</summary>
internal static class Verification
{
    private const string Purpose = "verify";
    private static readonly TimeSpan tokenLife = TimeSpan.FromHours(48);

    /// <summary>Sends the mail at most once a minute, and only while the address is unconfirmed.</summary>
    public static async Task Send(Caller caller)
    {
        var (world, titlePlayerId, reachedAt) = caller;
        var address = await world.Players.Use(titlePlayerId, call =>
        {
            var account = call.Player.Account;
            var isDue = account is { ContactEmail: not null, ContactStatus: not EmailVerificationStatus.Confirmed }
                && world.VerificationMails.TryTake(titlePlayerId);
            if (isDue)
                account.ContactStatus = EmailVerificationStatus.Pending;
            return FrameTask<string?>.FromResult(isDue ? account.ContactEmail : null);
        });
        if (address is null)
            return;
        var link = world.LinkTo("/mail/verify", MailTokens.Create(world, titlePlayerId, Purpose, address, tokenLife), reachedAt);
        world.Mail.Send(() => new(address, "Confirm your address", $"""
            Hello!

            Please confirm that this address is yours:
            {link}

            Keep the valley moving.
            """, link));
    }

    /// <summary>False when the link has expired, was used, or is for an address that the player no longer has.</summary>
    public static async Task<bool> Confirm(ServerWorld world, string? token)
    {
        if (MailTokens.Take(world, Purpose, token) is not var (player, address))
            return false;
        return await world.Players.Use(player, call =>
        {
            var isCurrent = call.Player.Account.ContactEmail == address;
            if (isCurrent)
                call.Player.Account.ContactStatus = EmailVerificationStatus.Confirmed;
            return FrameTask<bool>.FromResult(isCurrent);
        });
    }
}
