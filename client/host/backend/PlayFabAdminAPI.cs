/*
 * Forwards a developer tool's requests to BackendClient.CallAsDeveloper, each under its own admin/
 * path, and hands over the request and both callbacks unchanged. Nothing is retried or stored
 * here: the outcome reaches the caller only through onSuccess or onError. The paths are written
 * out as text, so renaming a method leaves its path as it was.
 */
namespace Trailvex.Client.Host;

/// <summary>Changes the title itself. Needs <see cref="PlayFabSettings.DeveloperSecretKey"/>, which no player's game has.</summary>
public static class PlayFabAdminAPI
{
    public static void SetCatalogItems(UpdateCatalogItemsRequest request, Action<UpdateCatalogItemsResult> onSuccess, Action<PlayFabError> onError) =>
        BackendClient.CallAsDeveloper("admin/SetCatalogItems", request, onSuccess, onError);

    public static void ListVirtualCurrencyTypes(
        ListVirtualCurrencyTypesRequest request,
        Action<ListVirtualCurrencyTypesResult> onSuccess,
        Action<PlayFabError> onError) =>
        BackendClient.CallAsDeveloper("admin/ListVirtualCurrencyTypes", request, onSuccess, onError);

    public static void AddVirtualCurrencyTypes(AddVirtualCurrencyTypesRequest request, Action<BlankResult> onSuccess, Action<PlayFabError> onError) =>
        BackendClient.CallAsDeveloper("admin/AddVirtualCurrencyTypes", request, onSuccess, onError);

    public static void RemoveVirtualCurrencyTypes(RemoveVirtualCurrencyTypesRequest request, Action<BlankResult> onSuccess, Action<PlayFabError> onError) =>
        BackendClient.CallAsDeveloper("admin/RemoveVirtualCurrencyTypes", request, onSuccess, onError);

    /// <summary>
    /// Shares the request and result types of title data; only the path marks the data as internal.
    /// </summary>
    public static void SetTitleInternalData(SetTitleDataRequest request, Action<SetTitleDataResult> onSuccess, Action<PlayFabError> onError) =>
        BackendClient.CallAsDeveloper("admin/SetTitleInternalData", request, onSuccess, onError);
}
