/*
 * Logs in by device id or by e-mail and password, then brings the account, the data store and the
 * device preferences in line with the new session. Both logins store the answer in the static
 * Login, wait for CompleteAccount and only then publish through UpdatePlayerPrefsAndDataStore.
 * TryLoginUsingInputFields wraps the e-mail login and turns a RequestErrorException into an
 * ETryLoginResult. Logout uses the same publishing method with Login set to null.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Player;

// The login methods and the steps that follow every login.
public partial class AuthenticationManagementController
{
    /// <summary>
    /// The paths below append their own period and name to this prefix; Check reports a prefix that
    /// is too short or ends with a period.
    /// </summary>
    public const string DataStoreBasePath = "authentication.session.current";
    public const string DataStoreLoginObjectPath = DataStoreBasePath + ".LoginObject";
    public const string DataStoreMasterAccountIdPath = DataStoreBasePath + ".MasterAccountId";
    public const string DataStoreTitlePlayerIdPath = DataStoreBasePath + ".TitlePlayerId";
    public const string DataStoreEntityTokenPath = DataStoreBasePath + ".EntityToken";
    public const string DataStoreSessionTicketPath = DataStoreBasePath + ".SessionTicket";
    public const string DataStoreAccountHasEmailAndPasswordPath = DataStoreBasePath + ".AccountHasEmailAndPassword";
    public const string DataStoreDisplayNamePath = DataStoreBasePath + ".DisplayName";

    /// <summary>Logs in with the device id; the first login creates the account.</summary>
    public async FrameTask LoginWithDeviceId()
    {
        log.Info("Attempting to log in with device id.");
        // Has to be set before CompleteAccount, whose device check reads the account info from
        // Login.
        Login = await AuthenticationService.LoginWithDeviceId();
        lastLoginIdentityProvider = LoginIdentityProvider.AndroidDevice;
        await CompleteAccount();
        log.Info($"Successfully logged in as {DisplayName} using device id.");
        // Comes last, so if completing the account throws, the data store and preferences keep
        // their earlier values.
        UpdatePlayerPrefsAndDataStore();
    }

    /// <summary>Logs in to a registered account. From then on this device belongs to it.</summary>
    public async FrameTask LoginWithEmailAndPassword(string emailAddress, string password)
    {
        log.Info("Attempting to log in with email address and password.");
        try
        {
            Login = await AuthenticationService.LoginWithEmailAndPassword(emailAddress, password);
            lastLoginIdentityProvider = LoginIdentityProvider.PlayFab;
        }
        catch (Exception e) when (e is not RequestErrorException)
        {
            // Only unexpected exceptions are logged here. The filter lets a RequestErrorException
            // pass, so that TryLoginUsingInputFields can translate it.
            log.Error($"An unexpected error occurred: {e.Message}");
            throw;
        }

        await CompleteAccount();
        log.Info($"Successfully logged in as {DisplayName} using email address and password.");
        UpdatePlayerPrefsAndDataStore();
    }

    /// <summary>Logs in from the e-mail and password fields; a rejection is returned, not thrown.</summary>
    public static async FrameTask<ETryLoginResult> TryLoginUsingInputFields(TextInput emailInput, TextInput passwordInput)
    {
        // Covers the steps after the login as well: a RequestErrorException from linking the
        // device is also returned as a failure. Other exceptions still reach the caller.
        try
        {
            await Instance.LoginWithEmailAndPassword(emailInput.Text, passwordInput.Text);
            return ETryLoginResult.Success;
        }
        catch (RequestErrorException e)
        {
            return Instance.GetLoginFailureReason(e);
        }
    }

    /// <summary>
    /// The code InvalidEmailOrPassword leaves open which field was wrong, so the message decides:
    /// "password" anywhere in it, in any letter case, gives PasswordIncorrect, otherwise
    /// EmailNotFound. The result therefore depends on the wording of the backend.
    /// </summary>
    public ETryLoginResult GetLoginFailureReason(RequestErrorException e) => e.ErrorCode switch
    {
        PlayFabErrorCode.AccountNotFound => ETryLoginResult.AccountNotFound,
        PlayFabErrorCode.InvalidEmailAddress => ETryLoginResult.EmailNotFound,
        PlayFabErrorCode.InvalidEmailOrPassword => e.Message.Contains("password", StringComparison.OrdinalIgnoreCase)
            ? ETryLoginResult.PasswordIncorrect
            : ETryLoginResult.EmailNotFound,
        _ => ETryLoginResult.UnknownError,
    };

    /// <summary>
    /// With nobody logged in, this sets the paths to null and the e-mail flag to false.
    /// </summary>
    public void InitDatastoreValuesIfNecessary() => UpdatePlayerPrefsAndDataStore();

    /// <summary>Writes the session to the data store and the device preferences. The preferences keep the last player after a logout.</summary>
    public void UpdatePlayerPrefsAndDataStore()
    {
        // Read before LastPlayerTitleID is overwritten below; the last condition compares the new
        // player with this one.
        var previousPlayer = OskelPlayerPrefs.LastPlayerTitleID;
        DataStore.Set(DataStoreLoginObjectPath, Login);
        DataStore.Set(DataStoreMasterAccountIdPath, MasterAccountId);
        DataStore.Set(DataStoreTitlePlayerIdPath, TitlePlayerId);
        DataStore.Set(DataStoreEntityTokenPath, EntityToken);
        DataStore.Set(DataStoreSessionTicketPath, SessionTicket);
        DataStore.Set(DataStoreAccountHasEmailAndPasswordPath, AccountHasEmailAndPassword);
        DataStore.Set(DataStoreDisplayNamePath, DisplayName);
        if (Login == null)
            return;

        OskelPlayerPrefs.LastPlayerTitleID = TitlePlayerId!;
        OskelPlayerPrefs.HasEverLoggedIn = true;
        // A registered account needs no prompt, so its time is removed. Otherwise the prompt
        // becomes due now if no time is set or another player has logged in; the same player
        // logging in again keeps the time already set.
        if (AccountHasEmailAndPassword)
            OskelPlayerPrefs.NextEmailAndPasswordRepromptTime = null;
        else if (OskelPlayerPrefs.NextEmailAndPasswordRepromptTime == null || TitlePlayerId != previousPlayer)
            OskelPlayerPrefs.NextEmailAndPasswordRepromptTime = Time.Now;
    }

    /// <summary>Binds this device to the account, also when it belonged to another one.</summary>
    public async FrameTask BindDeviceIdToTheAccountIfNotAlreadyBound()
    {
        if (DoesThisDeviceNeedToBeBoundToTheAccount())
            await AuthenticationService.BindDeviceIdToCurrentAccount();
    }

    public bool DoesThisDeviceNeedToBeBoundToTheAccount()
    {
        // Missing information counts as not bound: without a session or device info the chain ends
        // in null, which differs from the phone's id. The answer rests on what the login returned,
        // and linking the device doesn't update that.
        var account = Login?.InfoResultPayload?.AccountInfo;
        var boundDevice = AuthenticationManagementService.IsIos ? account?.IosDeviceInfo?.IosDeviceId : account?.AndroidDeviceInfo?.AndroidDeviceId;
        return Device.Phone.Id != boundDevice;
    }

    /// <summary>
    /// Both tasks are started before either is awaited, so neither can rely on the other's result.
    /// </summary>
    private FrameTask CompleteAccount() =>
        FrameTask.WhenAll(SetDefaultDisplayNameIfNoneHasBeenSetAlready(), BindDeviceIdToTheAccountIfNotAlreadyBound());
}
