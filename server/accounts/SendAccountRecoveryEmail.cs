namespace Trailvex.Server;

[ClientOperation("SendAccountRecoveryEmail")]
internal sealed class SendAccountRecoveryEmail : IOpenFunction<SendAccountRecoveryEmailRequest, SendAccountRecoveryEmailResult>
{
    public Task<SendAccountRecoveryEmailResult> Run(Visitor visitor, SendAccountRecoveryEmailRequest request)
    {
        Recovery.Send(visitor, EmailAddresses.Check(request.Email));
        return Task.FromResult(new SendAccountRecoveryEmailResult());
    }
}
