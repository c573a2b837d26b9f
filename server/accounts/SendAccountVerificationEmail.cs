/*
 * Starts a verification mail for the calling player, after CheckOwn has accepted the request's
 * session ticket for that player's id.
 */
namespace Trailvex.Server;

internal sealed class SendAccountVerificationEmail()
    : RoomFunction<SendVerificationEmailRequest, SendVerificationEmailResponse>(AccountFunctions.SendAccountVerificationEmail)
{
    public override async Task<SendVerificationEmailResponse> Run(Caller caller, SendVerificationEmailRequest request)
    {
        caller.World.Sessions.CheckOwn(request.SessionTicket, caller.TitlePlayerId);
        await Verification.Send(caller);
        return new();
    }
}
