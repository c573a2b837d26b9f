using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Missions;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Player;

// Linking an e-mail address and a password, so that the account can be recovered.
public partial class AuthenticationManagementController
{
    private const string MissingSessionTicket = "missing session ticket";

    private static readonly TimeSpan repromptPause = TimeSpan.FromDays(7);

    private static string? titlePlayerIdLastShownEmailVerificationPrompt;

    public string SendAccountRecoveryEmailProdTemplateId = "SendAccountRecoveryEmailTemplate";
    public string SendAccountRecoveryEmailDevTemplateId = "SendAccountRecoveryEmailTemplate";

    /// <summary>Whether this player has seen the prompt since the program started.</summary>
    public bool HasPlayerBeenShownTheEmailVerificationPrompt =>
        titlePlayerIdLastShownEmailVerificationPrompt is { } player && player == TitlePlayerId;

    /// <summary>Stored in the user data, so it applies on every device.</summary>
    public bool HasPlayerBeenPromptedToRegisterBefore
    {
        get => CustomDataController.HasSeenRegistrationPrompt;
        set => CustomDataController.HasSeenRegistrationPrompt = value;
    }

    public bool DoesUserNeedToBePromptedForEmailAndPasswordNow => OskelPlayerPrefs.NextEmailAndPasswordRepromptTime < Time.Now;

    public static FrameTask StaticSendEmailAddressVerificationEmail() => Instance.SendEmailAddressVerificationEmail();

    public static bool IsProd() => BootstrapperController.Instance.IsUsingProd;

    /// <summary>Registers the player's account. A lost session cancels the task and logs out.</summary>
    /// <param name="displayName">Null keeps the name.</param>
    public async FrameTask LinkEmailAddressAndPasswordToAccount(string emailAddress, string password, string? displayName)
    {
        if (Login is not { } login)
            throw new UnhandledGameStateException("Cannot link email and password to account when not logged in.");

        await InSession(AuthenticationManagementService.Instance.RegisterEmailAndPassword(SessionTicket, emailAddress, password, displayName));
        var info = login.InfoResultPayload ??= new();
        info.AccountInfo ??= new();
        info.AccountInfo.PrivateInfo ??= new();
        info.AccountInfo.PrivateInfo.Email = emailAddress;
        QuestController.Instance.DidPlayerActionDirtiedQuests = true;
        OskelPlayerPrefs.NextEmailAndPasswordRepromptTime = null;
        DataStore.Set(DataStoreAccountHasEmailAndPasswordPath, true);
        if (!string.IsNullOrWhiteSpace(displayName))
            KeepDisplayName(displayName.Trim().Normalize()); // as the service stores it
    }

    /// <summary>Resends the verification e-mail. A lost session cancels the task and logs out.</summary>
    public async FrameTask SendEmailAddressVerificationEmail()
    {
        if (Login == null)
            throw new UnhandledGameStateException("Cannot request to send validation email when not logged in.");
        if (!AccountHasEmailAndPassword)
            throw new UnhandledGameStateException(
                "Cannot request to send validation email when there is no email and password linked to the player's account yet!");

        await InSession(AuthenticationManagementService.Instance.SendAccountVerificationEmailToLoginEmail(SessionTicket));
    }

    /// <summary>Requests a password reset e-mail. The player is not told whether the address has an account.</summary>
    public async FrameTask<SendAccountRecoveryEmailResult?> SendAccountRecoveryEmailAsync(string emailAddress)
    {
        log.Info($"Requesting password reset for {Mask(emailAddress)}");
        try
        {
            var answer = await AuthenticationService.SendAccountRecoveryEmail(emailAddress, GetTemplateIdForEnvironment());
            log.Info("Password recovery email was sent to requested email address.");
            return answer;
        }
        catch (RequestErrorException e)
        {
            log.Error($"An RequestErrorException occurred while sending password recovery email: {e}");
            throw;
        }
    }

    public string GetTemplateIdForEnvironment() => IsProd() ? SendAccountRecoveryEmailProdTemplateId : SendAccountRecoveryEmailDevTemplateId;

    public void PlayerHasSeenEmailVerificationPrompt() => titlePlayerIdLastShownEmailVerificationPrompt = TitlePlayerId;
    public void ResetPlayerHasSeenEmailVerificationPrompt() => titlePlayerIdLastShownEmailVerificationPrompt = null;

    /// <summary>Postpones the next registration prompt, or clears it for a registered player.</summary>
    public void UpdateLinkAccountRepromptDate() =>
        OskelPlayerPrefs.NextEmailAndPasswordRepromptTime = AccountHasEmailAndPassword ? null : Time.Now + repromptPause;

    private async FrameTask InSession(FrameTask request)
    {
        try
        {
            await request;
        }
        catch (RequestErrorException e) when (IsSessionLost(e))
        {
            LogoutAndRestartAsync(forcedLogout: true).Forget();
            throw new OperationCanceledException("The session is lost.", e);
        }
    }

    private static bool IsSessionLost(RequestErrorException e) => e.ErrorCode switch
    {
        PlayFabErrorCode.InvalidSessionTicket or PlayFabErrorCode.AccountBanned => true,
        PlayFabErrorCode.InvalidParams => e.Message.Equals(MissingSessionTicket, StringComparison.OrdinalIgnoreCase),
        _ => false,
    };

    /// <summary>Masks an address for the log, since log files are shared by e-mail.</summary>
    private static string Mask(string emailAddress)
    {
        var at = emailAddress.LastIndexOf('@');
        return at < 1 ? "***" : $"{emailAddress[0]}***{emailAddress[at..]}";
    }
}
