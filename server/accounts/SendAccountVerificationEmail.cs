namespace Trailvex.Server;

[CloudFunction("SendAccountVerificationEmail")]
internal sealed class SendAccountVerificationEmail : IRoomFunction<SendVerificationEmailRequest, SendVerificationEmailResponse>
{
    public async Task<SendVerificationEmailResponse> Run(Caller caller, SendVerificationEmailRequest request)
    {
        caller.World.Sessions.CheckOwn(request.SessionTicket, caller.TitlePlayerId);
        await Verification.Send(caller.World, caller.TitlePlayerId);
        return new();
    }
}
