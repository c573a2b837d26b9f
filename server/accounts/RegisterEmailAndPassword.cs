/*
 * Gives the caller's account an email login, and a display name if one was sent, then starts the
 * verification.
 */
namespace Trailvex.Server;

internal sealed class RegisterEmailAndPassword()
    : RoomFunction<RegisterEmailAndPasswordRequest, RegisterEmailAndPasswordResponse>(AccountFunctions.RegisterEmailAndPassword)
{
    public override async Task<RegisterEmailAndPasswordResponse> Run(Caller caller, RegisterEmailAndPasswordRequest request)
    {
        caller.World.Sessions.CheckOwn(request.SessionTicket, caller.TitlePlayerId);
        var address = EmailAddresses.Check(request.EmailAddress);
        // Hashed before the player's turn begins, since it is slow and would hold that turn up.
        var password = await caller.World.Passwords.Hash(request.Password);
        await caller.World.Players.Use(caller.TitlePlayerId, call =>
        {
            if (!string.IsNullOrWhiteSpace(request.DisplayName))
                call.Player.Account.DisplayName = DisplayNames.Check(call.Sql, request.DisplayName, caller.TitlePlayerId);
            // Leaves out the player's own row, so this check lets them register the same address
            // again, for example with another password.
            if (call.Sql.Count("SELECT count(*) FROM logins WHERE email = $1 AND player <> $2", address, caller.TitlePlayerId) > 0)
                throw new Refusal(PlayFabErrorCode.EmailAddressNotAvailable, "Email address not available.");
            call.Player.Account.SetLogin(address, password);
            return FrameTask.CompletedTask;
        });
        await Verification.Send(caller);
        return new();
    }
}
