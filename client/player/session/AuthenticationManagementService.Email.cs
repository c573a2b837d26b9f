namespace Trailvex.Client;

// The mails of an account.
public partial class AuthenticationManagementService
{
    public async FrameTask RegisterEmailAndPassword(string? sessionTicket, string emailAddress, string password, string? displayName)
    {
        log.Debug("Attempting to register email and password.");
        var request = new RegisterEmailAndPasswordRequest
        {
            SessionTicket = sessionTicket,
            EmailAddress = emailAddress,
            Password = password,
            DisplayName = displayName,
        };
        await CallFunction<RegisterEmailAndPasswordResponse>("RegisterEmailAndPassword", request, nameInErrors: "ExecuteFunctionAsync:RegisterEmailAndPassword");
    }

    public async FrameTask SendAccountVerificationEmailToLoginEmail(string? sessionTicket)
    {
        log.Debug("Attempting to request an email to be sent to verify player login email.");
        var request = new SendVerificationEmailRequest { SessionTicket = sessionTicket };
        await CallFunction<SendVerificationEmailResponse>(
            "SendAccountVerificationEmail", request, nameInErrors: "ExecuteFunctionAsync:SendAccountVerificationEmailToLoginEmail");
    }

    /// <summary>None when no account has this address: nobody may learn that.</summary>
    public async FrameTask<SendAccountRecoveryEmailResult?> SendAccountRecoveryEmail(string emailAddress, string emailTemplateId)
    {
        log.Debug("Sending request to send an account recovery email to the specified email address.");
        var answer = await KelvadiPlayFabAPI.SendAccountRecoveryEmail(new()
        {
            Email = emailAddress,
            EmailTemplateId = emailTemplateId,
            TitleId = PlayFabSettings.TitleId,
        });
        return ShouldSwallow(answer.Error?.Error) ? null : ResultOrThrow("SendAccountRecoveryEmail", answer);
    }

    private static bool ShouldSwallow(PlayFabErrorCode? code) => code == PlayFabErrorCode.AccountNotFound;
}
