/*
 * Turns callback-style PlayFab operations into calls that can be awaited and repeated after an
 * error. Each public wrapper names its operation, picks the delegate that performs it and hands
 * both to Run. Run wraps one attempt in a lambda and leaves it to RetryFromCommonError to start
 * it, and to start it again if needed. Most delegates come from PlayFabClientAPI, two from
 * PlayFabEventsAPI and the last five from PlayFabAdminAPI. The outcome, a result or an error,
 * comes back as a PlayFabResult, which the caller has to check, for instance through
 * GameService.ResultOrThrow. The wrappers keep no state, but a request object belongs to its call
 * until that has ended.
 */
namespace Trailvex.Client.Host;

// One async wrapper for each operation of the client API.
public static partial class KelvadiPlayFabAPI
{
    /// <summary>
    /// Build a new request for each event. HttpBackendTransport ties its X-Request-Id to the
    /// request object, so an object used twice carries the same id, and the service would take the
    /// second event for a repetition of the first.
    /// </summary>
    public static FrameTask<PlayFabResult<WriteEventResponse>> WritePlayerEventAsync(
        WriteClientPlayerEventRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<WriteClientPlayerEventRequest, WriteEventResponse>("WritePlayerEvent", PlayFabClientAPI.WritePlayerEvent, request, retryForever, additionalErrors);

    /// <summary>
    /// Shares its request and response types with WriteTelemetryEventsAsync, so the compiler would
    /// not notice if the two delegates were swapped. The name and the delegate have to be changed
    /// together.
    /// </summary>
    public static FrameTask<PlayFabResult<WriteEventsResponse>> WriteEventsAsync(
        WriteEventsRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<WriteEventsRequest, WriteEventsResponse>("WriteEvents", PlayFabEventsAPI.WriteEvents, request, retryForever, additionalErrors);

    public static FrameTask<PlayFabResult<WriteEventsResponse>> WriteTelemetryEventsAsync(
        WriteEventsRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<WriteEventsRequest, WriteEventsResponse>("WriteTelemetryEvents", PlayFabEventsAPI.WriteTelemetryEvents, request, retryForever, additionalErrors);

    /// <summary>
    /// The LoginResult carries the session ticket that BackendClient.Call sends with later calls.
    /// The ID in the request identifies the account, so a changed device ID leads to a different
    /// account or to an error.
    /// </summary>
    public static FrameTask<PlayFabResult<LoginResult>> LoginWithAndroidDeviceIDAsync(
        LoginWithAndroidDeviceIDRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<LoginWithAndroidDeviceIDRequest, LoginResult>(
            "LoginWithAndroidDeviceID", PlayFabClientAPI.LoginWithAndroidDeviceID, request, retryForever, additionalErrors);

    public static FrameTask<PlayFabResult<LoginResult>> LoginWithIOSDeviceIDAsync(
        LoginWithIOSDeviceIDRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<LoginWithIOSDeviceIDRequest, LoginResult>("LoginWithIOSDeviceID", PlayFabClientAPI.LoginWithIOSDeviceID, request, retryForever, additionalErrors);

    /// <summary>
    /// Runs the operation LoginWithEmailAddress; look for that name, not the method's, when
    /// following the call to the backend. The address is the one registered together with a
    /// password, as AddUsernamePasswordAsync does, not the contact address.
    /// </summary>
    public static FrameTask<PlayFabResult<LoginResult>> LoginWithEmailAndPasswordAsync(
        LoginWithEmailAddressRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<LoginWithEmailAddressRequest, LoginResult>(
            "LoginWithEmailAddress", PlayFabClientAPI.LoginWithEmailAddress, request, retryForever, additionalErrors);

    /// <summary>
    /// Without a connection HttpBackendTransport answers with ConnectionError before it sends
    /// anything, so a failed login doesn't mean that the service has rejected the ID.
    /// </summary>
    public static FrameTask<PlayFabResult<LoginResult>> LoginWithCustomIDAsync(
        LoginWithCustomIDRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<LoginWithCustomIDRequest, LoginResult>("LoginWithCustomID", PlayFabClientAPI.LoginWithCustomID, request, retryForever, additionalErrors);

    /// <summary>
    /// Ties the device ID to the account that is logged in now, so that
    /// LoginWithAndroidDeviceIDAsync finds this account later. It therefore has to follow a login
    /// to the account that shall keep the device.
    /// </summary>
    public static FrameTask<PlayFabResult<LinkAndroidDeviceIDResult>> LinkAndroidDeviceId(
        LinkAndroidDeviceIDRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<LinkAndroidDeviceIDRequest, LinkAndroidDeviceIDResult>(
            "LinkAndroidDeviceID", PlayFabClientAPI.LinkAndroidDeviceID, request, retryForever, additionalErrors);

    public static FrameTask<PlayFabResult<LinkIOSDeviceIDResult>> LinkIOSDeviceID(
        LinkIOSDeviceIDRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<LinkIOSDeviceIDRequest, LinkIOSDeviceIDResult>("LinkIOSDeviceID", PlayFabClientAPI.LinkIOSDeviceID, request, retryForever, additionalErrors);

    /// <summary>
    /// Afterwards a login with this device ID no longer reaches the account. A player without
    /// another way to log in, such as an email address and password, would lose access to it.
    /// </summary>
    public static FrameTask<PlayFabResult<UnlinkAndroidDeviceIDResult>> UnlinkAndroidDeviceId(
        UnlinkAndroidDeviceIDRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<UnlinkAndroidDeviceIDRequest, UnlinkAndroidDeviceIDResult>(
            "UnlinkAndroidDeviceID", PlayFabClientAPI.UnlinkAndroidDeviceID, request, retryForever, additionalErrors);

    public static FrameTask<PlayFabResult<UnlinkIOSDeviceIDResult>> UnlinkIOSDeviceID(
        UnlinkIOSDeviceIDRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<UnlinkIOSDeviceIDRequest, UnlinkIOSDeviceIDResult>(
            "UnlinkIOSDeviceID", PlayFabClientAPI.UnlinkIOSDeviceID, request, retryForever, additionalErrors);

    /// <summary>
    /// A name that the backend refuses comes back as an error inside the PlayFabResult. Check it
    /// before showing the new name as accepted.
    /// </summary>
    public static FrameTask<PlayFabResult<UpdateUserTitleDisplayNameResult>> UpdateUserTitleDisplayNameAsync(
        UpdateUserTitleDisplayNameRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<UpdateUserTitleDisplayNameRequest, UpdateUserTitleDisplayNameResult>(
            "UpdateUserTitleDisplayName", PlayFabClientAPI.UpdateUserTitleDisplayName, request, retryForever, additionalErrors);

    /// <summary>
    /// Sets only the address for contact. It gives the player no new way to log in;
    /// AddUsernamePasswordAsync does that.
    /// </summary>
    public static FrameTask<PlayFabResult<AddOrUpdateContactEmailResult>> AddOrUpdateContactEmailAsync(
        AddOrUpdateContactEmailRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<AddOrUpdateContactEmailRequest, AddOrUpdateContactEmailResult>(
            "AddOrUpdateContactEmail", PlayFabClientAPI.AddOrUpdateContactEmail, request, retryForever, additionalErrors);

    /// <summary>
    /// Adds credentials to the account that is logged in and creates no second one, so progress
    /// made under a device login is kept.
    /// </summary>
    public static FrameTask<PlayFabResult<AddUsernamePasswordResult>> AddUsernamePasswordAsync(
        AddUsernamePasswordRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<AddUsernamePasswordRequest, AddUsernamePasswordResult>(
            "AddUsernamePassword", PlayFabClientAPI.AddUsernamePassword, request, retryForever, additionalErrors);

    public static FrameTask<PlayFabResult<SendAccountRecoveryEmailResult>> SendAccountRecoveryEmail(
        SendAccountRecoveryEmailRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<SendAccountRecoveryEmailRequest, SendAccountRecoveryEmailResult>(
            "SendAccountRecoveryEmail", PlayFabClientAPI.SendAccountRecoveryEmail, request, retryForever, additionalErrors);

    public static FrameTask<PlayFabResult<GetPlayerProfileResult>> GetPlayerProfileAsync(
        GetPlayerProfileRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<GetPlayerProfileRequest, GetPlayerProfileResult>("GetPlayerProfile", PlayFabClientAPI.GetPlayerProfile, request, retryForever, additionalErrors);

    /// <summary>
    /// Codes in additionalErrors are compared as PlayFabErrorCode, not as HTTP status. If the
    /// answer has no usable JSON, HttpBackendTransport turns status 503 into
    /// CloudScriptAzureFunctionsHTTPRequestError and 404 into UnknownError.
    /// </summary>
    public static FrameTask<PlayFabResult<GetUserInventoryResult>> GetUserInventoryAsync(
        GetUserInventoryRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<GetUserInventoryRequest, GetUserInventoryResult>("GetUserInventory", PlayFabClientAPI.GetUserInventory, request, retryForever, additionalErrors);

    /// <summary>
    /// The name given to Run matches what BackendCall.Name derives from the path: in
    /// "client/GetUserData" the slash is at index 6, so the slice from 7 on gives "GetUserData".
    /// </summary>
    public static FrameTask<PlayFabResult<GetUserDataResult>> GetUserDataAsync(
        GetUserDataRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<GetUserDataRequest, GetUserDataResult>("GetUserData", PlayFabClientAPI.GetUserData, request, retryForever, additionalErrors);

    /// <summary>
    /// The transport turns the request into JSON anew for each attempt. If the caller changed the
    /// data while the call is running, a repetition would send the new content under the old
    /// request id.
    /// </summary>
    public static FrameTask<PlayFabResult<UpdateUserDataResult>> UpdateUserDataAsync(
        UpdateUserDataRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<UpdateUserDataRequest, UpdateUserDataResult>("UpdateUserData", PlayFabClientAPI.UpdateUserData, request, retryForever, additionalErrors);

    public static FrameTask<PlayFabResult<CreateSharedGroupResult>> CreateSharedGroupAsync(
        CreateSharedGroupRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<CreateSharedGroupRequest, CreateSharedGroupResult>(
            "CreateSharedGroup", PlayFabClientAPI.CreateSharedGroup, request, retryForever, additionalErrors);

    public static FrameTask<PlayFabResult<GetSharedGroupDataResult>> GetSharedGroupDataAsync(
        GetSharedGroupDataRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<GetSharedGroupDataRequest, GetSharedGroupDataResult>(
            "GetSharedGroupData", PlayFabClientAPI.GetSharedGroupData, request, retryForever, additionalErrors);

    /// <summary>
    /// The operation is UpdateSharedGroupData, although the method's name begins with Updated.
    /// </summary>
    public static FrameTask<PlayFabResult<UpdateSharedGroupDataResult>> UpdatedSharedGroupDataAsync(
        UpdateSharedGroupDataRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<UpdateSharedGroupDataRequest, UpdateSharedGroupDataResult>(
            "UpdateSharedGroupData", PlayFabClientAPI.UpdateSharedGroupData, request, retryForever, additionalErrors);

    /// <summary>
    /// Reads the catalog through the client API, while its counterpart SetCatalogItemsAsync writes
    /// it through the admin API.
    /// </summary>
    public static FrameTask<PlayFabResult<GetCatalogItemsResult>> GetPlayFabCatalogItemsAsync(
        GetCatalogItemsRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<GetCatalogItemsRequest, GetCatalogItemsResult>("GetCatalogItems", PlayFabClientAPI.GetCatalogItems, request, retryForever, additionalErrors);

    /// <summary>
    /// An attempt whose response was lost may already have charged the player. Repeated attempts
    /// send the same request object and so keep one request id, by which the service can act only
    /// once. Use a new object for each purchase the player intends, and never a new one to repeat a
    /// purchase whose outcome is unknown.
    /// </summary>
    public static FrameTask<PlayFabResult<PurchaseItemResult>> PurchaseItem(
        PurchaseItemRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<PurchaseItemRequest, PurchaseItemResult>("PurchaseItem", PlayFabClientAPI.PurchaseItem, request, retryForever, additionalErrors);

    public static FrameTask<PlayFabResult<GetAdPlacementsResult>> GetAdPlacements(
        GetAdPlacementsRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<GetAdPlacementsRequest, GetAdPlacementsResult>("GetAdPlacements", PlayFabClientAPI.GetAdPlacements, request, retryForever, additionalErrors);

    public static FrameTask<PlayFabResult<ReportAdActivityResult>> ReportAdActivity(
        ReportAdActivityRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<ReportAdActivityRequest, ReportAdActivityResult>("ReportAdActivity", PlayFabClientAPI.ReportAdActivity, request, retryForever, additionalErrors);

    /// <summary>
    /// This call grants the reward, whereas ReportAdActivity only records what happened with the
    /// ad. As with PurchaseItem, a new request object means a new request id and may grant a second
    /// reward.
    /// </summary>
    public static FrameTask<PlayFabResult<RewardAdActivityResult>> RewardAdActivity(
        RewardAdActivityRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<RewardAdActivityRequest, RewardAdActivityResult>("RewardAdActivity", PlayFabClientAPI.RewardAdActivity, request, retryForever, additionalErrors);

    /// <summary>
    /// In PlayFab this replaces the whole catalog version, so the request has to hold all items and
    /// not just the changed ones. The request and result types are named after the milder
    /// UpdateCatalogItems, which they share.
    /// </summary>
    public static FrameTask<PlayFabResult<UpdateCatalogItemsResult>> SetCatalogItemsAsync(
        UpdateCatalogItemsRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<UpdateCatalogItemsRequest, UpdateCatalogItemsResult>("SetCatalogItems", PlayFabAdminAPI.SetCatalogItems, request, retryForever, additionalErrors);

    public static FrameTask<PlayFabResult<ListVirtualCurrencyTypesResult>> ListVirtualCurrencyTypesAsync(
        ListVirtualCurrencyTypesRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<ListVirtualCurrencyTypesRequest, ListVirtualCurrencyTypesResult>(
            "ListVirtualCurrencyTypes", PlayFabAdminAPI.ListVirtualCurrencyTypes, request, retryForever, additionalErrors);

    /// <summary>
    /// Success brings no data, yet the answer still needs a BlankResult object:
    /// HttpBackendTransport treats JSON with neither a result nor an error as a failure, even with
    /// status 200.
    /// </summary>
    public static FrameTask<PlayFabResult<BlankResult>> AddVirtualCurrencyTypesAsync(
        AddVirtualCurrencyTypesRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<AddVirtualCurrencyTypesRequest, BlankResult>(
            "AddVirtualCurrencyTypes", PlayFabAdminAPI.AddVirtualCurrencyTypes, request, retryForever, additionalErrors);

    public static FrameTask<PlayFabResult<BlankResult>> RemoveVirtualCurrencyTypesAsync(
        RemoveVirtualCurrencyTypesRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<RemoveVirtualCurrencyTypesRequest, BlankResult>(
            "RemoveVirtualCurrencyTypes", PlayFabAdminAPI.RemoveVirtualCurrencyTypes, request, retryForever, additionalErrors);

    /// <summary>
    /// Writes title data that PlayFab keeps from game clients. A value that the game itself has to
    /// read doesn't belong here.
    /// </summary>
    public static FrameTask<PlayFabResult<SetTitleDataResult>> SetTitleInternalDataAsync(
        SetTitleDataRequest request,
        bool retryForever = false,
        List<PlayFabErrorCode>? additionalErrors = null) =>
        Run<SetTitleDataRequest, SetTitleDataResult>("SetTitleInternalData", PlayFabAdminAPI.SetTitleInternalData, request, retryForever, additionalErrors);

    /// <summary>
    /// Takes the operation as a delegate and starts it inside a lambda, because a call that is
    /// already running could not be repeated. The lambda captures one request object, which keeps
    /// the request id the same across attempts; copying the request per attempt would break that.
    /// The delegate alone decides what runs, as actionName goes only to RetryFromCommonError. The
    /// fixed true applies to all wrappers here, and none lets its caller change it.
    /// </summary>
    private static FrameTask<PlayFabResult<Tresult>> Run<Trequest, Tresult>(
        string actionName,
        Action<Trequest, Action<Tresult>, Action<PlayFabError>> operation,
        Trequest request,
        bool retryForever,
        List<PlayFabErrorCode>? additionalErrors) where Tresult : class =>
        RetryFromCommonError(actionName, () => Attempt(operation, request), retryForever, true, additionalErrors);
}
