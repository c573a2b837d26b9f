/*
 * Registers an e-mail address with a password, and requests verification and recovery e-mails.
 * Registration and verification run as backend functions, which learn the account from the session
 * ticket in their arguments and whose answers are checked by ThrowIfExecuteFunctionErrorResult.
 * Recovery is a direct PlayFab call that needs only an address, and its answer goes through
 * ResultOrThrow.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Player;

// The e-mail calls of an account.
public partial class AuthenticationManagementService
{
    /// <summary>
    /// A normal return means success. The stored Login isn't touched, so AccountHasEmailAndPassword
    /// doesn't become true through this call alone.
    /// </summary>
    public async FrameTask RegisterEmailAndPassword(string? sessionTicket, string emailAddress, string password, string? displayName)
    {
        log.Debug("Attempting to register email and password.");
        var answer = await KelvadiPlayFabAPI.ExecuteFunctionAsync(AccountFunctions.RegisterEmailAndPassword.With(new()
        {
            SessionTicket = sessionTicket,
            EmailAddress = emailAddress,
            Password = password,
            DisplayName = displayName,
        }));
        ThrowIfExecuteFunctionErrorResult<RegisterEmailAndPasswordResponse>("RegisterEmailAndPassword", answer);
    }

    public async FrameTask SendAccountVerificationEmailToLoginEmail(string? sessionTicket)
    {
        log.Debug("Attempting to request an email to be sent to verify player login email.");
        var answer = await KelvadiPlayFabAPI.ExecuteFunctionAsync(AccountFunctions.SendAccountVerificationEmail.With(new() { SessionTicket = sessionTicket }));
        ThrowIfExecuteFunctionErrorResult<SendVerificationEmailResponse>("SendAccountVerificationEmailToLoginEmail", answer);
    }

    /// <summary>Null when no account has this address. That is not an error, so that the player can't learn it.</summary>
    public async FrameTask<SendAccountRecoveryEmailResult?> SendAccountRecoveryEmail(string emailAddress, string emailTemplateId)
    {
        log.Debug("Sending request to send an account recovery email to the specified email address.");
        var answer = await KelvadiPlayFabAPI.SendAccountRecoveryEmail(new()
        {
            Email = emailAddress,
            EmailTemplateId = emailTemplateId,
            TitleId = PlayFabSettings.TitleId,
        });
        // The test comes first because ResultOrThrow would throw for the unknown address too. On
        // success Error is null, nothing is swallowed and the result is returned.
        return ShouldSwallow(answer.Error?.Error) ? null : ResultOrThrow("SendAccountRecoveryEmail", answer);
    }

    public void ThrowIfExecuteFunctionErrorResult<T>(string functionName, PlayFabResult<ExecuteFunctionResult> playFabResult)
    {
        // T is the type the function's response is read as; the response itself is dropped, since
        // only the error matters to the callers.
        if (!playFabResult.TryGetFunctionResponse<T>(out _, out var error))
            LogErrorThenThrow(new($"ExecuteFunctionAsync:{functionName}", error));
    }

    /// <summary>
    /// A null code means there was no error and gives false.
    /// </summary>
    public static bool ShouldSwallow(PlayFabErrorCode? code) => code == PlayFabErrorCode.AccountNotFound;
}
