/*
 * Turns each player operation into a call to BackendClient whose path is client/ plus the name of
 * the public method. The public methods only fix the request and result types and choose one of
 * three private helpers: Login for requests that start a session, CallWithoutLogin for the
 * recovery mail, and Call for the operations of a logged-in player. The helpers get the method's
 * name through CallerMemberName, so the method names are part of the protocol with the backend. No
 * state is kept here, and results arrive only through the callbacks.
 */
using System.Runtime.CompilerServices;

namespace Trailvex.Client.Host;

/// <summary>
/// The backend's own operations for players. Each calls exactly one of its two callbacks, once, on the main thread; those
/// that need a login throw without one.
/// </summary>
public static class PlayFabClientAPI
{
    /// <summary>
    /// The logins differ only in request type and path: this one goes to
    /// client/LoginWithAndroidDeviceID and, like the others, answers with a LoginResult.
    /// </summary>
    public static void LoginWithAndroidDeviceID(LoginWithAndroidDeviceIDRequest request, Action<LoginResult> onSuccess, Action<PlayFabError> onError) =>
        Login(request, onSuccess, onError);

    public static void LoginWithIOSDeviceID(LoginWithIOSDeviceIDRequest request, Action<LoginResult> onSuccess, Action<PlayFabError> onError) =>
        Login(request, onSuccess, onError);

    public static void LoginWithEmailAddress(LoginWithEmailAddressRequest request, Action<LoginResult> onSuccess, Action<PlayFabError> onError) =>
        Login(request, onSuccess, onError);

    public static void LoginWithCustomID(LoginWithCustomIDRequest request, Action<LoginResult> onSuccess, Action<PlayFabError> onError) =>
        Login(request, onSuccess, onError);

    /// <summary>
    /// Takes the way without a login, because a player who has lost the password cannot log in
    /// first.
    /// </summary>
    public static void SendAccountRecoveryEmail(
        SendAccountRecoveryEmailRequest request,
        Action<SendAccountRecoveryEmailResult> onSuccess,
        Action<PlayFabError> onError) =>
        CallWithoutLogin(request, onSuccess, onError);

    /// <summary>
    /// Goes through Call, so unlike LoginWithAndroidDeviceID it needs a session: the device is
    /// linked to the account that is already logged in.
    /// </summary>
    public static void LinkAndroidDeviceID(LinkAndroidDeviceIDRequest request, Action<LinkAndroidDeviceIDResult> onSuccess, Action<PlayFabError> onError) =>
        Call(request, onSuccess, onError);

    public static void LinkIOSDeviceID(LinkIOSDeviceIDRequest request, Action<LinkIOSDeviceIDResult> onSuccess, Action<PlayFabError> onError) =>
        Call(request, onSuccess, onError);

    public static void UnlinkAndroidDeviceID(
        UnlinkAndroidDeviceIDRequest request,
        Action<UnlinkAndroidDeviceIDResult> onSuccess,
        Action<PlayFabError> onError) =>
        Call(request, onSuccess, onError);

    public static void UnlinkIOSDeviceID(UnlinkIOSDeviceIDRequest request, Action<UnlinkIOSDeviceIDResult> onSuccess, Action<PlayFabError> onError) =>
        Call(request, onSuccess, onError);

    public static void UpdateUserTitleDisplayName(
        UpdateUserTitleDisplayNameRequest request,
        Action<UpdateUserTitleDisplayNameResult> onSuccess,
        Action<PlayFabError> onError) =>
        Call(request, onSuccess, onError);

    public static void AddOrUpdateContactEmail(
        AddOrUpdateContactEmailRequest request,
        Action<AddOrUpdateContactEmailResult> onSuccess,
        Action<PlayFabError> onError) =>
        Call(request, onSuccess, onError);

    public static void AddUsernamePassword(AddUsernamePasswordRequest request, Action<AddUsernamePasswordResult> onSuccess, Action<PlayFabError> onError) =>
        Call(request, onSuccess, onError);

    public static void AndroidDevicePushNotificationRegistration(
        AndroidDevicePushNotificationRegistrationRequest request,
        Action<AndroidDevicePushNotificationRegistrationResult> onSuccess,
        Action<PlayFabError> onError) =>
        Call(request, onSuccess, onError);

    public static void GetPlayerProfile(GetPlayerProfileRequest request, Action<GetPlayerProfileResult> onSuccess, Action<PlayFabError> onError) =>
        Call(request, onSuccess, onError);

    public static void GetUserInventory(GetUserInventoryRequest request, Action<GetUserInventoryResult> onSuccess, Action<PlayFabError> onError) =>
        Call(request, onSuccess, onError);

    public static void GetUserData(GetUserDataRequest request, Action<GetUserDataResult> onSuccess, Action<PlayFabError> onError) =>
        Call(request, onSuccess, onError);

    public static void UpdateUserData(UpdateUserDataRequest request, Action<UpdateUserDataResult> onSuccess, Action<PlayFabError> onError) =>
        Call(request, onSuccess, onError);

    public static void CreateSharedGroup(CreateSharedGroupRequest request, Action<CreateSharedGroupResult> onSuccess, Action<PlayFabError> onError) =>
        Call(request, onSuccess, onError);

    public static void GetSharedGroupData(GetSharedGroupDataRequest request, Action<GetSharedGroupDataResult> onSuccess, Action<PlayFabError> onError) =>
        Call(request, onSuccess, onError);

    public static void UpdateSharedGroupData(
        UpdateSharedGroupDataRequest request,
        Action<UpdateSharedGroupDataResult> onSuccess,
        Action<PlayFabError> onError) =>
        Call(request, onSuccess, onError);

    public static void GetCatalogItems(GetCatalogItemsRequest request, Action<GetCatalogItemsResult> onSuccess, Action<PlayFabError> onError) =>
        Call(request, onSuccess, onError);

    /// <summary>
    /// Passes the request on once and keeps no record of it. Repeating the same request after a
    /// lost answer is the work of KelvadiPlayFabAPI.ActOnce.
    /// </summary>
    public static void PurchaseItem(PurchaseItemRequest request, Action<PurchaseItemResult> onSuccess, Action<PlayFabError> onError) =>
        Call(request, onSuccess, onError);

    public static void GetAdPlacements(GetAdPlacementsRequest request, Action<GetAdPlacementsResult> onSuccess, Action<PlayFabError> onError) =>
        Call(request, onSuccess, onError);

    public static void ReportAdActivity(ReportAdActivityRequest request, Action<ReportAdActivityResult> onSuccess, Action<PlayFabError> onError) =>
        Call(request, onSuccess, onError);

    public static void RewardAdActivity(RewardAdActivityRequest request, Action<RewardAdActivityResult> onSuccess, Action<PlayFabError> onError) =>
        Call(request, onSuccess, onError);

    /// <summary>
    /// The request type is named differently from the operation, but the path follows the method:
    /// client/WritePlayerEvent.
    /// </summary>
    public static void WritePlayerEvent(WriteClientPlayerEventRequest request, Action<WriteEventResponse> onSuccess, Action<PlayFabError> onError) =>
        Call(request, onSuccess, onError);

    /// <summary>
    /// The compiler fills operation with the name of the calling method, so a public method must
    /// call this directly and leave the argument out. A wrapper in between would put its own name
    /// into the path.
    /// </summary>
    private static void Login(BaseJsonObject request, Action<LoginResult> onSuccess, Action<PlayFabError> onError, [CallerMemberName] string operation = "") =>
        BackendClient.Login($"client/{operation}", request, onSuccess, onError);

    /// <summary>
    /// Differs from Call only in the BackendClient method it uses. Choose it for an operation that
    /// must work before a login.
    /// </summary>
    private static void CallWithoutLogin<T>(BaseJsonObject request, Action<T> onSuccess, Action<PlayFabError> onError, [CallerMemberName] string operation = "")
        where T : class =>
        BackendClient.CallWithoutLogin($"client/{operation}", request, onSuccess, onError);

    /// <summary>
    /// T follows from the type of onSuccess and operation from the caller: GetUserData passes a
    /// callback for GetUserDataResult, so the path becomes client/GetUserData and the answer is a
    /// GetUserDataResult. Renaming a public method therefore changes the path it asks for.
    /// </summary>
    private static void Call<T>(BaseJsonObject request, Action<T> onSuccess, Action<PlayFabError> onError, [CallerMemberName] string operation = "")
        where T : class =>
        BackendClient.Call($"client/{operation}", request, onSuccess, onError);
}
