/*
 * Asks for a login by iOS device id; only the id is marked secret, not the model or OS.
 */
namespace OskelShared.Package.Core;

public class LoginWithIOSDeviceIDRequest : BaseJsonObject
{
    [Secret] public string? DeviceId { get; set; }
    public string? DeviceModel { get; set; }
    public string? OS { get; set; }
    public bool? CreateAccount { get; set; }
    public GetPlayerCombinedInfoRequestParams? InfoRequestParameters { get; set; }
}
