/*
 * Requests a recovery mail; a malformed address is refused, but an unknown one gets the same empty
 * result as a known one.
 */
namespace Trailvex.Server;

internal sealed class SendAccountRecoveryEmail()
    : OpenFunction<SendAccountRecoveryEmailRequest, SendAccountRecoveryEmailResult>("SendAccountRecoveryEmail")
{
    public override Task<SendAccountRecoveryEmailResult> Run(Visitor visitor, SendAccountRecoveryEmailRequest request)
    {
        Recovery.Send(visitor, EmailAddresses.Check(request.Email));
        return Task.FromResult(new SendAccountRecoveryEmailResult());
    }
}
