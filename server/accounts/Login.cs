/*
 * Completes a login once the player is known: starts a session, then records the login, runs
 * OnPlayerLogin and builds the result within the player's turn. It checks no credentials, so call
 * it only after they have been verified. Account details and profile are filled in only if the
 * request asked for them; a null info asks for neither.
 */
namespace Trailvex.Server;

/// <summary>The code shared by all login methods.</summary>
internal static class Login
{
    /// <summary>
    /// Sets only the expiry reported with the entity token, not the life of the session.
    /// </summary>
    private static readonly TimeSpan tokenLife = TimeSpan.FromHours(24);

    public static async Task<LoginResult> Finish(ServerWorld world, string player, bool isNew, GetPlayerCombinedInfoRequestParams? info)
    {
        var ticket = world.Sessions.Start(player);
        return await world.Players.Use(player, async call =>
        {
            call.Player.Ledger.Source = "Login";
            // Read before the next line overwrites it, so that the client gets the time of the
            // previous login.
            var lastLogin = call.Player.Account.LastLogin;
            call.Player.Account.LastLogin = call.Now;
            await call.Player.OnPlayerLogin();
            return new LoginResult
            {
                PlayFabId = call.Player.MasterAccountId,
                SessionTicket = ticket,
                NewlyCreated = isNew,
                LastLoginTime = isNew ? null : lastLogin.UtcDateTime,
                // Clients expect an entity token, but only the session ticket authorises calls.
                EntityToken = new()
                {
                    Entity = new() { Id = player, Type = "title_player_account" },
                    EntityToken = Secrets.NewToken(),
                    TokenExpiration = (call.Now + tokenLife).UtcDateTime,
                },
                InfoResultPayload = new()
                {
                    AccountInfo = info?.GetUserAccountInfo == true ? AccountInfoOf(call.Player) : null,
                    PlayerProfile = info?.GetPlayerProfile == true ? GetPlayerProfile.ProfileOf(call.Player, everythingOfOneself, isOwn: true) : null,
                },
            };
        });
    }

    /// <summary>
    /// Includes contact addresses, so use it only for a profile that goes to its own player.
    /// </summary>
    private static readonly PlayerProfileViewConstraints everythingOfOneself =
        new() { ShowDisplayName = true, ShowCreated = true, ShowLastLogin = true, ShowContactEmailAddresses = true, ShowTags = true };

    private static UserAccountInfo AccountInfoOf(ServerPlayer player) => new()
    {
        PlayFabId = player.MasterAccountId,
        Created = player.Account.Created.UtcDateTime,
        PrivateInfo = new() { Email = player.Account.Email },
    };
}
